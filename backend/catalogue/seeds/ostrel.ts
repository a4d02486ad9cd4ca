/*
 * Fills a builder with a mixed catalogue of films, outdoor videos, series, channels and events,
 * then lays it out in sections. The helpers run first, since playlists are cut from their results,
 * and home is built from both. Many of those cuts go by position, so the order of the films,
 * stories and playlists decides what appears where. Rows that depend on the viewer take a callback
 * instead of a list. Sections are joined by plain string ids, which the buttons and link cards
 * must repeat exactly.
 */
import type { CatalogueBuilder } from '../builder/builder';
import { addFilms } from './films';
import { newsItems } from './newsItems';
import { addOutdoors } from './outdoors';
import { addSeries } from './series';
import { SHOWS } from './shows';

/**
 * Headings for the films section, keyed by the genre ids given to `films.of`. The home rows write
 * their own headings, so a new wording here does not reach them.
 */
const GENRES: Record<string, string> = {
  drama: 'Dramas',
  thriller: 'Thrillers',
  comedy: 'Made you laugh',
  mystery: 'Mysteries',
  adventure: 'Big adventures',
  western: 'Westerns',
  documentary: 'True stories',
  family: 'For the whole family',
};

/** Sport, films and stories from far places. */
export function ostrel(builder: CatalogueBuilder) {
  // These functions are called without the builder in front, so they must work without `this` from
  // the call.
  const {
    event,
    playlist,
    channel,
    row,
    hero,
    feature,
    guide,
    section,
    schedule,
    sectionLink,
    watch,
    open,
    geoblocked,
  } = builder;
  // The order of `films.all` is relied on below: film 0 is played by the hero for The Long Light,
  // films 0 to 5 make up the starter list, and films 8 to 15 the rainy Sunday one. Putting a film
  // in front shifts all of these.
  const films = addFilms(builder);
  const { races, stories, lessons } = addOutdoors(builder);
  // The series section later turns each returned item's id into a number to look up its episodes,
  // so that id has to match a key in the catalogue's seasons.
  const series = addSeries(
    builder,
    'saltRoad',
    'nightKitchen',
    'farStation',
    'harbourNine',
    'orchard',
    'twoLeftHands',
  );

  channel('Ostrel One', 1, [SHOWS.coldWater, SHOWS.matchRoom, SHOWS.bulletin, SHOWS.onTheRoad]);
  channel('Ostrel Wild', 1, [SHOWS.wildNorth, SHOWS.onTheRoad, SHOWS.coldWater]);
  // Of the three channels, this one alone is given an access level; the other two are left to the
  // builder's default.
  channel('Ostrel Nights', 1, [SHOWS.lateCinema, SHOWS.sessions, SHOWS.longTable], {
    accessLevel: 'GRANTED_ON_SIGN_IN',
  });

  // Starts are in hours from now, negative for the past: begun one hour ago and five hours long,
  // this runs for four more.
  event(
    'Kaldre Traverse: summit camera',
    'Two hundred and twelve runners, one ridge. The leaders are an hour from the top.',
    'mountains',
    -1,
    { hours: 5, tags: ['race'], epgId: 'kaldre' },
  );
  event(
    'Skerry Cup, race 4',
    'Light wind, heavy nerves: the Marrow and the Petrel are level on points.',
    'sea',
    -0.5,
    { hours: 3, ...geoblocked('TeleMarisma') },
  );
  event(
    'Corrin Street Luge: qualifying',
    'Nine bends, no brakes. The wet line is the fast one today.',
    'city',
    -1.5,
    { hours: 4, maxHeight: 2160 },
  );
  // Has the same start and length as the summit camera, so the sound commentary covers the same
  // hours as the pictures.
  event(
    'Radio Ridge: the race in sound',
    'Our commentary from the ridge, for those who have to keep their eyes on the road.',
    'mountains',
    -1,
    { hours: 5, audioOnly: true },
  );
  // Started 26 hours ago and lasted three, so it ended 23 hours ago: a past event among the
  // running ones.
  event(
    'Harbour Dive Finals: warm-up',
    'Just the divers, the platform and the gulls.',
    'sea',
    -26,
    { hours: 3 },
  );

  // Race 4 has two and a half hours left, so this one starts half an hour after it ends.
  event('Skerry Cup, race 5', 'The decider, if the breeze comes back.', 'sea', 3, {
    hours: 2,
    ...geoblocked('Kanal Sju'),
  });
  event(
    'Vanta Sky Race: the start',
    'Three hundred runners leave the village square.',
    'mountains',
    5.5,
    { accessLevel: 'GRANTED_ON_SIGN_IN' },
  );
  // The calls are not in order of time: this starts in an hour and a half, before the two events
  // above it. It passes no options, so its length is left to the builder.
  event('Seven Bridges Mile', 'A city closes its bridges and runs across them.', 'city', 1.5);
  event('Merrow Island Relay: draw', 'Which team gets which tide?', 'sea', 20, { hours: 1 });
  event(
    'Orrin Dunes 200: stage one',
    'Two hundred kilometres of sand, and the first waypoint is a rumour.',
    'desert',
    26,
    { hours: 6 },
  );
  event(
    'Pine Loop Gravel Classic',
    'The rookie who won last year is the favourite now.',
    'forest',
    50,
    { hours: 4 },
  );
  // The result of `geoblocked` is the whole options object here, not spread beside other fields,
  // so no length is set.
  event('Steps of Sel, women’s final', '1,860 stairs against the clock.', 'city', 74, geoblocked());
  // 146 hours is just over six days from now, and 172 hours after the warm-up began.
  event(
    'Harbour Dive Finals',
    'Ten metres, three dives, and a sea that is eleven degrees.',
    'sea',
    146,
  );
  event('Winter Traverse: the long night', 'Eighty kilometres on snowshoes.', 'mountains', 290);

  // Kept in a constant because home uses it again, in the "First weekend with us?" row and on that
  // row's button. The description promises six films, so keep it in step with the slice.
  const firstTime = playlist(
    'Start here',
    'Six films for your first weekend with us.',
    'forest',
    films.all.slice(0, 6),
    { tags: ['Films', 'Editors’ choice'] },
  );
  // Picks videos by the scene in their picture's address, so it depends on '/mountains/' being a
  // path segment there. If the address format changes, the list goes empty without an error. A
  // video with no thumbnail is left out.
  const ridge = playlist(
    'A week on the ridge',
    'One mountain from seven sides: the runners, the rescuers, the man with the goats.',
    'mountains',
    [...races, ...stories].filter(({ thumbnailUrl }) => thumbnailUrl?.includes('/mountains/')),
    { tags: ['Mountains', 'Documentary'] },
  );
  // The first two places are fixed: home takes `slice(2)` to skip the starter list and the ridge,
  // then puts the starter list back in front. A playlist inserted before them would change that
  // row. "All at sea" ignores the scene and takes every third film, at 2, 5, 8 and so on.
  const playlists = [
    firstTime,
    ridge,
    playlist('Under an hour', 'For the train, the bath, the baby’s nap.', 'city', [
      ...stories,
      ...lessons,
    ]),
    playlist(
      'All at sea',
      'Salt on the lens.',
      'sea',
      films.all.filter((_, at) => at % 3 === 2),
    ),
    playlist('Rainy Sunday', 'Long films and a blanket.', 'drama', films.all.slice(8, 16)),
    playlist(
      'One good lesson',
      'Learn it tonight, need it tomorrow.',
      'forest',
      lessons.slice(0, 1),
    ),
  ];

  // "New this week" lists every film once but moves film 0 back: films 1 to 5, then the races,
  // then film 0, then the rest. The first hero's watch button is added only if there is a first
  // film, so an empty list gives a hero without it. "Because you like mountains" does not look at
  // scenes; it keeps the even positions of races followed by stories. The ids given to `open` and
  // `sectionLink` must match sections registered below, and 'winter' is one of them even though it
  // has no rows.
  section('home', {
    hasShortcuts: true,
    heroes: [
      hero({
        title: 'The Long Light',
        description:
          'Eleven mornings on one ridge, and the minute of sun that all of them waited for.',
        scene: 'mountains',
        tagline: 'Documentary,New',
        ...(films.all[0] && { primaryButton: watch(films.all[0]) }),
        secondaryButton: watch(ridge, 'More from the ridge'),
      }),
      hero({
        title: 'Far Station',
        titleImage: builder.image('title', 'Far Station'),
        description: 'Six people, one relay mast, and a voice that should not be there.',
        scene: 'mountains',
        alignmentHorizontal: 'CENTER',
        textAlignment: 'CENTER',
        tagline: 'Series',
        primaryButton: open('series', 'All series'),
      }),
      hero({
        title: 'The race weekend',
        channelLogo: builder.image('logo', 'Ostrel One'),
        description: 'Two ridges, five boats and a staircase. All of it live.',
        scene: 'sea',
        alignmentVertical: 'MIDDLE',
        primaryButton: open('schedule', 'See the schedule'),
      }),
      hero({
        title: 'Winter programme',
        description: 'Not before December.',
        scene: 'forest',
        enabled: false,
      }),
    ],
    rows: [
      row('Live now', 'LIVE', ({ live }) => live, { icon: 'live' }),
      row('Continue watching', 'VOD_RESUME', ({ history }) => history, { icon: 'clock' }),
      row(
        'New this week',
        'VOD_VIDEO',
        [...films.all.slice(1, 6), ...races, ...films.all.slice(0, 1), ...films.all.slice(6)],
        {
          icon: 'star',
        },
      ),
      row('Coming up', 'UPCOMING', ({ upcoming }) => upcoming, { icon: 'calendar' }),
      row('Series', 'PLAYLISTS', series, { icon: 'series', playlistImageType: 'POSTER' }),
      row('Races in full', 'VOD_VIDEO', races, { icon: 'flag' }),
      feature(ridge, 'mountains', { secondaryCta: open('browse', 'Browse') }),
      row('Short stories', 'VOD_VIDEO', stories, { icon: 'book', rowCount: 2 }),
      row(
        'Explore',
        'SECTION_LINK',
        [
          sectionLink('films', 'Films', 'drama'),
          sectionLink('series', 'Series', 'city'),
          sectionLink('races', 'Races', 'mountains'),
          sectionLink('winter', 'Winter programme', 'forest'),
        ],
        { icon: 'compass' },
      ),
      row('Collections', 'PLAYLISTS', playlists, { icon: 'layers' }),
      row('Your favourites', 'VOD_FAVOURITES', ({ favourites }) => favourites, { icon: 'heart' }),
      row('Thrillers', 'VOD_VIDEO', films.of('thriller'), { icon: 'bolt', displayPosters: true }),
      row('From our newsroom', 'DATA_FEED', newsItems(builder), { icon: 'news' }),
      row('Made you laugh', 'VOD_VIDEO', films.of('comedy'), { icon: 'smile' }),
      guide('On now and next', 'EPG_NOW_NEXT', ['Our channels']),
      row('Learn it tonight', 'VOD_VIDEO', lessons, { icon: 'bulb', hideMetadata: false }),
      row('Dramas', 'VOD_VIDEO', films.of('drama'), { icon: 'film' }),
      row('First weekend with us?', 'PLAYLISTS', [firstTime, ...playlists.slice(2)], {
        icon: 'gift',
        rowType: 'INLINE',
        textAlignment: 'CENTER',
        description: 'Start with these. You can thank us on Monday.',
        primaryCta: watch(firstTime, 'Start here'),
        background: {
          imageUrl: builder.image('forest', 'First weekend'),
          gradientTop: false,
          gradientBottom: true,
          gradientLeft: true,
          gradientRight: true,
        },
      }),
      row('Westerns', 'VOD_VIDEO', films.of('western'), { icon: 'sun' }),
      row('Under fifteen minutes', 'VOD_VIDEO', [...lessons, ...stories], { icon: 'clock' }),
      row('Mysteries', 'VOD_VIDEO', films.of('mystery'), { icon: 'search' }),
      row('Only pictures', 'VOD_VIDEO', stories.slice(2), { icon: 'eye', hideMetadata: true }),
      row('Big adventures', 'VOD_VIDEO', films.of('adventure'), { icon: 'globe' }),
      row(
        'Because you like mountains',
        'VOD_RECOMMENDATIONS',
        [...races, ...stories].filter((_, at) => at % 2 === 0),
        {
          icon: 'mountain',
        },
      ),
      row('For the whole family', 'VOD_VIDEO', films.of('family'), { icon: 'home' }),
    ],
  });

  // Shows the same arrays as home under fewer headings, with all films in a single poster row
  // instead of split by genre.
  section('browse', {
    hasShortcuts: true,
    heroes: [
      hero({
        title: 'Salt Road',
        description: 'A convoy of nine lorries, one road, and a load that nobody has looked at.',
        scene: 'desert',
        tagline: 'Series',
        primaryButton: open('series', 'All series'),
      }),
    ],
    rows: [
      row('Series', 'PLAYLISTS', series, { icon: 'series' }),
      row('Collections', 'PLAYLISTS', playlists, { icon: 'layers' }),
      row('Films', 'VOD_VIDEO', films.all, { icon: 'film', displayPosters: true }),
      row('Races in full', 'VOD_VIDEO', races, { icon: 'flag' }),
      row('Short stories', 'VOD_VIDEO', stories, { icon: 'book' }),
      row('Learn it tonight', 'VOD_VIDEO', lessons, { icon: 'bulb' }),
    ],
  });
  section('schedule', { rows: schedule() });
  // Called without a category, as on home, so both show the articles that have none.
  section('news', { rows: [row('News', 'DATA_FEED', newsItems(builder))] });
  // This array sets the order of the rows, not the record of headings. A genre missing from that
  // record still gets a row, headed by its bare id.
  section('films', {
    rows: [
      'drama',
      'thriller',
      'comedy',
      'mystery',
      'adventure',
      'western',
      'documentary',
      'family',
    ].map(genre =>
      row(GENRES[genre] ?? genre, 'VOD_VIDEO', films.of(genre), { displayPosters: true }),
    ),
  });
  // One row for all series, then one for each with its episodes. Seasons are keyed by number,
  // hence the conversion of the id. The Set drops an episode listed twice and keeps its first
  // place; if no season is found it is built from undefined, which gives an empty row instead of
  // an error.
  section('series', {
    rows: [
      row('Series', 'PLAYLISTS', series, { playlistImageType: 'TITLE', hideMetadata: true }),
      ...series.map(({ title = '', id }) =>
        row(title, 'VOD_VIDEO', [...new Set(builder.catalogue.seasons.get(Number(id))?.episodes)]),
      ),
    ],
  });
  // Unlike the row on home, this one leaves out live items that carry `programmingInfo`. It does
  // not check for the 'race' tag, so any other live event is shown too.
  section('races', {
    rows: [
      row('Live now', 'LIVE', ({ live }) => live.filter(it => !it.programmingInfo)),
      row('Races in full', 'VOD_VIDEO', races),
    ],
  });
  // Linked from home, to show an empty section.
  section('winter', { rows: [] });
}
