/*
 * Fills a catalogue with basketball: a league with past rounds and current matches, single videos,
 * two series, a playlist and a channel, then the sections that show them. LEAGUE holds the data
 * that playSeason, planMatches and addClubs share. Content comes first and the sections last,
 * because rows and heroes refer to objects that the earlier calls return. Nothing is returned; the
 * result is what the builder has collected.
 */
import type { CatalogueBuilder } from '../builder/builder';
import { addClubs, type Club, planMatches, playSeason } from './matches';
import { newsItems } from './newsItems';
import { SHOWS } from './shows';

const CLUBS: readonly Club[] = [
  { name: 'Vardin Kites', ground: 'the Spindle', players: ['Tov', 'Arlen', 'Bexley-Roo', 'Marsh'] },
  { name: 'Ostmark Towers', ground: 'Tower Hall', players: ['Dragomer', 'Ives', 'Kallo', 'Penn'] },
  {
    name: 'Sunder Bay Herons',
    ground: 'the Pier',
    players: ['Achebe-Lin', 'Roost', 'Delgarno', 'Fitch'],
  },
  { name: 'Copperhill', ground: 'the Smelter', players: ['Zorn', 'Maddow', 'Ulla', 'Bram'] },
  {
    name: 'Lake Orsa Pikes',
    ground: 'the Boathouse',
    players: ['Nyberg-Sow', 'Tallis', 'Rook', 'Emeka'],
  },
  {
    name: 'Night Market',
    ground: 'Hall Nine',
    players: ['Quill', 'Sato-Reyes', 'Bloom', 'Achter'],
  },
  { name: 'Ferro Union', ground: 'the Depot', players: ['Kovic', 'Lamb', 'Obando', 'Sharpe'] },
  { name: 'Gallowby Foxes', ground: 'the Burrow', players: ['Winter', 'Dace', 'Mirano', 'Holt'] },
];

/** The current round's tip-offs, in hours from now. */
export const TIP_OFFS = [-0.5, -1, 1.5, 3.5];

/**
 * Checked with satisfies rather than a type annotation, so round, index and random get their types
 * from playSeason's second parameter while LEAGUE keeps its own narrower type. Words in braces,
 * such as {player}, are placeholders.
 */
export const LEAGUE = {
  clubs: CLUBS,
  scene: 'arena',
  card: 'basketball',
  length: 110,
  played: 21,
  roundEvery: 72,
  // Leaves a hundred ids to a round, so games don't clash while a round has at most 100 of them:
  // round 22, index 0 gives 40001 + 2200 + 0 = '42201'.
  getGameId: (round, index) => String(40_001 + round * 100 + index),
  score: random => {
    const home = Math.floor(random.between(78, 112));
    const away = Math.floor(random.between(76, 110));
    // A basketball game can't end level, so a tie goes to the home side by two points: 90 to 90
    // becomes 92 to 90.
    return [home === away ? home + 2 : home, away];
  },
  close: [
    '{player} from the corner, with the horn already in the air.',
    'Eleven lead changes, one steal by {player}, and a coach on his knees.',
    '{winner} never led until the last nine seconds. That was enough at {ground}.',
    '{other} had the last shot. It is still going round the rim.',
    'Down by fourteen, {winner} took off their warm-up faces and went to work.',
    '{player} scored eighteen in the fourth quarter, and then asked what the score was.',
  ],
  clear: ['{winner} ran, {loser} watched, and {player} sat out the fourth quarter.'],
  level: ['One point would have done it.'],
  preview: [
    '{player} is back after six weeks. {other} has been counting the days.',
    'The best defence against the best bench, and no seat left at {ground}.',
    '{loser} have won four away from home. Nobody wins five at {ground}.',
    'First against third, and an old bet between two coaches.',
  ],
} satisfies Parameters<typeof playSeason>[1];

/** Basketball, from tip-off to buzzer. */
export function basketball(builder: CatalogueBuilder) {
  // These are called without the builder in front, so they can't rely on "this".
  const { vod, series, playlist, channel, row, hero, feature, section, schedule } = builder;
  // The playlist and three rows further down draw on these rounds.
  const rounds = playSeason(builder, LEAGUE);
  // The callback adds extras by match index: 1 is geoblocked, 3 is granted on sign-in. A false
  // condition spreads to nothing, so other matches get no extras.
  const matches = planMatches(builder, LEAGUE, TIP_OFFS, index => ({
    ...(index === 1 && builder.geoblocked('Canal Norte')),
    ...(index === 3 && { accessLevel: 'GRANTED_ON_SIGN_IN' }),
  }));
  channel('Pravo 24', 1, [SHOWS.courtside, SHOWS.bulletin]);

  // Shown both at home and in browse, like people below, so the videos are made once and shared.
  const skills = [
    vod('The euro step, slowed down', 'It is two steps. Your defender sees one.', 'arena', 6),
    vod(
      'Free throws with your eyes shut',
      'Mirela Tov hits nine of ten. The tenth hits the cameraman.',
      'arena',
      7,
    ),
    vod(
      'How to set a screen and stay friends',
      'Elbows in, feet down, apologise later.',
      'arena',
      5,
    ),
    vod('Reading a zone', 'There is always a gap. It smells of nervous forwards.', 'arena', 9),
    vod('Passing in traffic', 'Five drills for four people and one ball.', 'arena', 8),
  ];
  const people = [
    vod(
      'The tallest player in Copperhill',
      'Has met every door frame of the league, and rates them.',
      'face',
      16,
    ),
    vod('Sleeping on the team bus', 'Who snores, who sings, who drives.', 'city', 11),
    vod(
      'Courts of the world: the roof',
      'Nine storeys up, with a net round the edge and a rule about balls.',
      'city',
      21,
    ),
    vod('Mirela Tov: nineteen', 'A kitchen door, a pencil, and a summer of threes.', 'hoop', 24),
    vod(
      'The last scoreboard painter',
      'He can change a number in four seconds, from a ladder.',
      'arena',
      13,
    ),
  ];
  // The nested lists group the episodes, three and then two; hallNine below has a single group of
  // three.
  const overtime = series(
    'Overtime',
    'Five extra minutes that changed a season, told by those who were on court.',
    'arena',
    [
      [
        ['The lights went out', 'At 101 all, in the dark, somebody kept dribbling.', 31],
        ['One shoe', 'She had lost the other at half-court.', 29],
        ['The coach who sat down', 'And the bench that stood up.', 33],
      ],
      [
        ['Four on five', 'Everybody else had fouled out.', 30],
        ['The borrowed whistle', 'The referee’s own was in the river.', 32],
      ],
    ],
    '6',
  );
  const hallNine = series(
    'Hall Nine',
    'By day a fish market, by night a court. The floor is dry at seven.',
    'city',
    [
      [
        ['Ice and tape', 'Eleven tonnes of cod have to go before tip-off.', 26],
        ['The smell', 'Visitors complain. It is worth six points.', 25],
        ['Full house', 'They sit on the crates.', 28],
      ],
    ],
    '6',
  );
  // Takes every second highlight, counted after the rounds are flattened: positions 0, 2, 4 and
  // on. Counting within a round would choose differently whenever a round has an odd number.
  const buzzer = playlist(
    'At the buzzer',
    'Twelve shots that left the hand in time.',
    'arena',
    rounds.flatMap(({ highlights }) => highlights).filter((_, at) => at % 2 === 0),
  );

  // The tag is the game id for round 22, index 0, one past the 21 in played. The clips go into no
  // row here; getRelatedVideos can find them through the tag when an event is listed under it.
  const clip = { tags: [LEAGUE.getGameId(LEAGUE.played + 1, 0)] };
  vod('The first half in three minutes', 'Every basket that got the bench up.', 'arena', 3, clip);
  vod('The block of the night', 'The ball came down in row four.', 'hoop', 1, clip);
  vod('Three threes in a minute', 'The time-out came one too late.', 'hoop', 2, clip);
  vod('Half-time with the coaches', 'One is pleased. One is hoarse.', 'arena', 4, clip);

  // Rows given as functions, such as live and history, depend on the viewer, while the arrays are
  // the same for everybody. With hasShortcuts and no list of names, the shown rows are all
  // candidates for a shortcut. The first hero follows matches[0] and goes without a button if
  // there is no match. Latest games takes round 0 and Earlier this month the later indexes, so the
  // two rows draw on different rounds.
  section('home', {
    hasShortcuts: true,
    heroes: [
      hero({
        title: matches[0]?.title ?? '',
        description: matches[0]?.description ?? '',
        scene: 'arena',
        tagline: 'Live',
        ...(matches[0] && { primaryButton: builder.watch(matches[0]) }),
      }),
      hero({
        title: 'Overtime',
        description: 'Five extra minutes that changed a season.',
        scene: 'city',
        tagline: 'Series,New',
        primaryButton: builder.open('browse', 'All series'),
      }),
    ],
    rows: [
      row('Live now', 'LIVE', ({ live }) => live, { icon: 'live' }),
      row('Latest games', 'VOD_VIDEO', rounds[0]?.highlights ?? [], { icon: 'trophy' }),
      row('Coming up', 'UPCOMING', ({ upcoming }) => upcoming, { icon: 'calendar' }),
      row('Continue watching', 'VOD_RESUME', ({ history }) => history, { icon: 'clock' }),
      feature(buzzer, 'arena', { textAlignment: 'CENTER' }),
      row('Teams', 'SECTION_LINK', addClubs(builder, LEAGUE), { icon: 'people' }),
      row(
        'Full games',
        'VOD_VIDEO',
        rounds.flatMap(({ full }) => full),
        { icon: 'film' },
      ),
      row('Get better by Friday', 'VOD_VIDEO', skills, { icon: 'bulb' }),
      row('People of the game', 'VOD_VIDEO', people, { icon: 'people' }),
      row('Series', 'PLAYLISTS', [overtime, hallNine], { icon: 'series' }),
      row('From our newsroom', 'DATA_FEED', newsItems(builder, 'basketball'), { icon: 'news' }),
      row(
        'Earlier this month',
        'VOD_VIDEO',
        rounds.slice(1).flatMap(it => it.highlights),
        { icon: 'clock', rowCount: 2 },
      ),
    ],
  });
  // Reuses the objects made above, and puts the playlist in the same row as the two series.
  section('browse', {
    rows: [
      row('Series', 'PLAYLISTS', [overtime, hallNine, buzzer]),
      row('People of the game', 'VOD_VIDEO', people),
      row('Get better by Friday', 'VOD_VIDEO', skills),
    ],
  });
  section('schedule', { rows: schedule() });
  section('news', { rows: [row('News', 'DATA_FEED', newsItems(builder, 'basketball'))] });
}
