/*
 * Seeds three realms: two fight promotions that share one builder function, and an academy with
 * its own lessons. For a promotion, the current event number anchors everything: the five numbers
 * before it become playlists of past bouts, the number itself is live, and the next two are
 * announced. Bout and fighter videos carry fighter ids as tags, in the same form that the
 * participants of live events use, which is what ties the two together. Videos and events are
 * created first and then arranged into sections.
 */
import type { ContentItem } from '@/api/contentModel';
import { type Bout, describeBout, describeRank, getBouts, getEndRound } from '../../fight/bouts';
import { getFightCard, NORTH, type Promotion, SOUTH } from '../../fight/promotions';
import { getFighterByName, getPortraitUrl, getRoster } from '../../fight/roster';
import type { ImageKind } from '../../images/kinds';
import { createRandom } from '../../random';
import type { CatalogueBuilder } from '../builder/builder';
import type { Episode } from '../builder/content';
import { fill } from '../translate';
import { newsItems } from './newsItems';
import { SHOWS } from './shows';

/**
 * The placeholders are filled with last names and the round number. A template may leave some out,
 * but a name that pastNights does not supply would have no value to fill in.
 */
const KNOCKOUTS = [
  '{winner} needed forty seconds of round {round}. {loser} needed a chair.',
  'A left hook that nobody saw, {loser} least of all.',
  '{loser} smiled after the first kick. Not after the fourth.',
  'The corner threw the towel. {loser} threw it back. The referee kept it.',
] as const;
const SUBMISSIONS = [
  '{winner} was losing on every card until {loser} reached for the fence.',
  'From the floor, with one arm, in round {round}: the submission of the night.',
] as const;
const DECISIONS = [
  'Fifteen minutes, three judges, one point. {loser} wants them counted again.',
  'They hugged before the last round, and then forgot about it.',
] as const;

function getStories({ method }: Bout): readonly [string, ...string[]] {
  // Decisions are matched by prefix, so variants with a suffix count too. Submissions must match
  // exactly, and any other method falls through to the knockouts.
  if (method.startsWith('DECISION')) return DECISIONS;
  return method === 'SUBMISSION' ? SUBMISSIONS : KNOCKOUTS;
}

/** A profile that is opened by a link knows only the platform id, so both ids are tags. */
function getFighterTags(promo: Promotion, name: string) {
  // Keep the fm prefix in step with fighterId in getSubEvents, which is built from the feed id in
  // the same way.
  const { id, feedId } = getFighterByName(promo, name);
  return [name, `fm${feedId}`, `fm${id}`];
}

/** Past fight nights, newest first, each as a playlist of bouts. */
function pastNights({ vod, playlist, translate, image }: CatalogueBuilder, promo: Promotion) {
  // Counting back from the current number gives newest first. With a current number of 40 the
  // nights are 39, 38, 37, 36 and 35; callers rely on index 0 being the latest.
  return [1, 2, 3, 4, 5].map(ago => {
    const number = promo.number - ago;
    // Past nights leave out the early card. The first bout that remains is treated as the main one
    // below.
    const mainCard = getBouts(promo, number).filter(({ card }) => card === 'MAIN');
    const bouts = mainCard.map((bout, index) => {
      // For a past bout the red corner is taken as the winner, so title, story and poster all name
      // red first.
      const [winner, loser] = [bout.red.name, bout.blue.name];
      // The event number is part of the key, so the same two fighters on another night get a draw
      // of their own. The story is picked before the length is drawn; swapping these two steps
      // would change the generated catalogue.
      const random = createRandom(`${winner} ${loser} ${number}`);
      const round = getEndRound(bout);
      // Translation comes before filling, because the translated text still has to contain the
      // placeholders.
      const story = fill(translate(random.pick(getStories(bout))), {
        winner: lastName(winner),
        loser: lastName(loser),
        round,
      });
      const poster = image('bout', `${lastName(winner)} v ${lastName(loser)}`);
      // Six minutes a round plus one to four more: a first-round finish lasts 7 to 10 minutes, a
      // second-round one 13 to 16. The row of one-round fights on the home section depends on this
      // gap. Only the main bout of the latest night asks for sign-in, and the main bout of each
      // night gets the higher resolution.
      return vod(`${winner} v ${loser}`, story, 'ring', round * 6 + random.between(1, 4), {
        tags: [...getFighterTags(promo, winner), ...getFighterTags(promo, loser), 'bout'],
        thumbnailUrl: poster,
        posterUrl: poster,
        maxHeight: index === 0 ? 2160 : 1080,
        ...(index === 0 && ago === 1 && { accessLevel: 'GRANTED_ON_SIGN_IN' }),
      });
    });
    // The list borrows its description and both covers from the main bout. If a card had no main
    // bouts, the description would be empty and the covers undefined.
    const list = playlist(`${promo.name} ${number}`, bouts[0]?.title ?? '', 'ring', bouts, {
      tags: ['Full card'],
      smallCoverUrl: bouts[0]?.thumbnailUrl,
      coverUrl: bouts[0]?.thumbnailUrl,
    });
    return { bouts, list };
  });
}

/**
 * Takes the last word, so “Hedda Lorne” becomes “Lorne”, and a single name comes back whole. It is
 * a constant declared after its first use in the text, which works because pastNights runs only
 * once the module has loaded.
 */
const lastName = (name: string) => name.split(' ').at(-1) ?? name;

/**
 * Turns one half of a card into sub-events. Comparing two booleans lets one filter serve both
 * halves: true keeps the MAIN bouts, false keeps all the others. Red comes before blue, as in the
 * titles.
 */
const getSubEvents = (
  { origin, translate }: CatalogueBuilder,
  promo: Promotion,
  number: number,
  isMainCard = true,
): ContentItem['subEvents'] =>
  getBouts(promo, number)
    .filter(({ card }) => (card === 'MAIN') === isMainCard)
    .map(bout => ({
      id: bout.id,
      title: describeBout(bout, translate),
      details: {
        type: 'PARTICIPANTS',
        participants: [bout.red, bout.blue].map(fighter => ({
          fighterId: `fm${fighter.feedId}`,
          name: fighter.name,
          description: describeRank(fighter, translate),
          thumbnailUrl: getPortraitUrl(origin, fighter),
        })),
      },
    }));

/**
 * Title, description and minutes for each episode. Both the promotions and the academy wrap this
 * list as the single season of a series, so an edit here shows in all of them.
 */
const CAMP: Episode[] = [
  ['Twelve weeks out', 'The first morning is the worst. The second has hills.', 34],
  ['Sparring with strangers', 'Nobody knows your name, and everybody knows your jab.', 32],
  ['The scale', 'Four hundred grams, a sauna and a crossword.', 35],
  ['The walk', 'Ninety metres from the door to the ring. We filmed each of them.', 41],
];

/**
 * Builds a whole realm for one promotion. The past nights, events and videos are made first,
 * because the heroes and rows further down refer to them directly.
 */
function promotion(promo: Promotion, builder: CatalogueBuilder) {
  const { vod, event, series, channel, row, hero, feature, section, schedule, watch, open } =
    builder;
  const nights = pastNights(builder, promo);
  // Reads the first bout of the card and joins the last names, as in “Lorne v Tamber”. A card
  // without bouts gives an empty string, and the title would then end after its colon.
  const mainBout = (number: number) =>
    (getFightCard(promo, number)[0] ?? []).map(([name]) => lastName(name)).join(' v ');
  const title = (number: number) => `${promo.name} ${number}: ${mainBout(number)}`;
  // Settings shared by the live night and the two announced ones. They are spread first in each
  // event, so a key written after them wins.
  const night = (number: number) => ({
    hours: 5,
    thumbnailUrl: builder.image('bout', mainBout(number)),
    subEvents: getSubEvents(builder, promo, number),
  });

  // Kept in a variable because the first hero takes its title and its button from this event.
  const tonight = event(
    title(promo.number),
    'Five rounds for the belt, and a grudge from the school bus.',
    'ring',
    -1,
    {
      ...night(promo.number),
      maxHeight: 2160,
      accessLevel: 'GRANTED_ON_SIGN_IN',
    },
  );
  // Starts an hour before the main card and lasts three, so the two overlap. Passing false lists
  // the bouts that the main event leaves out, so together they cover the card without repeating a
  // bout.
  event(
    'Prelims: the early card',
    'Seven bouts before dinner. The next champion is in one of them.',
    'ring',
    -2,
    {
      hours: 3,
      subEvents: getSubEvents(builder, promo, promo.number, false),
    },
  );
  event('The corner camera', 'One lens on the stool, all evening. Sound on.', 'ring', -1, {
    hours: 5,
  });
  event('Weigh-in, open doors', 'Ninety grams can be a very long way.', 'stage', 3, { hours: 1 });
  event('Press room, after the last bell', 'Ice, sunglasses and second thoughts.', 'stage', 6, {
    hours: 1,
  });
  // Starts are counted in hours from now: 170 is a week and two hours ahead, and the event after
  // it, at 510, is three weeks and six hours ahead.
  event(
    title(promo.number + 1),
    'A rematch that both of them asked for, in writing.',
    'ring',
    170,
    {
      ...night(promo.number + 1),
      ...builder.geoblocked('Canal Norte'),
    },
  );
  event(
    title(promo.number + 2),
    `Back to ${promo.city}, where the ceiling is low and the crowd is not.`,
    'ring',
    510,
    {
      ...night(promo.number + 2),
    },
  );
  channel(`${promo.name} TV`, 1, [SHOWS.ringside, SHOWS.matchRoom]);

  const camp = series('Fight Camp', 'Twelve weeks, one opponent, no bread.', 'ring', [CAMP], '12');
  // One profile video per fighter, men before women. The tags are the same name and ids that the
  // bout videos carry, so a search by fighter can find both kinds.
  const fighters = [...promo.men, ...promo.women].map(([name, ringName]) => {
    // The ring name stands where an opponent would, which keeps the “A v B” form that the other
    // bout images are given.
    const poster = builder.image('bout', `${name} v ${ringName}`);
    return vod(
      `${name}, “${ringName}”`,
      'Where the name comes from, and who still uses it.',
      'ring',
      6,
      {
        tags: getFighterTags(promo, name),
        thumbnailUrl: poster,
        posterUrl: poster,
      },
    );
  });
  // Rank 0 marks a champion here; those who are also headliners are left out. The tags of the rest
  // are flattened into one list, and every breakdown video carries all of them.
  const championTags = getRoster(promo)
    .filter(({ rank, isHeadliner }) => rank === 0 && !isHeadliner)
    .flatMap(({ name }) => getFighterTags(promo, name));
  // The inner arrays are typed as plain string lists, not pairs, so the empty defaults keep both
  // values strings.
  const breakdowns = [
    ['The jab, in nine countries', 'Same arm, nine accents.'],
    ['How to lose a round on purpose', 'And win the one after it.'],
    ['Footwork from above', 'We hung a camera over the ring. It looks like a waltz.'],
    ['Ten seconds that decided the year', 'Frame by frame, with the man who blinked.'],
    ['What the judges write down', 'Three notebooks, three different fights.'],
  ].map(([name = '', text = '']) =>
    vod(name, text, 'ring', 9, { tags: ['breakdown', ...championTags] }),
  );

  // Past nights appear in several rows as the same items, not as copies. The one-round row keeps
  // videos under 660 seconds, which is 11 minutes and falls between the longest first-round video,
  // 10 minutes, and the shortest second-round one, 13. A video without a duration counts as 0 and
  // would pass. Change the length formula in pastNights and this limit has to move with it.
  section('home', {
    hasShortcuts: true,
    heroes: [
      hero({
        title: tonight.title ?? '',
        description: 'Five rounds for the belt, and a grudge from the school bus.',
        scene: 'ring',
        tagline: 'Live,Title fight',
        alignmentHorizontal: 'CENTER',
        textAlignment: 'CENTER',
        primaryButton: watch(tonight),
      }),
      hero({
        title: 'Fight Camp',
        description: 'Twelve weeks, one opponent, no bread.',
        scene: 'city',
        tagline: 'Series',
        primaryButton: open('browse', 'All series'),
      }),
      hero({
        title: nights[0]?.list.title ?? '',
        description: nights[0]?.list.description ?? '',
        scene: 'arena',
        ...(nights[0] && { primaryButton: watch(nights[0].list, 'See them all') }),
      }),
    ],
    rows: [
      row('Live now', 'LIVE', ({ live }) => live, { icon: 'live' }),
      row('Next fights', 'UPCOMING', ({ upcoming }) => upcoming, { icon: 'calendar' }),
      ...nights.slice(0, 1).map(({ list }) => feature(list, 'ring', { icon: 'glove' })),
      row('Continue watching', 'VOD_RESUME', ({ history }) => history, { icon: 'clock' }),
      row(
        'Fight nights',
        'PLAYLISTS',
        nights.map(({ list }) => list),
        { icon: 'layers' },
      ),
      row(
        'Over in one round',
        'VOD_VIDEO',
        nights.flatMap(({ bouts }) => bouts).filter(({ duration = 0 }) => duration < 660),
        { icon: 'bolt' },
      ),
      row('The fighters', 'VOD_VIDEO', fighters, { icon: 'people', displayPosters: true }),
      row('Taken apart', 'VOD_VIDEO', breakdowns, { icon: 'search' }),
      row('Series', 'PLAYLISTS', [camp], { icon: 'series' }),
      row('From our newsroom', 'DATA_FEED', newsItems(builder, 'fights'), { icon: 'news' }),
      row(
        'Every bout',
        'VOD_VIDEO',
        nights.flatMap(({ bouts }) => bouts),
        { icon: 'glove', rowCount: 2 },
      ),
    ],
  });
  // Shows the lists made above again and creates no videos of its own.
  section('browse', {
    rows: [
      row('Series', 'PLAYLISTS', [camp]),
      row(
        'Fight nights',
        'PLAYLISTS',
        nights.map(({ list }) => list),
      ),
      row('The fighters', 'VOD_VIDEO', fighters),
    ],
  });
  section('schedule', { rows: schedule() });
  section('news', { rows: [row('News', 'DATA_FEED', newsItems(builder, 'fights'))] });
}

/** The fight nights, every bout. */
export const fights = (builder: CatalogueBuilder) => promotion(NORTH, builder);
/** Fight nights of the south. */
export const southernFights = (builder: CatalogueBuilder) => promotion(SOUTH, builder);

/**
 * Title, description, image and minutes, in the order in which vod takes them.
 */
type Lesson = readonly [string, string, ImageKind, number];

/**
 * The keys are shown as row titles. Object.entries keeps the order in which they are written, so
 * moving a course here moves its row and its place in the plan. A key that looked like a whole
 * number would jump to the front.
 */
const LESSONS: Record<string, readonly Lesson[]> = {
  'First ten days': [
    ['Stand like you mean it', 'Feet, hips, chin. In this order.', 'ring', 7],
    ['How to wrap your hands', 'And how to do it when your coach is late.', 'gloves', 6],
    ['The jab', 'You will throw it a million times. Here is the first.', 'gloves', 9],
    ['Breathing out is half the punch', 'The other half is not holding it in.', 'face', 5],
    ['Falling down, getting up', 'Twenty of each. Then lunch.', 'ring', 8],
  ],
  'On the ground': [
    ['Guard for tall people', 'Your knees are levers. Use them.', 'stage', 12],
    ['Guard for everybody else', 'Be small, be close, be annoying.', 'ring', 12],
    ['Three ways out of side control', 'One polite, two not.', 'gloves', 14],
    ['The slow choke', 'Patience, wrist, patience.', 'ring', 10],
  ],
  'Strong without a gym': [
    ['Stairs', 'Two at a time, then one leg at a time.', 'city', 15],
    ['A rucksack and a hill', 'Load it with books. Return them afterwards.', 'mountains', 18],
    ['Skipping for people who cannot skip', 'Start without the rope.', 'city', 8],
    ['The cold sea, five minutes', 'Never alone. Never for the photograph.', 'sea', 7],
  ],
  'What coaches say': [
    [
      'Hedda Lorne: “Walk the other way”',
      'A left-handed life in a right-handed gym.',
      'gloves',
      19,
    ],
    ['Osk Tamber: “Eleven seconds”', 'The cut man opens his bag.', 'face', 16],
    [
      'Mina Dray: “Go home early”',
      'The best session is the one that you could have gone on with.',
      'face',
      13,
    ],
  ],
};

/** Technique, camps and amateur bouts. */
export function academy(builder: CatalogueBuilder) {
  const { vod, event, series, playlist, channel, row, hero, feature, section, schedule } = builder;
  // Each lesson is added to the catalogue once. The plan, the home rows and the browse rows then
  // share those items, so a lesson is the same video wherever it appears.
  const courses = Object.entries(LESSONS).map(([name, lessons]) => ({
    name,
    vods: lessons.map(([title, text, scene, minutes]) =>
      vod(title, text, scene, minutes, { tags: ['lesson'] }),
    ),
  }));
  const camp = series('Fight Camp', 'Twelve weeks, one opponent, no bread.', 'ring', [CAMP]);
  // Joins the courses end to end, so the plan runs from the first stance through to the coaches.
  const plan = playlist(
    'Four weeks to your first spar',
    'Twenty lessons, four rest days, one mouthguard.',
    'ring',
    courses.flatMap(({ vods }) => vods),
    { tags: ['Course'] },
  );
  // Began half an hour ago and runs for two hours, which gives the live row something to show.
  event('Open mat with Hedda Lorne', 'Bring a towel. Ask anything.', 'ring', -0.5, { hours: 2 });
  event('Daily drills', 'Forty minutes, every weekday. No excuses, some jokes.', 'gloves', 9, {
    hours: 1,
  });
  event('Amateur night: the spring draw', 'Sixteen names in a helmet.', 'stage', 30);
  event('Regional finals', 'First bouts, first nerves, first corner speeches.', 'ring', 101, {
    hours: 6,
  });
  channel('Academy Floor', 1, [SHOWS.ringside]);

  section('home', {
    heroes: [
      hero({
        title: 'Four weeks to your first spar',
        description: 'Twenty lessons, four rest days, one mouthguard.',
        scene: 'ring',
        primaryButton: builder.watch(plan, 'Start the course'),
      }),
    ],
    rows: [
      row('Live now', 'LIVE', ({ live }) => live),
      row('Carry on where you stopped', 'VOD_RESUME', ({ history }) => history),
      ...courses.map(({ name, vods }) => row(name, 'VOD_VIDEO', vods)),
      feature(plan, 'ring', { textAlignment: 'RIGHT' }),
      row('Coming up', 'UPCOMING', ({ upcoming }) => upcoming),
      row('Series', 'PLAYLISTS', [camp]),
    ],
  });
  section('browse', { rows: courses.map(({ name, vods }) => row(name, 'VOD_VIDEO', vods)) });
  section('schedule', { rows: schedule() });
}
