/*
 * Seeds the general broadcasters: one public one with 100 channels and a guide as its home page,
 * and several with 24 channels that share one page layout and differ in a settings object. For
 * each, a library of films, series and episodes is added first, then the channels, whose shows
 * point to the ids of those episodes, and then the sections. Categories, channel lists, programmes
 * and colours are separate arrays joined by position, so a change in the order of one has to be
 * made in all of them.
 */
import type { ImageKind } from '../../images/kinds';
import type { CatalogueBuilder } from '../builder/builder';
import type { Show } from '../builder/content';
import { addFilms } from './films';
import { newsItems } from './newsItems';
import { addSeries, getSeriesScene, type SeriesName } from './series';
import { SHOWS } from './shows';

/**
 * The position is the key: `addChannels` numbers categories from 1, so General is 1 and Local is
 * 6. Channel lists, `PROGRAMMES` and `COLOURS` follow the same order.
 */
const CATEGORIES = ['General', 'News', 'Sport', 'Children', 'Film and music', 'Local'] as const;

/** The first one leads the home page. */
type SeriesNames = [SeriesName, ...SeriesName[]];

/** By category, in its order. */
type Channels = readonly (readonly string[])[];

const TOWN_PREFIXES = [
  'Ash',
  'Bright',
  'Cold',
  'Elder',
  'Fern',
  'Glen',
  'High',
  'Kings',
  'Mill',
  'Oak',
];
/**
 * Both lists are walked with the same index, each wrapping at its own length. Index 0 gives
 * Ashbay, 9 gives Oakbay and 10 gives Ashcombe. Ten and nine share no factor, so a pair comes back
 * only after 90 steps; an eighth or tenth suffix would make names repeat sooner, after 40 or 10.
 * The stations become one more list at the end, which makes them Local when five lists are passed
 * in. If there are enough channels already, that list is empty.
 */
const TOWN_SUFFIXES = ['bay', 'combe', 'dale', 'ferry', 'gate', 'haven', 'mere', 'moor', 'wick'];

/** Adds local stations until there are `total` channels; there are names for 90 of them. */
const withLocalStations = (total: number, channels: Channels): Channels => [
  ...channels,
  Array.from({ length: total - channels.flat().length }, (_, index) =>
    [TOWN_PREFIXES, TOWN_SUFFIXES].map(parts => parts[index % parts.length]).join(''),
  ),
];

const {
  firstHour,
  bulletin,
  longTable,
  nightDesk,
  harbourLives,
  wildNorth,
  kitchenShift,
  quiz,
  pipAndMoss,
  captainSprout,
  matchRoom,
  coldWater,
  ringside,
  sessions,
  lateCinema,
  onTheRoad,
} = SHOWS;

/**
 * One line-up for each category. A show may appear twice, as "Pip and Moss" does for children, and
 * then comes round more often.
 */
const PROGRAMMES: readonly Show[][] = [
  [firstHour, kitchenShift, harbourLives, quiz, bulletin, wildNorth, longTable],
  [bulletin, nightDesk, firstHour, longTable],
  [matchRoom, coldWater, ringside, bulletin],
  [pipAndMoss, captainSprout, pipAndMoss, wildNorth],
  [sessions, lateCinema, onTheRoad, harbourLives],
  [bulletin, onTheRoad, quiz, matchRoom, harbourLives, longTable, kitchenShift],
];
/**
 * By category too: each channel in a category gets the same colour.
 */
const COLOURS = ['#1872D9', '#B3263A', '#0F6B4A', '#E2A21C', '#6B4BD0', '#0E7C86'];

function addChannels(
  { channel, geoblocked }: CatalogueBuilder,
  { episodes }: Library,
  channels: Channels,
) {
  // `category` is the position of the list and `index` that of the channel within it. Both steer
  // the line-up and the access rules below.
  return channels.flatMap((names, category) =>
    names.map((name, index) => {
      // Copies each show so that the ids of this library don't end up in the shared `SHOWS`. The
      // lookup uses the original object, which is the map's key. Shows without on-demand episodes
      // here, such as "Bulletin", get undefined.
      const shows = (PROGRAMMES[category] ?? []).map(show => ({
        ...show,
        vodIds: episodes.get(show),
      }));
      // Sister channels have the same shows in another order.
      const first = index % shows.length;
      // Rotates the line-up. The third news channel has index 2, so its four shows run as First
      // Hour, Long Table, Bulletin, Night Desk. The fifth channel would start like the first
      // again.
      const order = [...shows.slice(first), ...shows.slice(0, first)];
      // Spreading `false` adds nothing, so these conditions affect one channel each: the second
      // sport channel is geoblocked, and the first for film and music asks for a sign-in.
      return channel(name, category + 1, order, {
        brandColour: COLOURS[category],
        ...(category === 2 && index === 1 && geoblocked('Canal Norte')),
        ...(category === 4 && index === 0 && { accessLevel: 'GRANTED_ON_SIGN_IN' }),
      });
    }),
  );
}

/** The on-demand library that all broadcasters share. */
function addLibrary(builder: CatalogueBuilder, ...seriesNames: SeriesNames) {
  const { vod, playlist, translate } = builder;
  const films = addFilms(builder);
  const series = addSeries(builder, ...seriesNames);
  // Filled by `episodesOf` as a side effect and read by `addChannels`, so the library has to be
  // complete before the channels are added.
  const episodes = new Map<Show, number[]>();
  const episodesOf = (show: Show) => {
    // The video title joins show and episode, as in "Wild and Slow: Under the ice". Both parts are
    // translated before they are joined, while the text is passed on as it is.
    const vods = show.episodes.map(([title, text]) =>
      vod(`${translate(show.name)}: ${translate(title)}`, text, show.scene, show.minutes - 3, {
        tags: [show.genre],
      }),
    );
    // Item ids are converted to numbers here, since the map holds numbers.
    episodes.set(
      show,
      vods.map(({ id }) => Number(id)),
    );
    return vods;
  };
  // From here on each call adds videos to the catalogue, so calling `episodesOf` again for the
  // same show would add them twice and leave the map with the later ids.
  const nature = episodesOf(wildNorth);
  const children = [...episodesOf(pipAndMoss), ...episodesOf(captainSprout)];
  const talk = [...episodesOf(longTable), ...episodesOf(nightDesk)];
  const food = [...episodesOf(kitchenShift), ...episodesOf(quiz)];
  const music = episodesOf(sessions);
  // The third film, the nature episodes and the ninth film. Slices are used in place of single
  // indexes, so a shorter film list leaves a gap out instead of putting undefined in the playlist.
  const evening = playlist(
    'An evening by the sea',
    'A film, an episode, and half an hour of herons.',
    'sea',
    [...films.all.slice(2, 3), ...nature, ...films.all.slice(8, 9)],
    { tags: ['Editors’ choice'] },
  );
  // The tuple type guarantees a first name, so no fallback is needed.
  const leadScene = getSeriesScene(seriesNames[0]);
  return { films, series, leadScene, nature, children, talk, food, music, evening, episodes };
}

/**
 * Derived from the return value, so a new group in the library reaches the functions below without
 * a second declaration.
 */
type Library = ReturnType<typeof addLibrary>;

/**
 * Makes new rows at each call around the same items. `broadcaster` calls it for both home and
 * browse, which repeats the rows but adds no videos.
 */
const onDemand = (builder: CatalogueBuilder, library: Library) => {
  const { row, feature } = builder;
  const { films, series, nature, children, talk, food, music, evening } = library;
  return [
    row('Series', 'PLAYLISTS', series, { icon: 'series', playlistImageType: 'POSTER' }),
    row('Films', 'VOD_VIDEO', films.all, { icon: 'film', displayPosters: true }),
    feature(evening, 'sea'),
    row('Nature', 'VOD_VIDEO', nature, { icon: 'globe' }),
    row('Children', 'VOD_VIDEO', children, { icon: 'smile' }),
    row('Talk', 'VOD_VIDEO', talk, { icon: 'people' }),
    row('Food and quizzes', 'VOD_VIDEO', food, { icon: 'sun' }),
    row('Music', 'VOD_VIDEO', music, { icon: 'music' }),
  ];
};

/** The first series, and a film. */
function getHeroes(builder: CatalogueBuilder, { films, series, leadScene }: Library, at: number) {
  // Titles fall back to an empty string if there is no series, or no film at position `at`. The
  // watch button is then left out, as spreading undefined adds no field.
  const { hero, watch, open } = builder;
  const [drama] = series;
  const film = films.all[at];
  return [
    hero({
      title: drama?.title ?? '',
      titleImage: drama?.title && builder.image('title', drama.title),
      description: drama?.description ?? '',
      scene: leadScene,
      tagline: 'Series,New',
      primaryButton: open('browse', 'All series'),
    }),
    hero({
      title: film?.title ?? '',
      description: film?.description ?? '',
      scene: 'sea',
      tagline: 'Film',
      alignmentHorizontal: 'RIGHT',
      textAlignment: 'RIGHT',
      ...(film && { primaryButton: watch(film) }),
    }),
  ];
}

/** Public television: home is the guide, below a preview of the first channel. */
export function corvel(builder: CatalogueBuilder) {
  const { section, guide, row, schedule, event } = builder;
  const library = addLibrary(builder, 'orchard', 'harbourNine', 'nightKitchen', 'farStation');
  // Fourteen channels are named here, so 86 local stations fill it up to 100. The five lists match
  // the first five categories.
  const channels = withLocalStations(100, [
    ['Corvel 1', 'Corvel 2', 'Corvel Regions', 'Corvel Coast'],
    ['Corvel News', 'Corvel Parliament', 'Corvel World'],
    ['Corvel Sport', 'Corvel Sport Extra'],
    ['Corvel Kite', 'Corvel Little Kite'],
    ['Corvel Arts', 'Corvel Archive', 'Corvel Late'],
  ]);
  // Needs the finished library, whose episode ids go into the line-ups.
  addChannels(builder, library, channels);
  event('Parliament, open doors', 'The vote on the ferries, from the first speech.', 'news', 3, {
    hours: 4,
  });
  event('The Lantern Choir at the old mill', 'Sixty voices and one very patient dog.', 'stage', 27);

  section('home', {
    rows: [guide('Live television', 'EPG', CATEGORIES, { backgroundVideoState: 'ENABLED' })],
  });
  // The heroes are copied to drop the title image, and the film in the second one is the library's
  // second, at index 1.
  section('browse', {
    hasShortcuts: true,
    // This realm shows hero text below the image, so the title image is used for both.
    heroes: getHeroes(builder, library, 1).map(hero => ({ ...hero, titleImage: undefined })),
    rows: [
      row('Continue watching', 'VOD_RESUME', ({ history }) => history, { icon: 'clock' }),
      ...onDemand(builder, library),
      row('From our newsroom', 'DATA_FEED', newsItems(builder), { icon: 'news' }),
    ],
  });
  section('schedule', { rows: schedule() });
}

/**
 * What differs between the broadcasters that share a layout. The library, the page structure and
 * the number of channels are the same for all of them.
 */
interface Broadcaster {
  /**
   * Five lists are expected, even if one holds a single channel. With fewer, the local stations
   * would slide into an earlier category and take its programmes and colour.
   */
  channels: Channels;
  series: SeriesNames;
  /** The index of the film in the second hero. */
  film: number;
  /** The names of the rows that the home page's shortcuts lead to. */
  shortcuts?: readonly string[];
  /** Title, description, image and hours from now. */
  events: readonly (readonly [string, string, ImageKind, number])[];
  /** Content exclusive to this broadcaster. */
  own: { title: string; videos: readonly (readonly [string, string, ImageKind, number])[] };
}

/**
 * Works in the same order as `corvel`: library, own videos, events and channels first, then the
 * sections that show them.
 */
function broadcaster(
  builder: CatalogueBuilder,
  { channels, series, film, shortcuts, events, own }: Broadcaster,
) {
  const { section, guide, row, schedule, event, vod } = builder;
  const library = addLibrary(builder, ...series);
  const ours = own.videos.map(([title, text, scene, minutes]) => vod(title, text, scene, minutes));
  // A start of -1 with three hours in all means that about two are left, which puts something in
  // the live row. Larger values feed "Coming up": 25 is an hour past this time tomorrow.
  for (const [title, text, scene, startsIn] of events) {
    event(title, text, scene, startsIn, { hours: 3 });
  }
  // Nine named channels, as Brae has, leave room for 15 local stations.
  addChannels(builder, library, withLocalStations(24, channels));
  // Built once and used twice: home shows both heroes, and browse just the one for the series.
  const heroes = getHeroes(builder, library, film);

  // The shortcuts refer to rows by title, so renaming a row here means changing the lists that
  // name it. The live, resume and upcoming rows take a function, as their items depend on the
  // viewer.
  section('home', {
    hasShortcuts: true,
    shortcuts,
    heroes,
    rows: [
      row('Live now', 'LIVE', ({ live }) => live, { icon: 'live' }),
      guide('On now and next', 'EPG_NOW_NEXT', CATEGORIES),
      row(own.title, 'VOD_VIDEO', ours, { icon: 'home' }),
      row('Continue watching', 'VOD_RESUME', ({ history }) => history, { icon: 'clock' }),
      row('Coming up', 'UPCOMING', ({ upcoming }) => upcoming, { icon: 'calendar' }),
      ...onDemand(builder, library),
      row('From our newsroom', 'DATA_FEED', newsItems(builder), { icon: 'news' }),
    ],
  });
  section('browse', {
    heroes: heroes.slice(0, 1),
    rows: [row(own.title, 'VOD_VIDEO', ours), ...onDemand(builder, library)],
  });
  section('schedule', { rows: schedule() });
  // The same guide content as the "now and next" row on the home page, laid out in full and in a
  // section of its own.
  section('TV Guide', { rows: [guide('Live television', 'EPG', CATEGORIES)] });
}

/** Television from the hills to the coast. */
export const brae = (builder: CatalogueBuilder) =>
  broadcaster(builder, {
    channels: [
      ['Brae', 'Brae Two', 'Brae Alba Mòr'],
      ['Brae Now'],
      ['Brae Sport', 'Brae Shinty'],
      ['Wee Brae'],
      ['Brae Ceilidh', 'Brae Pictures'],
    ],
    series: ['harbourNine', 'farStation', 'orchard', 'twoLeftHands'],
    film: 24,
    shortcuts: ['Live now', 'On now and next', 'Children', 'Films', 'Music'],
    events: [
      ['The island sheepdog finals', 'Eleven dogs, one stubborn ewe.', 'forest', -1],
      ['Ceilidh from the ferry terminal', 'The last boat is late. The band is not.', 'stage', 6],
      ['Hill race from Corrie Dubh', 'Up, round the cairn, down, soup.', 'mountains', 25],
      [
        'Choirs of the coast',
        'Nine villages, one prize, and an old quarrel about tempo.',
        'sea',
        73,
      ],
    ],
    own: {
      title: 'From the glens',
      videos: [
        [
          'The postwoman of three islands',
          'Two boats, one bicycle, and a dog that signs for parcels.',
          'sea',
          28,
        ],
        ['Peat', 'How to cut it, dry it, stack it and miss it.', 'mountains', 24],
        ['The last bus to Balnamoor', 'Nine stops, four passengers, all the news.', 'forest', 27],
        ['Fiddles in February', 'They tune for an hour. Then the lights go out.', 'stage', 52],
        ['A roof of heather', 'It lasts forty years, if the goats stay down.', 'mountains', 26],
        ['Lambing, live and unedited', 'Bring tea.', 'forest', 88],
      ],
    },
  });

/** Channels and series for Portugal. */
export const dunmorePortugal = (builder: CatalogueBuilder) =>
  broadcaster(builder, {
    channels: [
      ['Dunmore Um', 'Dunmore Dois', 'Dunmore Atlântico'],
      ['Dunmore Notícias'],
      ['Dunmore Desporto', 'Dunmore Mar'],
      ['Dunmore Gaivota'],
      ['Dunmore Palco', 'Dunmore Cinema'],
    ],
    series: ['nightKitchen', 'saltRoad', 'harbourNine', 'twoLeftHands'],
    film: 12,
    events: [
      [
        'Fado at the fish market',
        'The tables are still wet, and the guitar is in tune.',
        'stage',
        -1,
      ],
      ['Street of paper lanterns', 'Nine thousand lights and no wind, we hope.', 'city', 8],
      ['The long wave', 'Forty surfers wait for one swell.', 'sea', 49],
    ],
    own: {
      title: 'Made in Portugal',
      videos: [
        ['The tile thief', 'A wall in Alfarim loses one blue square every year.', 'city', 47],
        ['Grandmother’s sardines', 'Nine of them, one grill, no advice wanted.', 'city', 22],
        ['The cork harvest', 'Once in nine years, with an axe and a whisper.', 'forest', 34],
        ['Below the lighthouse', 'Who lives at the end of the road to the sea?', 'sea', 51],
        ['The tram driver sings', 'Every bend has its own verse.', 'city', 18],
        ['The bridge at low tide', 'You have forty minutes to cross it.', 'sea', 29],
      ],
    },
  });

/** Channels and series for the Low Countries. */
export const dunmoreBenelux = (builder: CatalogueBuilder) =>
  broadcaster(builder, {
    channels: [
      ['Dunmore Un', 'Dunmore Eén', 'Dunmore Canal'],
      ['Dunmore Info'],
      ['Dunmore Vélo', 'Dunmore Sport'],
      ['Dunmore Pirouette'],
      ['Dunmore Scène', 'Dunmore Cinéma'],
    ],
    series: ['twoLeftHands', 'orchard', 'nightKitchen', 'farStation'],
    film: 3,
    events: [
      ['The last cobbles', 'Sixty riders, nine sectors, one dry lane.', 'forest', -1],
      ['The great canal skate', 'If the ice holds. If not, it is the great canal swim.', 'city', 5],
      ['Carillon for four hands', 'Forty-nine bells and two people who do not speak.', 'stage', 31],
    ],
    own: {
      title: 'Made between two rivers',
      videos: [
        [
          'Nine metres below the sea',
          'A village, a pump, and the man who never goes on holiday.',
          'sea',
          43,
        ],
        [
          'The chip shop referendum',
          'One square, two fryers, and a mayor who is on a diet.',
          'city',
          31,
        ],
        ['A bridge for one bicycle', 'It opens if you ask it nicely.', 'forest', 16],
        ['The chocolate engineer', 'It has to snap at nineteen degrees.', 'city', 25],
        [
          'The house with three borders',
          'They cook in one country and sleep in another.',
          'forest',
          38,
        ],
        ['Fog on the dyke', 'A night with the people who walk it.', 'sea', 27],
      ],
    },
  });
