/*
 * Creates content items and enters them in the catalogue that it is given. Videos, events and
 * playlists each take the next number of their counter, start from defaults that the caller's
 * details can replace, and are both stored and returned, so that a video can be handed on to a
 * playlist. A series makes its episodes through `vod` and a channel its stream through `event`,
 * which use up numbers of those counters too. Ids thus depend on the order of calls: a new call in
 * the middle shifts those after it.
 */
import type { ContentItem } from '@/api/contentModel';
import type { PictureKind } from '../../pictures/kinds';
import type { Tools } from './tools';

const HOUR = 3_600_000;
const HALF_HOUR = HOUR / 2;

type Details = Partial<ContentItem> & { tags?: string[] };
type EventDetails = Details & { hours?: number };
/** Title, description, minutes. */
export type Episode = readonly [string, string, number];

/** What channels show, and on which videos it can be had. */
export interface Show {
  name: string;
  genre: string;
  minutes: number;
  scene: PictureKind;
  /** Title and description. */
  episodes: readonly (readonly [string, string])[];
  /** The video of each episode, where there is one. */
  vodIds?: number[];
}

/** So that rows of one sport do not look all the same, every third video shows a detail of it. */
const DETAILS: Partial<Record<PictureKind, PictureKind>> = {
  stadium: 'ball',
  arena: 'hoop',
  ring: 'gloves',
  golf: 'green',
};

/** Where something is shown that is not to be seen here. */
type Broadcaster = 'Canal Norte' | 'TeleMarisma' | 'Kanal Sju';

/** Takes things to watch into a catalogue. */
export function stockKeeper({ catalogue, now, say, picture }: Tools) {
  // The first video is 1001, the first event 2001 and the first playlist 4001, so the kinds stay
  // apart for up to 1000 videos. Series go up in tens from 5010 to leave numbers for their
  // seasons.
  const ids = { vod: 1000, event: 2000, playlist: 4000, series: 5000 };

  const covers = (scene: PictureKind, title: string) => {
    const address = picture(scene, title);
    return {
      thumbnailUrl: address,
      smallCoverUrl: address,
      coverUrl: address,
      posterUrl: address,
    };
  };

  function tag(item: ContentItem, tags: string[] = []) {
    for (const name of tags) {
      // Makes a new array instead of adding to the old one, so a list that was read earlier does
      // not grow. Items keep the order in which they were tagged.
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
    // Video 1002 is divisible by 3, so in a `stadium` it shows the `ball`, while 1003 keeps the
    // `stadium`. A scene without a detail falls back to itself.
    const shown = (ids.vod % 3 === 0 && DETAILS[scene]) || scene;
    // The duration is in seconds, with 0 to 46 added by id so that videos of equal length differ:
    // 10 minutes for video 1001 give 600 + 14 = 614. `details` come last and win over these
    // values.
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
    // Rounds to the nearest half hour, so that times look planned: at 10:10, a `startsIn` of 1
    // gives 11:10, which becomes 11:00.
    const startDate = Math.round((now + startsIn * HOUR) / HALF_HOUR) * HALF_HOUR;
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
      ...covers(scene, title),
      vodCount: vods.length,
      ...details,
    };
    // Tags of a playlist are kept with it in translation, whereas those of videos and events go to
    // `catalogue.tagged` as they were given.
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
    // Series 5010 has the seasons 5011, 5012 and so on. Nine fit; a tenth would get 5020, the
    // number of the next series.
    ids.series += 10;
    const id = ids.series;
    // Episodes by name, for this series alone. A name that comes again, even in a later season,
    // yields the first item with its first description and length, and uses up no new id.
    const aired = new Map<string, ContentItem>();
    const episodeOf = ([name, text, minutes]: Episode) => {
      // What is shown again is the same video.
      const video =
        aired.get(name) ??
        vod(name, text, scene, minutes, { thumbnailUrl: picture(scene, `${title}: ${name}`) });
      aired.set(name, video);
      return video;
    };
    const records = seasons.map((episodes, index) => ({
      id: id + index + 1,
      seasonNumber: index + 1,
      episodes: episodes.map(episodeOf),
      series: { seriesId: id },
      contentRating: { rating },
    }));
    for (const season of records) catalogue.seasons.set(season.id, season);
    // `vodCount` adds up the episodes of all seasons, so one that is shown in two seasons counts
    // twice.
    const card: ContentItem = {
      id: id + 1,
      type: 'PLAYLIST',
      playlistType: 'SEASON',
      title: say(title),
      description: say(description),
      accessLevel: 'GRANTED',
      ...covers(scene, title),
      titleUrl: picture('opening', title),
      vodCount: records.reduce((sum, { episodes }) => sum + episodes.length, 0),
    };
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
    // Taken from the number of channels so far, so it must be read before the channel is added:
    // 101, then 102.
    const channelId = catalogue.channels.length + 101;
    const scene = shows[0]?.scene ?? 'news';
    // Begins a day ago and lasts 365 days, which keeps the channel live from the start and for 364
    // days more. `details` apply to this event; the card takes over its access level.
    const stream = event(name, shows[0]?.name ?? '', scene, -24, {
      hours: 24 * 365,
      programmingInfo: { channelId },
      ...details,
    });
    // `vodIds` runs parallel to `episodes`: the video at index 2 belongs to the third episode, and
    // an episode without one gets `undefined`.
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

  // What `elsewhere` returns fits into the details of a video or an event, where it replaces the
  // `GRANTED` default.
  return {
    vod,
    event,
    playlist,
    series,
    channel,

    /** Only to be seen elsewhere, on a local channel where one shows it. */
    elsewhere: (name?: Broadcaster): Pick<ContentItem, 'accessLevel' | 'localBroadcasters'> => ({
      accessLevel: 'GEOBLOCKED',
      localBroadcasters: name
        ? [
            {
              name,
              logo: picture('logo', name),
              website: `https://${name.toLowerCase().replace(/\W+/g, '')}.example`,
            },
          ]
        : [],
    }),
  };
}
