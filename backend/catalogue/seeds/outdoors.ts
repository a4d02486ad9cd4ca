/*
 * Turns constant tables of races, short stories and lessons into catalogue items and returns them
 * in three groups. Each entry goes through the builder's `vod` with a tag for its group. Two
 * stories then have their thumbnails changed in place, and a geoblocked race is made apart and
 * slotted in among the others. No section is added here, so the caller has to take the groups from
 * the return value.
 */
import type { ImageKind } from '../../images/kinds';
import type { CatalogueBuilder } from '../builder/builder';

/**
 * The fixed order lets the compiler catch a missing field or a number in the wrong place. It can't
 * catch a swapped title and description, as both are plain strings.
 */
type Video = readonly [string, string, ImageKind, number];

/** Title, description, image, minutes. */
const RACES: readonly Video[] = [
  [
    'The Pine Loop: how a rookie won it',
    'Jory Fenn had never raced on gravel. Nobody told the gravel.',
    'forest',
    19,
  ],
  [
    'Kaldre Traverse: the last climb',
    'Forty-one kilometres done. Two thousand steps to go, and Ines Tarrow is limping.',
    'mountains',
    28,
  ],
  [
    'Merrow Island Relay, the full race',
    'Swim, run, row, repeat: eleven islands and a tide that waits for no team.',
    'sea',
    142,
  ],
  [
    'Vanta Sky Race in twelve minutes',
    'The course record fell by nine seconds, and then the fog came.',
    'mountains',
    12,
  ],
  [
    'Corrin Ice Canal: the night heats',
    'Skates, headlamps and a left turn that took out five of the favourites.',
    'city',
    47,
  ],
  [
    'Orrin Dunes 200: day three',
    'A broken axle, a borrowed camel and the fastest repair of the rally.',
    'desert',
    36,
  ],
  [
    'Harbour Dive Finals',
    'Ten metres up, four seconds down. The judges needed a replay.',
    'sea',
    64,
  ],
  [
    'Steps of Sel: 1,860 stairs, one lung',
    'Emre Vold climbs with asthma, and with a grin.',
    'city',
    16,
  ],
];

/**
 * Order matters at the end of this table: `addOutdoors` counts from the back, so a new last entry
 * would move the missing and the broken image to other stories.
 */
const SHORT_STORIES: readonly Video[] = [
  ['The woman who names the waves', 'For thirty years she has kept a diary of one reef.', 'sea', 9],
  [
    'Bread for a bivouac',
    'How to bake at four thousand metres, with a pan lid and patience.',
    'mountains',
    7,
  ],
  [
    'Night shift at the avalanche station',
    'Coffee, crosswords, and one needle that must not move.',
    'mountains',
    11,
  ],
  ['A bicycle made of ash', 'Tobin Rake bends wood until it wants to be a frame.', 'forest', 8],
  [
    'Last bus to the dunes',
    'It runs once a week. He has driven it for nineteen years.',
    'desert',
    10,
  ],
  [
    'The rooftop free-divers',
    'They train in a water tank, nine floors above the market.',
    'city',
    12,
  ],
  [
    'Seven minutes with a falconer',
    'Do not look at the bird. The bird will look at you.',
    'desert',
    7,
  ],
  ['Counting cranes', 'One field, two volunteers and a number that keeps growing.', 'forest', 9],
  [
    'The lighthouse that moved',
    'It took four years, two hundred jacks, and a marching band.',
    'sea',
    13,
  ],
  [
    'Learning to fall',
    'Every climber remembers the first one. They told us about it.',
    'mountains',
    6,
  ],
];

const LESSONS: readonly Video[] = [
  [
    'Read a river in five minutes',
    'Where it is deep, where it is quick, where to wait.',
    'forest',
    5,
  ],
  ['Three knots and a spare', 'If you learn only four, learn these.', 'mountains', 8],
  ['Sleep warm in a snow hole', 'Dig up, not down. And leave a window.', 'mountains', 11],
  ['Sail without a motor', 'How to leave a harbour as if you had meant to.', 'sea', 14],
  ['Pack a bag for ten days', 'Two shirts. Really.', 'city', 6],
  ['Run your first hill', 'Shorter steps, longer breath, and look at the view.', 'forest', 9],
];

export function addOutdoors({ vod, geoblocked }: CatalogueBuilder) {
  const add = (videos: readonly Video[], tag: string) =>
    videos.map(([title, description, scene, minutes]) =>
      vod(title, description, scene, minutes, { tags: [tag] }),
    );
  const races = add(RACES, 'race');
  const stories = add(SHORT_STORIES, 'story');
  // One video has no image and another a broken one, to exercise the placeholders.
  const [unseen, moved] = stories.slice(-3);
  // With the present table this is "Counting cranes". `slice` copies the array but not its items,
  // so the change also shows in the `stories` returned below.
  delete unseen?.thumbnailUrl;
  // Swaps the word after `original/` for `gone`, so a path ending in `original/abc` ends in
  // `original/gone`. A URL without that part stays as it is, and a missing one stays undefined.
  if (moved) moved.thumbnailUrl = moved.thumbnailUrl?.replace(/original\/\w+/, 'original/gone');

  const locked = vod(
    'Skerry Cup: the decider',
    'Two boats, one buoy, and a photograph that settled it.',
    'sea',
    88,
    { tags: ['race'], ...geoblocked() },
  );
  // The locked race goes in fourth, between the Merrow Island Relay and the Vanta Sky Race, which
  // makes nine races from a table of eight.
  return {
    races: [...races.slice(0, 3), locked, ...races.slice(3)],
    stories,
    lessons: add(LESSONS, 'lesson'),
  };
}
