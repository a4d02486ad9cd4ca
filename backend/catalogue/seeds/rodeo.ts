/*
 * Fills a catalogue for a rodeo broadcaster: live and coming events, one channel, two sets of
 * videos, a series and a playlist, then the three sections that show them. Content is created
 * first and the sections refer to it afterwards. Videos, series and playlist are handed to their
 * rows as arrays. Events mostly go unnamed, because the live and upcoming rows take their items
 * from the viewer through a callback.
 */
import type { CatalogueBuilder } from '../builder/builder';
import { createDaySheet } from './daySheet';
import { SHOWS } from './shows';

/** Rodeo and the open range. */
export function rodeo(builder: CatalogueBuilder) {
  const { vod, event, playlist, series, channel, row, hero, feature, section, schedule, watch } =
    builder;

  // The one event kept in a variable, as the hero's watch button needs it. It began an hour ago
  // and runs for four, so about three are left. The day sheet is spread last, and its fields win
  // over any of the same name before it.
  const live = event(
    'Dry Fork Stampede: short go',
    'Twelve riders left, and a bull called Paperwork.',
    'rider',
    -1,
    { hours: 4, maxHeight: 2160, ...createDaySheet(builder.translate) },
  );
  event('Behind the chutes', 'The camera that sits where nobody should.', 'rider', -1, {
    hours: 4,
  });
  event(
    'Barrel night at Three Wells',
    'Three barrels, one clock, seventeen seconds if you are good.',
    'rider',
    2.5,
  );
  event('Ranch horse sale', 'Two hundred horses, one auctioneer, no full stops.', 'desert', 21, {
    hours: 5,
  });
  event(
    'Redwater County Roping Finals',
    'Brothers against brothers. Their mother keeps the time.',
    'desert',
    46,
    { hours: 4, accessLevel: 'GRANTED_ON_SIGN_IN' },
  );
  // Starts in 96 hours, four days from now.
  event('The long drive, day 1', 'Four hundred head, eleven riders, six days.', 'mountains', 96, {
    hours: 10,
    ...builder.geoblocked('Canal Norte'),
  });
  channel('Rusk Range', 1, [SHOWS.onTheRoad, SHOWS.wildNorth]);

  // The playlist below takes its rides by position, so inserting or reordering entries near the
  // top changes what it contains.
  const rides = [
    vod('Paperwork throws nineteen', 'Nobody has filed him yet.', 'rider', 7),
    vod('Eight seconds, nine lives', 'Cass Orland hangs on by a glove.', 'rider', 4),
    vod('The ride in the rain', 'You cannot see the horse. You can hear the crowd.', 'rider', 5),
    vod(
      'Lettie Marrow, 14.91',
      'The fastest three barrels of the season, on a borrowed mare.',
      'desert',
      3,
    ),
    vod('He lost his hat and won the buckle', 'The hat was found in the next county.', 'rider', 6),
    vod('A draw to remember', 'Both riders, both bulls, one tired scoreboard.', 'rider', 9),
  ];
  const ranch = [
    vod('The farrier’s hands', 'Four shoes an hour, forty years, one bite.', 'desert', 15),
    vod(
      'Night watch on the herd',
      'Coffee, coyotes, and a song that the cows like.',
      'mountains',
      18,
    ),
    vod('How to read a cloud in June', 'Grandmother Oleta is wrong twice a year.', 'desert', 8),
    vod(
      'The saddle that took a winter',
      'Leather, wool, linen, and the patience of a mule.',
      'desert',
      22,
    ),
    vod('A school with eleven horses', 'And nine pupils. The horses are ahead.', 'forest', 17),
    vod('Fence line', 'Sixty miles of it, with two brothers who are not talking.', 'desert', 24),
  ];
  // The outer array holds seasons and the inner one episodes, each with a title, a text and
  // minutes. There is one season here, so the double brackets are needed.
  const dust = series('Dust Season', 'A summer with five families on the rodeo road.', 'desert', [
    [
      ['The trailer', 'Two horses, three children, one spare tyre.', 41],
      ['Entry fee', 'It is the rent. They pay it.', 39],
      ['Cass and Lettie', 'He rides, she wins.', 42],
      ['The vet says Friday', 'It is Tuesday.', 40],
      ['Home ground', 'Everybody knows their name, and their score.', 47],
    ],
  ]);
  // Takes the second to fourth rides and the first two ranch videos: the glove, the rain, Lettie
  // Marrow, the farrier and the night watch. The clip of Paperwork is left out because `slice(1,
  // 4)` starts at index 1.
  const first = playlist(
    'Your first rodeo',
    'What the clown does, why it is eight seconds, and who opens the gate.',
    'rider',
    [...rides.slice(1, 4), ...ranch.slice(0, 2)],
  );

  // Rows given a function get their items from the viewer passed to it, while rows given an array
  // show the same items to everybody.
  section('home', {
    heroes: [
      hero({
        title: 'Dry Fork Stampede',
        description: 'Twelve riders left, and a bull called Paperwork.',
        scene: 'desert',
        tagline: 'Live',
        primaryButton: watch(live),
      }),
      hero({
        title: 'Dust Season',
        description: 'A summer with five families on the rodeo road.',
        scene: 'mountains',
        tagline: 'Series',
      }),
    ],
    rows: [
      row('In the arena now', 'LIVE', viewer => viewer.live),
      row('Eight seconds', 'VOD_VIDEO', rides),
      row('Coming up', 'UPCOMING', ({ upcoming }) => upcoming),
      feature(first, 'rider'),
      row('Life on the ranch', 'VOD_VIDEO', ranch),
      row('Continue watching', 'VOD_RESUME', ({ history }) => history),
      row('Series', 'PLAYLISTS', [dust]),
    ],
  });
  section('browse', {
    rows: [row('Series', 'PLAYLISTS', [dust, first]), row('Life on the ranch', 'VOD_VIDEO', ranch)],
  });
  // Called at the end, when the events and the channel above have been added.
  section('schedule', { rows: schedule() });
}
