/*
 * Seeds a football league realm from one configuration object. The same object goes to playSeason
 * for the rounds already played, to planMatches for the current round and to addClubs for the club
 * links, so all three work with the same clubs and texts. Interviews, series and playlists are
 * added around them, and the home section then arranges everything. Several steps rely on order:
 * the first round is taken as the latest, and the first match as the main one.
 */
import type { CatalogueBuilder } from '../builder/builder';
import { addClubs, type Club, planMatches, playSeason } from './matches';
import { newsItems } from './newsItems';
import { SHOWS } from './shows';

/**
 * Twelve clubs make six matches a round, which is also the number of kick-off times below. The
 * player names are plain surnames for the story templates.
 */
const CLUBS: readonly Club[] = [
  {
    name: 'Kelder Harbour',
    ground: 'Breakwater Park',
    players: ['Maren', 'Okoye-Lund', 'Tosk', 'Verrin'],
  },
  {
    name: 'Aldmoor Rovers',
    ground: 'the Heath',
    players: ['Brandt-Hale', 'Sorrel', 'Quist', 'Adeyo'],
  },
  { name: 'Port Ennis', ground: 'Ropewalk Road', players: ['Calloway', 'Imre', 'Dusk', 'Fenner'] },
  { name: 'Wexcombe Town', ground: 'Mill Lane', players: ['Harker', 'Solano', 'Pym', 'Odell'] },
  {
    name: 'Thorrow Athletic',
    ground: 'the Quarry',
    players: ['Voss', 'Nakaro', 'Birch', 'Lindqvist'],
  },
  {
    name: 'Brannock City',
    ground: 'Foundry Field',
    players: ['Achterberg', 'Ruel', 'Mbeko', 'Stray'],
  },
  { name: 'Sallow Green', ground: 'the Willows', players: ['Tarrant', 'Oduya', 'Kestle', 'Rowe'] },
  { name: 'Eastmere United', ground: 'Lakeside', players: ['Falk', 'Dembi', 'Orchard', 'Zeller'] },
  {
    name: 'Corrow Vale',
    ground: 'Shepherd’s End',
    players: ['Penhale', 'Marchetti-Voss', 'Gant', 'Idris-Moor'],
  },
  {
    name: 'Lanternside',
    ground: 'Gasworks Road',
    players: ['Bright', 'Ekland', 'Morrow', 'Sabine'],
  },
  {
    name: 'Marlock Wanderers',
    ground: 'Tollgate',
    players: ['Undershaw', 'Prell', 'Castaño', 'Wick'],
  },
  { name: 'Hollin Park', ground: 'Hollin Park', players: ['Yarrow', 'Densk', 'Abello', 'Crane'] },
];

/**
 * Checked with satisfies and not annotated, so the object keeps its own precise type while the
 * callbacks still get typed parameters. In the texts, the lines for level matches name no {winner}
 * or {loser}, since a draw has neither; the previews do use them, simply as names for the two
 * sides.
 */
export const LEAGUE = {
  clubs: CLUBS,
  scene: 'stadium',
  card: 'football',
  length: 90,
  played: 17,
  roundEvery: 96,
  // Rounding down gives 0 to 4 goals for the first side and 0 to 3 for the second, so the first
  // scores a little more on average.
  score: random => [Math.floor(random.between(0, 4.4)), Math.floor(random.between(0, 3.6))],
  // Round 17, index 0 gives 1701, and index 5 gives 1706. Ids stay unique as long as a round has
  // fewer than 100 matches.
  getStatsId: (round, index) => round * 100 + index + 1,
  close: [
    '{player} settled it in the {minute}th minute, and {ground} has not been so loud since spring.',
    '{loser} had the ball. {winner} had {player}.',
    'A deflection, a scramble, a raised flag that came down again: {winner} take it late.',
    '{other} hit the bar twice. {player} needed only one touch.',
    '{winner} came from behind at {ground}, and {player} ran all the way to the corner flag.',
  ],
  clear: [
    'Done by half-time: {player} scores two and makes the third.',
    '{loser} changed the shape, the wingers and the goalkeeper. None of it helped.',
    '{winner} at their best: quick, wide, and without mercy for {other}.',
    'The away end sang on, whatever the board said at {ground}.',
  ],
  level: [
    'A point each, and both benches wanted the same penalty.',
    '{player} stopped a free kick from {other} with the face, and would do it again.',
    'Rain, mud and one moment from {player}: nobody left {ground} early.',
  ],
  preview: [
    '{winner} have not lost at {ground} since August. {loser} have noticed.',
    '{player} against {other}: they shared a flat last season.',
    'Both need the points, and only one of them has a fit left-back.',
    'The last three ended level. {loser} promise that this one will not.',
  ],
} satisfies Parameters<typeof playSeason>[1];

/** In hours from now, in the current round. */
export const KICK_OFFS = [-1, -0.5, -1, 4, 6.5, 24];

/** The football league, all season. */
export function football(builder: CatalogueBuilder) {
  const { vod, playlist, series, channel, row, hero, section, schedule, watch, open, feature } =
    builder;
  // The first round is used as the latest and the rest as earlier ones, so the home rows depend on
  // playSeason returning the newest first.
  const rounds = playSeason(builder, LEAGUE);
  const [latest] = rounds;

  channel('Tarn Live', 1, [SHOWS.matchRoom, SHOWS.bulletin, SHOWS.coldWater]);
  // Options by match index. Of the indexes 0 to 5, number 1 is blocked with a channel named, 4 is
  // blocked without one, 3 asks for sign-in, and 0, 2 and 4 get the higher resolution. Match 4
  // therefore has both a block and the higher resolution.
  const matches = planMatches(builder, LEAGUE, KICK_OFFS, index => ({
    ...(index === 1 && builder.geoblocked('Kanal Sju')),
    ...(index === 4 && builder.geoblocked()),
    ...(index % 5 === 3 && { accessLevel: 'GRANTED_ON_SIGN_IN' }),
    ...(index % 2 === 0 && { maxHeight: 2160 }),
  }));

  const [main] = matches;
  // Adds a sound-only twin of the main match with the same picture and stats. Its start of -1
  // repeats the first entry of the kick-off times; change one and the two drift apart.
  if (main) {
    const { title, description = '', thumbnailUrl, stats } = main;
    builder.event(`${title} (radio)`, description, 'stadium', -1, {
      audioOnly: true,
      thumbnailUrl,
      stats,
    });
  }

  const talk = [
    vod(
      'Ilse Maren: “You only have to be there”',
      'The harbour’s captain on late goals, cold mornings and her first boots.',
      'sea',
      14,
    ),
    vod(
      'The groundsman of Mill Lane',
      'Forty years, one mower, and a pitch that drains the wrong way.',
      'stadium',
      9,
    ),
    vod(
      'Why the left-back always runs alone',
      'Three coaches draw the same arrow. Two of them are wrong.',
      'stadium',
      12,
    ),
    vod(
      'Nia Quist, on going back to Aldmoor',
      'She left at sixteen with a sports bag. She came back with a league title.',
      'stadium',
      17,
    ),
    vod(
      'A whistle, a van, six hundred miles',
      'One weekend with the referees of the third division.',
      'stadium',
      26,
    ),
    vod('Penalty school', 'Nine keepers, nine kicks, one trick that still works.', 'stadium', 8),
  ];
  // The order matters: the derby playlist picks the third of these by position.
  const classics = [
    vod(
      'The nine-goal fog match',
      'Lanternside 5–4 Sallow Green. Four of them were seen.',
      'stadium',
      22,
    ),
    vod(
      'Eastmere’s eleven days',
      'Three cup ties, two replays, one pair of dry socks.',
      'stadium',
      31,
    ),
    vod(
      'The goal that moved the river',
      'How a clearance from Ropewalk Road ended in the harbour, and in the rule book.',
      'sea',
      15,
    ),
    vod(
      'Champions by a sandwich',
      'The season that was decided in a service station.',
      'stadium',
      28,
    ),
  ];
  const awayEnd = series(
    'Away End',
    'One season with the people who travel to every match.',
    'stadium',
    [
      [
        ['The 5:40 coach', 'Thirty-one seats, forty people, and a cake.', 38],
        ['Row Z', 'The best view in the league, say those who sit there.', 36],
        ['Lost scarf', 'It has been to more matches than its owner.', 37],
        ['The last away day', 'Nobody sleeps on the way home.', 44],
      ],
    ],
    '6',
  );

  const bootRoom = series(
    'The Boot Room',
    'Studs, liniment and forty years of gossip.',
    'stadium',
    [
      [
        ['Size eleven', 'Whose are they, and why has nobody asked?', 22],
        ['The lucky radiator', 'Three captains, one hot seat.', 21],
        ['Laces', 'Left first. Always.', 23],
      ],
    ],
    '6',
  );

  // One playlist per round, the latest included. Only the word “Round” is translated; the number
  // is added afterwards.
  const goals = rounds.map(({ number, highlights }) =>
    playlist(
      `${builder.translate('Round')} ${number}`,
      'Every goal, in the order in which they fell.',
      'stadium',
      highlights,
      { tags: ['Highlights'] },
    ),
  );
  // Mixes new videos with one classic. The slice takes “The goal that moved the river” as the same
  // item, and would add nothing if the list had fewer than three entries.
  const derby = playlist(
    'The harbour derby',
    'Kelder Harbour and Port Ennis share a bay, a bus line and very little else.',
    'sea',
    [
      vod(
        'The derby with three balls',
        'One in the net, one in the sea, one under a steward.',
        'stadium',
        19,
      ),
      vod(
        'Eighty-nine minutes of rain',
        'And then one touch. Kelder Harbour 1–0 Port Ennis, uncut.',
        'stadium',
        104,
      ),
      vod('Married to the other end', 'Four couples, two scarves, one sofa.', 'sea', 23),
      vod('The bus that drives both sides home', 'Line 9 has two decks. This is why.', 'city', 14),
      ...classics.slice(2, 3),
    ],
    { tags: ['Derby'] },
  );

  // If no match were planned, the hero would have empty texts and no watch button, but would keep
  // its link to the schedule. The club links are made while the rows are being put together, so
  // addClubs runs after the season and the matches exist and before the home section itself is
  // added. The latest round fills the highlights row, and the rounds after it go to the last row,
  // so no highlight is in both.
  section('home', {
    hasShortcuts: true,
    heroes: [
      hero({
        title: matches[0]?.title ?? '',
        description: matches[0]?.description ?? '',
        scene: 'stadium',
        tagline: 'Live,The league',
        ...(matches[0] && { primaryButton: watch(matches[0]) }),
        secondaryButton: open('schedule', 'All matches'),
      }),
    ],
    rows: [
      row('Live now', 'LIVE', ({ live }) => live, { icon: 'live' }),
      row('Next matches', 'UPCOMING', ({ upcoming }) => upcoming, { icon: 'calendar' }),
      row('Highlights of the round', 'VOD_VIDEO', latest?.highlights ?? [], { icon: 'ball' }),
      row('Continue watching', 'VOD_RESUME', ({ history }) => history, { icon: 'clock' }),
      feature(derby, 'sea'),
      row('Your club', 'SECTION_LINK', addClubs(builder, LEAGUE), { icon: 'heart' }),
      row(
        'Full matches',
        'VOD_VIDEO',
        rounds.flatMap(({ full }) => full),
        { icon: 'film' },
      ),
      row('Goals, goals, goals', 'PLAYLISTS', goals, { icon: 'layers' }),
      row('In their own words', 'VOD_VIDEO', talk, { icon: 'people' }),
      row('From our newsroom', 'DATA_FEED', newsItems(builder, 'football'), { icon: 'news' }),
      row('Matches that we still talk about', 'VOD_VIDEO', classics, { icon: 'trophy' }),
      row('Series', 'PLAYLISTS', [awayEnd, bootRoom], {
        icon: 'series',
        playlistImageType: 'POSTER',
      }),
      row(
        'Earlier rounds',
        'VOD_VIDEO',
        rounds.slice(1).flatMap(it => it.highlights),
        {
          icon: 'clock',
          rowCount: 2,
        },
      ),
    ],
  });
  // Comes after the matches and the radio event have been added.
  section('schedule', { rows: schedule() });
  section('news', { rows: [row('News', 'DATA_FEED', newsItems(builder, 'football'))] });
}
