/*
 * Offers a set of functions that fill one catalogue, sharing a translator, a maker of picture
 * addresses and a group of counters. Content comes first: videos, events, playlists, series and
 * channels are stored as they are made and returned for further use. Rows and heroes are then
 * built from them, and `section` stores these under a name. The finished result is read from the
 * `catalogue` of the same object. As ids are counted up, they depend on the order of the calls.
 */
import type {
  AccessTypes,
  CallToAction,
  ContentItem,
  OriginalBucketType,
  RowTypeData,
  SentItem,
} from '../../src/api/contentModel';
import type { IconName } from '../pictures/icons';
import type { PictureKind } from '../pictures/kinds';
import type { Viewer } from './audience';
import type { Show } from './editors/shows';
import type { Catalogue, Hero, Row, Section } from './model';
import { wordsIn } from './words';

/**
 * In milliseconds, like `now` and the dates of events.
 */
const HOUR = 3_600_000;
const HALF_HOUR = HOUR / 2;

interface Circumstances {
  /** Two letters. */
  language: string;
  /**
   * Picture paths are put right after it with a slash of their own, so it should not end in one.
   */
  origin: string;
  /**
   * In milliseconds; the start of each event is counted from it.
   */
  now: number;
}

/**
 * What is given here replaces the defaults of an item. `tags` is taken out first and does not
 * become part of the item.
 */
type Details = Partial<ContentItem> & { tags?: string[] };
type EventDetails = Details & { hours?: number };
/** Title, description, minutes. */
export type Episode = readonly [string, string, number];
/**
 * `icon`, `categories` and `backgroundVideoState` end up on the row itself, the rest in its
 * `rowTypeData`.
 */
type RowLook = RowTypeData & Pick<Row, 'categories' | 'backgroundVideoState'> & { icon?: IconName };
/**
 * `scene` and `title` make the background, unless the slide brings a `background` of its own.
 */
type Slide = Partial<Hero> & { title: string; description: string; scene: PictureKind };

/** The category of the channels that a user likes. */
const FAVOURITES = 0;
/**
 * Read by position: the first icon is for category 1. Categories after the fifth get `tv`.
 */
const CATEGORY_ICONS: readonly IconName[] = ['tv', 'news', 'ball', 'smile', 'music'];

/** So that rows of one sport do not look all the same, every third video shows a detail of it. */
const DETAILS: Partial<Record<PictureKind, PictureKind>> = {
  stadium: 'ball',
  arena: 'hoop',
  ring: 'gloves',
  golf: 'green',
};

/** Where something is shown that is not to be seen here. */
const BROADCASTERS = ['Canal Norte', 'TeleMarisma', 'Kanal Sju'] as const;

/**
 * Puts a realm's catalogue together. Texts are given in English and come out in the reader's language
 * as far as they are translated.
 */
export function createEditor({ language, origin, now }: Circumstances) {
  const say = wordsIn(language);
  // Encoding keeps a seed with a slash or a question mark within one part of the path. Videos,
  // events and playlists use their English title as the seed, so their pictures stay the same in
  // each language.
  const picture = (kind: PictureKind, seed: string) =>
    `${origin}/pictures/original/${kind}/${encodeURIComponent(seed)}`;

  const catalogue: Catalogue = {
    vods: new Map(),
    events: new Map(),
    playlists: new Map(),
    seasons: new Map(),
    series: new Map(),
    channels: [],
    tagged: new Map(),
    sections: new Map(),
  };
  // Last numbers given out, raised before use: the first video is 1001, the first hero 1. Up to
  // 1000 videos fit before their ids reach those of the events.
  const ids = { vod: 1000, event: 2000, playlist: 4000, series: 5000, hero: 0 };

  function tag(item: ContentItem, tags: string[] = []) {
    for (const name of tags) {
      // Replaces the list by a longer copy, so whoever holds the earlier list does not see it
      // change. The same tag given twice adds the item twice.
      catalogue.tagged.set(name, [...(catalogue.tagged.get(name) ?? []), item]);
    }
  }

  function vod(
    title: string,
    description: string,
    scene: PictureKind,
    minutes: number,
    { tags, ...details }: Details = {},
  ): ContentItem {
    ids.vod += 1;
    // `&&` yields a detail only for each third id and a scene that has one; otherwise `||` returns
    // the scene. Video 1005 on a `golf` course shows the `green`, 1006 the `golf` scene.
    const shown = (ids.vod % 3 === 0 && DETAILS[scene]) || scene;
    // Video 1005 with 42 minutes lasts 42 × 60 + 1005 % 47 = 2538 seconds; the small extra makes
    // lengths look less even. As 1005 is divisible by 3, it cannot be downloaded unless `details`
    // say otherwise.
    const item: ContentItem = {
      id: ids.vod,
      type: 'VOD',
      title: say(title),
      description: say(description),
      thumbnailUrl: picture(shown, title),
      posterUrl: picture(shown, title),
      accessLevel: 'GRANTED',
      maxHeight: 1080,
      duration: Math.round(minutes * 60) + (ids.vod % 47),
      contentDownload: { permission: ids.vod % 3 === 0 ? 'DISALLOWED' : 'ALLOWED' },
      ...details,
    };
    catalogue.vods.set(ids.vod, item);
    tag(item, tags);
    return item;
  }

  /** `startsIn` counts hours from now; what has begun already has a number below 0. */
  function event(
    title: string,
    description: string,
    scene: PictureKind,
    startsIn: number,
    { tags, hours = 2, ...details }: EventDetails = {},
  ): ContentItem {
    ids.event += 1;
    // Moves the start to the nearest half hour. At 18:20, a `startsIn` of 0.5 gives 18:50 and so
    // 19:00, while -1 gives 17:20 and so 17:30.
    const startDate = Math.round((now + startsIn * HOUR) / HALF_HOUR) * HALF_HOUR;
    // `endDate` is worked out from the rounded start before `details` are applied, so a caller
    // that passes its own `startDate` has to pass an `endDate` too.
    const item: ContentItem = {
      id: ids.event,
      type: 'LIVE',
      title: say(title),
      description: say(description),
      thumbnailUrl: picture(scene, title),
      accessLevel: 'GRANTED',
      maxHeight: 1080,
      startDate,
      endDate: startDate + hours * HOUR,
      ...details,
    };
    catalogue.events.set(ids.event, item);
    tag(item, tags);
    return item;
  }

  function playlist(
    title: string,
    description: string,
    scene: PictureKind,
    vods: ContentItem[],
    { tags = [], ...details }: Details = {},
  ): ContentItem {
    ids.playlist += 1;
    const item: ContentItem = {
      id: ids.playlist,
      type: 'PLAYLIST',
      playlistType: 'BASIC',
      title: say(title),
      description: say(description),
      accessLevel: 'GRANTED',
      thumbnailUrl: picture(scene, title),
      smallCoverUrl: picture(scene, title),
      coverUrl: picture(scene, title),
      posterUrl: picture(scene, title),
      vodCount: vods.length,
      ...details,
    };
    // Keeps the array that was passed in. Videos added to it later would be in the playlist, but
    // `vodCount` would still have the number from this moment.
    catalogue.playlists.set(ids.playlist, { item, vods, tags: tags.map(say) });
    return item;
  }

  /** Its card opens the first season. */
  function series(
    title: string,
    description: string,
    scene: PictureKind,
    seasons: (readonly Episode[])[],
    rating = '12',
  ): ContentItem {
    // Steps of ten leave nine numbers for seasons: series 5010 can have 5011 to 5019 before the
    // next one starts at 5020.
    ids.series += 10;
    const id = ids.series;
    // Each episode becomes a video of its own, even if its name occurs in another season. Season
    // and episode index are part of the picture's seed, so such namesakes get different
    // thumbnails.
    const records = seasons.map((episodes, index) => ({
      id: id + index + 1,
      seasonNumber: index + 1,
      episodes: episodes.map(([name, text, minutes], number) =>
        vod(name, text, scene, minutes, {
          thumbnailUrl: picture(scene, `${title} ${index} ${number} ${name}`),
        }),
      ),
      series: { seriesId: id },
      contentRating: { rating },
    }));
    for (const season of records) catalogue.seasons.set(season.id, season);
    // The id is that of the first season, so a series needs at least one; without it, the card
    // would lead to a season that is not in the catalogue.
    const card: ContentItem = {
      id: id + 1,
      type: 'PLAYLIST',
      playlistType: 'SEASON',
      title: say(title),
      description: say(description),
      accessLevel: 'GRANTED',
      thumbnailUrl: picture(scene, title),
      smallCoverUrl: picture(scene, title),
      coverUrl: picture(scene, title),
      posterUrl: picture(scene, title),
      titleUrl: picture('title', title),
      vodCount: records.reduce((sum, { episodes }) => sum + episodes.length, 0),
    };
    // Kept under the series' own id, which the card does not carry. In `neighbourhood`, each run
    // of other characters becomes one hyphen: `Night & Day` turns into `night-day`.
    catalogue.series.set(id, {
      id,
      card,
      title: say(title),
      description: say(description),
      coverUrl: picture(scene, title),
      seasons: records.map(season => ({ id: season.id, seasonNumber: season.seasonNumber })),
      ssai: { neighbourhood: title.toLowerCase().replace(/\W+/g, '-') },
    });
    return card;
  }

  /** A channel around the clock, with the event that streams it. */
  function channel(
    name: string,
    categoryId: number,
    shows: Show[],
    { brandColour, ...details }: Details & { brandColour?: string } = {},
  ) {
    // Follows from the length of the list, so channels have to be added one by one and not
    // removed: the first is 101, the second 102.
    const channelId = catalogue.channels.length + 101;
    const scene = shows[0]?.scene ?? 'news';
    // Started a day ago and ends 364 days from now, so the stream counts as live at once. It is an
    // ordinary event, stored with the others and numbered by the same counter.
    const stream = event(name, shows[0]?.name ?? '', scene, -24, {
      hours: 24 * 365,
      programmingInfo: { channelId },
      ...details,
    });
    // The card names its stream by `liveEventId`, and the stream names the channel in
    // `programmingInfo`, so each can be found from the other. The access level is read from the
    // finished event, where `details` may have changed it.
    catalogue.channels.push({
      card: {
        type: 'EPG',
        categoryId,
        channelId,
        liveEventId: stream.id,
        name,
        title: name,
        logoUrl: picture('logo', name),
        accessLevel: stream.accessLevel,
        ...(brandColour && { brandColour }),
      },
      shows: shows.map(show => ({
        minutes: show.minutes,
        episodes: show.episodes.map(([episode, description], index) => ({
          programme: say(show.name),
          genre: say(show.genre),
          episode: say(episode),
          description: say(description),
          thumbnailUrl: picture(show.scene, `${show.name} ${episode}`),
          vodId: show.vodIds?.[index],
        })),
      })),
    });
    return stream;
  }

  const backdrop = (kind: PictureKind, seed: string) => ({
    imageUrl: picture(kind, seed),
    gradientTop: true,
    gradientBottom: true,
    gradientLeft: false,
    gradientRight: false,
  });

  /** The button of a hero or a banner. */
  const watch = (
    { type, id, title, accessLevel }: ContentItem,
    text = 'Watch now',
  ): CallToAction => {
    // Copies just these four fields, so the link keeps the access level that the item has now,
    // even if the item is changed later.
    const event = { type, id, title, accessLevel };
    return { ctaText: say(text), link: { type: 'ContentLink', event } };
  };

  function row(
    name: string,
    type: OriginalBucketType,
    content: SentItem[] | ((viewer: Viewer) => SentItem[]),
    { icon = 'play', categories, backgroundVideoState, ...look }: RowLook = {},
  ): Row {
    // A fixed array is wrapped in a function, so that `list` can be called in the same way for
    // each row. The translated title and description must come after `...look`, or the English
    // ones would replace them.
    return {
      exid: '',
      name: say(name),
      iconUrl: picture('icon', icon),
      type,
      rowTypeData: {
        rowType: 'BASIC',
        rowCount: 1,
        playlistImageType: 'NONE',
        displayPosters: false,
        hideMetadata: false,
        videoDurationDisplayMode: 'SHOW',
        ...look,
        ...(look.title && { title: say(look.title) }),
        ...(look.description && { description: say(look.description) }),
      },
      list: typeof content === 'function' ? content : () => content,
      ...(categories && { categories }),
      ...(backgroundVideoState && { backgroundVideoState }),
    };
  }

  /** A playlist as a row with a banner of its own. */
  const feature = (list: ContentItem, scene: PictureKind, look: RowLook = {}) =>
    row(list.title ?? '', 'VOD_PLAYLIST', catalogue.playlists.get(Number(list.id))?.vods ?? [], {
      icon: 'star',
      rowType: 'FEATURED',
      description: list.description,
      primaryCta: watch(list, 'See them all'),
      background: backdrop(scene, list.title ?? ''),
      ...look,
    });

  /** A guide to all channels, or what they show now and next. Those that the user likes come first. */
  function guide(
    name: string,
    type: 'EPG' | 'EPG_NOW_NEXT',
    categories: readonly string[],
    look: RowLook = {},
  ) {
    // Favourites are copies with another category, so the channels themselves keep theirs and are
    // found again by the filter below. The result follows the order of the categories, not that of
    // the channels.
    const list = ({ channels }: Viewer) => {
      const all = channels();
      const liked = all.filter(({ favourite }) => favourite);
      return [
        ...liked.map(channel => ({ ...channel, categoryId: FAVOURITES })),
        ...categories.flatMap((_, index) =>
          all.filter(({ categoryId }) => categoryId === index + 1),
        ),
      ];
    };
    // Numbers the titles from 1, as the filter above expects; 0 is left for the favourites. `look`
    // comes last and can replace the icon or the categories.
    return row(name, type, list, {
      icon: 'tv',
      categories: [
        { categoryId: FAVOURITES, title: null, iconUrl: picture('icon', 'heart') },
        ...categories.map((title, index) => ({
          categoryId: index + 1,
          title: say(title),
          iconUrl: picture('icon', CATEGORY_ICONS[index] ?? 'tv'),
        })),
      ],
      ...look,
    });
  }

  function hero({ title, description, scene, tagline, ...slide }: Slide): Hero {
    ids.hero += 1;
    // Only the title, the description and the tagline are translated; what else the slide brings
    // is copied as it is and wins over the defaults. `Live,Sport` is translated as two words and
    // joined again.
    return {
      heroId: ids.hero,
      enabled: true,
      background: backdrop(scene, title),
      title: say(title),
      description: say(description),
      ...(tagline && { tagline: tagline.split(',').map(say).join(',') }),
      alignmentHorizontal: 'LEFT',
      alignmentVertical: 'BOTTOM',
      textAlignment: 'LEFT',
      ...slide,
    };
  }

  return {
    catalogue,
    language,
    now,
    say,
    picture,
    vod,
    event,
    playlist,
    series,
    channel,
    row,
    guide,
    hero,
    feature,
    backdrop,
    watch,

    section(name: string, { heroes = [], rows, hasShortcuts = false }: Partial<Section>) {
      // The third row of `Live Sport` becomes `live-sport-3`. The number is the position in the
      // section, so a row put in before others changes their ids.
      const numbered = (rows ?? []).map((it, index) => ({
        ...it,
        exid: `${name.toLowerCase().replace(/\W+/g, '-')}-${index + 1}`,
      }));
      // A second call with the same name replaces the whole section instead of adding to it.
      catalogue.sections.set(name, { heroes, rows: numbered, hasShortcuts });
    },

    /** One row for each day with events; the app gives them their dates as titles. */
    schedule: () =>
      Array.from({ length: 12 }, (_, index) =>
        row('Later', 'UPCOMING', ({ days }) => days()[index] ?? [], { icon: 'calendar' }),
      ),

    /** A square card that opens another section. */
    sectionLink: (sectionName: string, title: string, scene: PictureKind): ContentItem => ({
      id: `link-${sectionName}`,
      type: 'SECTION_LINK',
      sectionName,
      title: say(title),
      thumbnailUrl: picture(scene, title),
    }),

    // Takes the name as it is, without a check that such a section exists, so sections can link to
    // each other in whatever order they are made.
    open: (section: string, text: string): CallToAction => ({
      ctaText: say(text),
      link: { type: 'SectionNameLink', name: section },
    }),

    /** Only to be seen elsewhere, on a local channel where one shows it. */
    elsewhere: (broadcaster?: (typeof BROADCASTERS)[number]) => ({
      accessLevel: 'GEOBLOCKED' satisfies AccessTypes as AccessTypes,
      localBroadcasters: broadcaster
        ? [
            {
              name: broadcaster,
              logo: picture('logo', broadcaster),
              website: `https://${broadcaster.toLowerCase().replace(/\W+/g, '')}.example`,
            },
          ]
        : [],
    }),
  };
}

/**
 * Derived from what `createEditor` returns, so a function added there is part of the type at once.
 */
export type Editor = ReturnType<typeof createEditor>;
