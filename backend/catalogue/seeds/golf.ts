/*
 * Fills a builder with a golf catalogue: timed events, a channel, round videos with a playlist per
 * tournament, clips, two series, and the sections that show them. Videos and lists are made first
 * and kept in local constants, because the rows at the end take those same arrays and several
 * appear on both home and browse. Events work differently: apart from the round behind the hero
 * button their results are dropped, and the live and upcoming rows ask the viewer object through
 * callbacks.
 */
import { TOURNAMENT_ID } from '../../golf/tournament';
import type { CatalogueBuilder } from '../builder/builder';
import { fill } from '../translate';
import { newsItems } from './newsItems';
import { SHOWS } from './shows';

/**
 * Each entry is name, scene, champion and text, and the destructuring in `weeks` relies on that
 * order. Position matters too: entry 0 is treated as the tournament in progress, and entry 1 is
 * the one featured on home. `as const` keeps the scenes as literal types instead of widening them
 * to string.
 */
const TOURNAMENTS = [
  [
    'Harrach Links Classic',
    'sea',
    'Thorsen',
    'Four days between the dunes, and not one of them calm.',
  ],
  [
    'The Fennimore Invitational',
    'forest',
    'Abara',
    'An old orchard, nine hundred trees, and a ball in most of them.',
  ],
  [
    'Lake Sorrow Masters Week',
    'green',
    'Quill',
    'The island green took eleven balls on Friday. The ducks kept count.',
  ],
  ['Saltpan Desert Cup', 'desert', 'Idemitsu-Grey', 'Tee off at dawn, or do not tee off at all.'],
  [
    'Northern Lights Matchplay',
    'mountains',
    'Halvard',
    'The last pair finished under green skies.',
  ],
] as const;

/** Golf, every round and every hole. */
export function golf(builder: CatalogueBuilder) {
  const {
    vod,
    event,
    playlist,
    series,
    channel,
    row,
    hero,
    feature,
    section,
    schedule,
    watch,
    open,
    translate,
  } = builder;

  // Shared by the live round and the featured group, so both point at the same tournament; the
  // other events carry no such link.
  const externalDataProvider = { provider: 'SMT', id: TOURNAMENT_ID };
  // The start is in hours from now, so -3 with a length of 8 leaves five hours to run. The result
  // is kept because the hero's watch button needs it. The hero also repeats this description, so
  // change the two together.
  const live = event(
    'Harrach Links Classic: round 3',
    'Thorsen leads by four. The wind has other plans.',
    'golf',
    -3,
    { hours: 8, maxHeight: 2160, externalDataProvider },
  );
  event(
    'Featured group: Thorsen, Abara, Quill',
    'Every shot of the last three out, walk and talk included.',
    'golf',
    -1,
    { hours: 5, externalDataProvider },
  );
  // Began two hours ago and runs for six, which leaves four. The geoblocking fields are spread
  // last, so they would win over an equal key written before them.
  event(
    'Holes 16 to 18',
    'Three greens, three cameras, and the bunker that they call the Bathtub.',
    'golf',
    -2,
    { hours: 6, ...builder.geoblocked('TeleMarisma') },
  );
  // Starts together with round 3 but lasts four hours, so it ends in one hour while the round goes
  // on for five.
  event('The range, quietly', 'No commentary. Just the sound.', 'golf', -3, { hours: 4 });
  // Nineteen hours from now is 22 hours after round 3 began.
  event(
    'Harrach Links Classic: final round',
    'One trophy, one green jersey, one very small ferry home.',
    'golf',
    19,
    { hours: 8, accessLevel: 'GRANTED_ON_SIGN_IN' },
  );
  event('Juniors’ pitch and putt', 'Nine holes, nine-year-olds, no mercy.', 'golf', 44, {
    hours: 3,
  });
  event(
    'The Fennimore Invitational: round 1',
    'The orchard is in flower, which does not help.',
    'golf',
    120,
    { hours: 9 },
  );
  // 144 is 24 hours after round 1 at 120, so the two rounds fall on consecutive days.
  event('The Fennimore Invitational: round 2', 'The cut usually falls at two over.', 'golf', 144, {
    hours: 9,
    ...builder.geoblocked(),
  });
  channel('Lintor Greens', 1, [SHOWS.coldWater, SHOWS.wildNorth]);

  // For entry 1, round 4 becomes "The Fennimore Invitational: round 4 in half an hour", 29 minutes
  // long, with Abara filled in as champion; rounds 1 to 3 reuse the tournament's text. A
  // translated template must still contain {round}, or the number is lost from the title. Entry 0
  // stops at round 2, so its champion is not used here. The tag is the untranslated name, which
  // keeps it the same in every language.
  const weeks = TOURNAMENTS.map(([name, scene, champion, text], index) => {
    // The first tournament is in progress, with its third round live.
    const rounds = (index === 0 ? [1, 2] : [1, 2, 3, 4]).map(round =>
      vod(
        `${translate(name)}: ${translate('round {round} in half an hour').replace('{round}', String(round))}`,
        round === 4
          ? fill(translate('{champion} holds on, and then lets go.'), { champion })
          : text,
        round % 2 === 0 ? 'golf' : 'green',
        25 + round,
        { tags: [name] },
      ),
    );
    // Both parts are needed: the lists fill the Tournaments rows, while the rounds are flattened
    // into "Every round" on home, 2 + 4 × 4 = 18 videos in tournament order.
    return { rounds, list: playlist(name, text, scene, rounds, { tags: ['Tournament'] }) };
  });
  const shots = [
    vod(
      'Thorsen’s 63, every shot',
      'Twenty-three putts, two of them from another postcode.',
      'golf',
      48,
      { maxHeight: 2160 },
    ),
    vod('The ace that bounced off a boat', 'It counts. We asked four times.', 'golf', 3),
    vod(
      'Out of the Bathtub, backwards',
      'Abara cannot see the flag. The flag sees Abara.',
      'golf',
      4,
    ),
    vod('Nine putts on the ninth', 'A good player, a bad minute, a standing ovation.', 'golf', 6),
    vod('The shot over the chapel', 'The vicar had given permission. The bell had not.', 'golf', 5),
  ];
  // Lessons and places go into both home and browse, whereas the shots above are listed on home
  // only.
  const lessons = [
    vod('Stop lifting your head', 'It is not the ball that moves.', 'golf', 6),
    vod('Read a green with your feet', 'Take off your shoes. Really.', 'golf', 9),
    vod('Wind, and how to be friends with it', 'Two clubs more, half the swing.', 'golf', 11),
    vod('Your first hundred', 'How to break it without breaking a club.', 'golf', 18),
    vod('Sand without fear', 'Hit the beach, not the ball.', 'golf', 7),
  ];
  const places = [
    vod('The course with one tree', 'It has won three tournaments.', 'golf', 14),
    vod('Golf at minus twenty', 'Orange balls, white greens, blue fingers.', 'mountains', 16),
    vod(
      'Where the fourteenth was',
      'The sea took it in one night. They play on from a boat.',
      'sea',
      21,
    ),
    vod('The greenkeeper’s morning', 'A rake, a torch, six badgers.', 'golf', 12),
  ];
  // The episodes sit one level deeper than a plain list: a single group holding three entries,
  // each a title, a text and a number.
  const bag = series(
    'Somebody Else’s Bag',
    'Caddies know everything. Six of them finally talk.',
    'golf',
    [
      [
        ['The long loop', 'Eleven kilos, eighteen holes, one secret about the yardage.', 29],
        ['“It was the seven”', 'It was not the seven.', 27],
        ['Rain gear', 'Who holds the umbrella, and who holds a grudge.', 28],
      ],
    ],
    '6',
  );

  const ferry = series(
    'The Ferry Tour',
    'Six islands, nine holes each, one set of clubs between four friends.',
    'sea',
    [
      [
        ['Skerry: par unknown', 'The sheep have eaten the scorecards.', 31],
        ['Merrow: the tidal green', 'You have until four o’clock.', 30],
        ['Orrin: into the wind', 'Both ways.', 32],
      ],
    ],
    '6',
  );

  // Rows given an array have their items fixed here; rows given a function pick them from the
  // viewer passed in. `slice(1, 2)` yields one feature, the Fennimore list, and would yield none
  // instead of failing if there were fewer tournaments. The id 'schedule' in the button has to
  // match the section registered below.
  section('home', {
    hasShortcuts: true,
    heroes: [
      hero({
        title: 'Harrach Links Classic',
        description: 'Thorsen leads by four. The wind has other plans.',
        scene: 'golf',
        tagline: 'Live,Round 3',
        primaryButton: watch(live),
        secondaryButton: open('schedule', 'All tee times'),
      }),
    ],
    rows: [
      row('On the course now', 'LIVE', viewer => viewer.live, { icon: 'live' }),
      row('Shots of the week', 'VOD_VIDEO', shots, { icon: 'star' }),
      row('Continue watching', 'VOD_RESUME', ({ history }) => history, { icon: 'clock' }),
      row('Coming up', 'UPCOMING', ({ upcoming }) => upcoming, { icon: 'calendar' }),
      ...weeks.slice(1, 2).map(({ list }) => feature(list, 'golf', { icon: 'golf' })),
      row(
        'Tournaments',
        'PLAYLISTS',
        weeks.map(({ list }) => list),
        { icon: 'trophy' },
      ),
      row('Fix it before Saturday', 'VOD_VIDEO', lessons, { icon: 'bulb' }),
      row('Courses worth the ferry', 'VOD_VIDEO', places, { icon: 'globe' }),
      row('Series', 'PLAYLISTS', [bag, ferry], { icon: 'series' }),
      row('From our newsroom', 'DATA_FEED', newsItems(builder, 'golf'), { icon: 'news' }),
      row(
        'Every round',
        'VOD_VIDEO',
        weeks.flatMap(({ rounds }) => rounds),
        { icon: 'golf', rowCount: 2 },
      ),
    ],
  });
  // Uses the same arrays as home, so a change to the lessons, places or tournaments shows in both
  // sections.
  section('browse', {
    rows: [
      row(
        'Tournaments',
        'PLAYLISTS',
        weeks.map(({ list }) => list),
      ),
      row('Fix it before Saturday', 'VOD_VIDEO', lessons),
      row('Courses worth the ferry', 'VOD_VIDEO', places),
    ],
  });
  section('schedule', { rows: schedule() });
  section('news', { rows: [row('News', 'DATA_FEED', newsItems(builder, 'golf'))] });
}
