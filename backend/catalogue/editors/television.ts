/*
 * Puts together the catalogues of the television realms from a shared on-demand library, channels
 * by category, and sections with heroes and rows. The library has to come before the channels,
 * because addChannels looks up each show's video ids in the episodes map that addLibrary fills.
 * The same library then feeds the heroes and the on-demand rows. Corvel arranges its own sections,
 * with the guide alone as its home, while the other realms pass only their channel names and
 * events to broadcaster.
 */
import type { Editor } from '../editor';
import type { Show } from '../schedule';
import { addFilms } from './films';
import { newsItems } from './newsItems';
import { addSeries } from './series';
import { SHOWS } from './shows';

/**
 * The position is what links a category to its channels: index 0 becomes category id 1, so General
 * is 1 and Film and music is 5. PROGRAMMES, COLOURS and the channel lists of each realm follow the
 * same order, so a new category needs an entry at the same place in all of them.
 */
const CATEGORIES = ['General', 'News', 'Sport', 'Children', 'Film and music'] as const;

/** By category, in its order. */
type Channels = readonly (readonly string[])[];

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
 * One line-up for each category, in the order of CATEGORIES. A show may stand in a line-up twice,
 * as pipAndMoss does, and then comes up twice in each round.
 */
const PROGRAMMES: readonly Show[][] = [
  [firstHour, kitchenShift, harbourLives, quiz, bulletin, wildNorth, longTable],
  [bulletin, nightDesk, firstHour, longTable],
  [matchRoom, coldWater, ringside, bulletin],
  [pipAndMoss, captainSprout, pipAndMoss, wildNorth],
  [sessions, lateCinema, onTheRoad, harbourLives],
];
const COLOURS = ['#1872D9', '#B3263A', '#0F6B4A', '#E2A21C', '#6B4BD0'];

/**
 * The outer index picks the line-up and the colour, and the inner index decides how far the
 * line-up is rotated. A category without a line-up would give its channels an empty one.
 */
function addChannels({ channel, elsewhere }: Editor, { episodes }: Library, channels: Channels) {
  return channels.flatMap((names, category) =>
    names.map((name, index) => {
      // Each show is copied, so that the shared objects in SHOWS stay free of one catalogue's
      // video ids. The lookup uses the original object, and a show without videos in the library,
      // such as firstHour, gets undefined.
      const shows = (PROGRAMMES[category] ?? []).map(show => ({
        ...show,
        vodIds: episodes.get(show),
      }));
      // Sister channels show the same in another order.
      const order = [...shows.slice(index), ...shows.slice(0, index)];
      // The second news channel thus begins with nightDesk and ends with bulletin. Ids count from
      // 1 because 0 means the favourite channels, but the conditions below use the index from 0: 2
      // is Sport and 4 is Film and music. A condition that is false spreads nothing into the
      // options.
      return channel(name, category + 1, order, {
        brandColour: COLOURS[category],
        ...(category === 2 && index === 1 && elsewhere('Canal Norte')),
        ...(category === 4 && index === 0 && { accessLevel: 'GRANTED_ON_SIGN_IN' }),
      });
    }),
  );
}

/** What every broadcaster has on demand beside its channels. */
function addLibrary(editor: Editor) {
  const { vod, playlist } = editor;
  const films = addFilms(editor);
  const series = addSeries(
    editor,
    'orchard',
    'harbourNine',
    'nightKitchen',
    'twoLeftHands',
    'farStation',
    'saltRoad',
  );
  // The key is the show object itself, so a lookup succeeds only with the same object from SHOWS,
  // not with a copy of it.
  const episodes = new Map<Show, number[]>();
  const episodesOf = (show: Show) => {
    // The number passed on is three less than the show's minutes, so 30 becomes 27.
    const vods = show.episodes.map(([title, text]) =>
      vod(`${show.name}: ${title}`, text, show.scene, show.minutes - 3, { tags: [show.genre] }),
    );
    // The ids are kept as numbers, in the order of the show's episodes.
    episodes.set(
      show,
      vods.map(({ id }) => Number(id)),
    );
    return vods;
  };
  // Each show goes through episodesOf just once. A second call would create its videos again and
  // replace their ids in the map.
  const nature = episodesOf(wildNorth);
  const children = [...episodesOf(pipAndMoss), ...episodesOf(captainSprout)];
  const talk = [...episodesOf(longTable), ...episodesOf(nightDesk)];
  const food = [...episodesOf(kitchenShift), ...episodesOf(quiz)];
  const music = episodesOf(sessions);
  // Slices are used instead of single indexes, so a film list that is too short adds nothing here
  // rather than undefined. With enough films, the third one opens the playlist and the ninth one
  // closes it.
  const evening = playlist(
    'An evening by the sea',
    'A film, an episode, and half an hour of herons.',
    'sea',
    [...films.all.slice(2, 3), ...nature, ...films.all.slice(8, 9)],
    { tags: ['Editors’ choice'] },
  );
  return { films, series, nature, children, talk, food, music, evening, episodes };
}

/**
 * Derived from the result of addLibrary, so a field added there is available to the functions
 * below without a second definition.
 */
type Library = ReturnType<typeof addLibrary>;

/**
 * Takes its videos from the finished library and creates none, which is why broadcaster can call
 * it for both home and browse without doubling the videos.
 */
const onDemand = (editor: Editor, library: Library) => {
  const { row, feature } = editor;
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

/**
 * The first slide shows the first series, and the second slide shows the second film with the
 * first film behind its other button. If a list is too short, the texts fall back to empty strings
 * and the buttons that need a missing film are left out. The button of the first slide opens
 * browse, so an editor that uses these heroes must also add that section.
 */
function heroesOf(editor: Editor, { films, series }: Library) {
  const { hero, watch, open } = editor;
  const [first, second] = films.all;
  const [drama] = series;
  return [
    hero({
      title: drama?.title ?? '',
      titleImage: drama?.titleUrl,
      description: drama?.description ?? '',
      scene: 'forest',
      tagline: 'Series,New',
      primaryButton: open('browse', 'All series'),
    }),
    hero({
      title: second?.title ?? '',
      description: second?.description ?? '',
      scene: 'drama',
      tagline: 'Film',
      ...(second && { primaryButton: watch(second) }),
      ...(first && { secondaryButton: watch(first, first.title) }),
    }),
  ];
}

/** Public television: its home is the guide itself, under a picture of the first channel. */
export function corvel(editor: Editor) {
  // The result of addChannels is not needed here, as the guide gets categories rather than a list
  // of channels.
  const { section, guide, row, schedule, event } = editor;
  const library = addLibrary(editor);
  addChannels(editor, library, [
    ['Corvel 1', 'Corvel 2', 'Corvel Regions', 'Corvel Coast'],
    ['Corvel News', 'Corvel Parliament', 'Corvel World'],
    ['Corvel Sport', 'Corvel Sport Extra'],
    ['Corvel Kite', 'Corvel Little Kite'],
    ['Corvel Arts', 'Corvel Archive', 'Corvel Late'],
  ]);
  event('Parliament, open doors', 'The vote on the ferries, from the first speech.', 'news', 3, {
    hours: 4,
  });
  event('The Lantern Choir at the old mill', 'Sixty voices and one very patient dog.', 'stage', 27);

  section('home', {
    rows: [guide('Live television', 'EPG', CATEGORIES, { backgroundVideoState: 'ENABLED' })],
  });
  // The row for continued watching gets a function, because its items depend on the user, while
  // the on-demand rows get fixed lists. Since newsItems is called without a desk, it returns just
  // the articles that have none.
  section('browse', {
    hasShortcuts: true,
    heroes: heroesOf(editor, library),
    rows: [
      row('Continue watching', 'VOD_RESUME', ({ history }) => history, { icon: 'clock' }),
      ...onDemand(editor, library),
      row('From our newsroom', 'DATA_FEED', newsItems(editor), { icon: 'news' }),
    ],
  });
  section('schedule', { rows: schedule() });
}

interface Broadcaster {
  /**
   * One inner list for each entry of CATEGORIES, in that order. The place of a name within its
   * list sets the rotation of its programmes.
   */
  channels: Channels;
  /**
   * The title, the text and the start, in the order in which event takes them.
   */
  events: readonly (readonly [string, string, number])[];
}

/**
 * The library is made once and shared by the channels, the heroes and the rows of both sections.
 */
function broadcaster(editor: Editor, { channels, events }: Broadcaster) {
  const { section, guide, row, schedule, event } = editor;
  const library = addLibrary(editor);
  for (const [title, text, startsIn] of events) event(title, text, 'stage', startsIn, { hours: 3 });
  addChannels(editor, library, channels);

  // Live, history and upcoming rows select from the viewer's content when they are listed, so
  // nothing about a user is stored in the catalogue.
  section('home', {
    hasShortcuts: true,
    heroes: heroesOf(editor, library),
    rows: [
      row('Live now', 'LIVE', ({ live }) => live, { icon: 'live' }),
      guide('On now and next', 'EPG_NOW_NEXT', CATEGORIES),
      row('Continue watching', 'VOD_RESUME', ({ history }) => history, { icon: 'clock' }),
      row('Coming up', 'UPCOMING', ({ upcoming }) => upcoming, { icon: 'calendar' }),
      ...onDemand(editor, library),
      row('From our newsroom', 'DATA_FEED', newsItems(editor), { icon: 'news' }),
    ],
  });
  // The same on-demand rows as on the home, but the slice keeps only the slide about the series.
  section('browse', {
    heroes: heroesOf(editor, library).slice(0, 1),
    rows: onDemand(editor, library),
  });
  section('schedule', { rows: schedule() });
  section('TV Guide', { rows: [guide('Live television', 'EPG', CATEGORIES)] });
}

/** Television from the hills to the coast. */
export const brae = (editor: Editor) =>
  broadcaster(editor, {
    channels: [
      ['Brae', 'Brae Two', 'Brae Alba Mòr'],
      ['Brae Now'],
      ['Brae Sport', 'Brae Shinty'],
      ['Wee Brae'],
      ['Brae Ceilidh', 'Brae Pictures'],
    ],
    events: [
      ['The island sheepdog finals', 'Eleven dogs, one stubborn ewe.', -1],
      ['Ceilidh from the ferry terminal', 'The last boat is late. The band is not.', 6],
      ['Hill race from Corrie Dubh', 'Up, round the cairn, down, soup.', 25],
      ['Choirs of the coast', 'Nine villages, one prize, and an old quarrel about tempo.', 73],
    ],
  });

/** Channels and series for Portugal. */
export const dunmorePortugal = (editor: Editor) =>
  broadcaster(editor, {
    channels: [
      ['Dunmore Um', 'Dunmore Dois', 'Dunmore Atlântico'],
      ['Dunmore Notícias'],
      ['Dunmore Desporto', 'Dunmore Mar'],
      ['Dunmore Gaivota'],
      ['Dunmore Palco', 'Dunmore Cinema'],
    ],
    events: [
      ['Fado at the fish market', 'The tables are still wet, and the guitar is in tune.', -1],
      ['Night of the paper lanterns', 'A street, nine thousand lights, and no wind, we hope.', 8],
      ['The long wave', 'Forty surfers wait for one swell.', 49],
    ],
  });

/** Channels and series for the Low Countries. */
export const dunmoreBenelux = (editor: Editor) =>
  broadcaster(editor, {
    channels: [
      ['Dunmore Un', 'Dunmore Eén', 'Dunmore Canal'],
      ['Dunmore Info'],
      ['Dunmore Vélo', 'Dunmore Sport'],
      ['Dunmore Pirouette'],
      ['Dunmore Scène', 'Dunmore Cinéma'],
    ],
    events: [
      ['Cobbles by night', 'Sixty riders, nine sectors, one working street lamp.', -1],
      ['The great canal skate', 'If the ice holds. If not, it is the great canal swim.', 5],
      ['Carillon for four hands', 'Forty-nine bells and two people who do not speak.', 31],
    ],
  });
