/*
 * Fills the catalogue's maps with generated items and returns each item, so that a seed can pass
 * it on to playlists or sections. Ids come from counters in closure, which makes the order of
 * calls matter: inserting a video shifts the ids of those after it, and with them their images and
 * durations. Series and channels are composed from the video and event functions. Texts arrive in
 * English and are translated here, while image seeds stay English and so do not vary by language.
 */
import type { ContentItem } from '@/api/contentModel';
import { HOUR } from '../../durations';
import type { ImageKind } from '../../images/kinds';
import type { BuilderContext } from './context';

const HALF_HOUR = HOUR / 2;

type Details = Partial<ContentItem> & { tags?: string[] };
type EventDetails = Details & { hours?: number };
/** Title, description, minutes. */
export type Episode = readonly [string, string, number];

/** A show of a channel, optionally linked to on-demand videos. */
export interface Show {
  name: string;
  genre: string;
  minutes: number;
  scene: ImageKind;
  /** Title and description. */
  episodes: readonly (readonly [string, string])[];
  /** The video of each episode, where there is one. */
  vodIds?: number[];
}

/**
 * Looked up by the English genre, before translation; other genres get no rating.
 */
const RATINGS: Record<string, { rating: string }> = {
  Drama: { rating: '12' },
  Film: { rating: '16' },
};

/** Every third video of a sport gets a close-up image, so that rows look varied. */
const DETAILS: Partial<Record<ImageKind, ImageKind>> = {
  stadium: 'ball',
  arena: 'hoop',
  ring: 'gloves',
  golf: 'green',
};

/** The local broadcasters of geo-blocked events. */
type Broadcaster = 'Canal Norte' | 'TeleMarisma' | 'Kanal Sju';

/** Adds videos, events, playlists, series and channels to a catalogue. */
export function createContentBuilder({ catalogue, now, translate, image }: BuilderContext) {
  // Counters are raised before use, so the first video is 1001 and the first playlist 4001.
  const ids = { vod: 1000, event: 2000, playlist: 4000, series: 5000 };

  const covers = (scene: ImageKind, title: string) => {
    const url = image(scene, title);
    return {
      thumbnailUrl: url,
      smallCoverUrl: url,
      coverUrl: url,
      posterUrl: url,
    };
  };

  // Call it with the finished item: the same object is stored under its tags, in the order of the
  // calls.
  function tag(item: ContentItem, tags: string[] = []) {
    for (const name of tags) {
      catalogue.tagged.set(name, [...(catalogue.tagged.get(name) ?? []), item]);
    }
  }

  function vod(
    title: string,
    description: string,
    scene: ImageKind,
    minutes: number,
    { tags, ...details }: Details = {},
  ): ContentItem {
    ids.vod += 1;
    // Scenes without a close-up fall back to the scene itself. The first video to qualify is 1002.
    const shown = (ids.vod % 3 === 0 && DETAILS[scene]) || scene;
    // `details` is spread last, so a caller can override any default here. The remainder of the id
    // varies the durations: 10 minutes for video 1001 give 600 + 14 = 614 seconds.
    const item: ContentItem = {
      id: ids.vod,
      type: 'VOD',
      title: translate(title),
      description: translate(description),
      thumbnailUrl: image(shown, title),
      posterUrl: image(shown, title),
      accessLevel: 'GRANTED',
      maxHeight: 1080,
      duration: Math.round(minutes * 60) + (ids.vod % 47),
      contentDownload: { permission: ids.vod % 3 === 0 ? 'DISALLOWED' : 'ALLOWED' },
      ...details,
    };
    // Reads the id from the item rather than the counter, because `details` may have replaced it.
    catalogue.vods.set(Number(item.id), item);
    tag(item, tags);
    return item;
  }

  /** `startsIn` is in hours from now, negative for an event that has started. */
  function event(
    title: string,
    description: string,
    scene: ImageKind,
    startsIn: number,
    { tags, hours = 2, ...details }: EventDetails = {},
  ): ContentItem {
    ids.event += 1;
    // Rounds to the nearest half hour: at 12:10 UTC, one hour ahead is 13:10 and becomes 13:00. A
    // very small offset can thus land before `now`. The end is counted from the rounded start.
    const startDate = Math.round((now + startsIn * HOUR) / HALF_HOUR) * HALF_HOUR;
    const item: ContentItem = {
      id: ids.event,
      type: 'LIVE',
      title: translate(title),
      description: translate(description),
      thumbnailUrl: image(scene, title),
      accessLevel: 'GRANTED',
      maxHeight: 1080,
      startDate,
      endDate: startDate + hours * HOUR,
      ...details,
    };
    catalogue.events.set(Number(item.id), item);
    tag(item, tags);
    return item;
  }

  function playlist(
    title: string,
    description: string,
    scene: ImageKind,
    vods: ContentItem[],
    { tags = [], ...details }: Details = {},
  ): ContentItem {
    ids.playlist += 1;
    const item: ContentItem = {
      id: ids.playlist,
      type: 'PLAYLIST',
      playlistType: 'BASIC',
      title: translate(title),
      description: translate(description),
      accessLevel: 'GRANTED',
      ...covers(scene, title),
      vodCount: vods.length,
      ...details,
    };
    // These tags are translated for display, unlike those of videos and events, which are keys of
    // `tagged` and stay as given.
    catalogue.playlists.set(ids.playlist, { item, vods, tags: tags.map(translate) });
    return item;
  }

  /** Its card opens the first season. */
  function series(
    title: string,
    description: string,
    scene: ImageKind,
    seasons: (readonly Episode[])[],
    rating = '12',
  ): ContentItem {
    // Steps of ten leave room for season ids: series 5010 has seasons 5011, 5012 and so on, and
    // with up to nine of them stays below 5020, the next series.
    ids.series += 10;
    const id = ids.series;
    // Keyed by the English episode name across the seasons of this series, so two different
    // episodes must not share a name.
    const aired = new Map<string, ContentItem>();
    const episodeOf = ([name, text, minutes]: Episode) => {
      // A rerun reuses the same video.
      const video =
        aired.get(name) ??
        vod(name, text, scene, minutes, { thumbnailUrl: image(scene, `${title}: ${name}`) });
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
    // The card's id is that of season 1, which is how it opens that season. Its vodCount includes
    // reruns, though they add no video.
    const card: ContentItem = {
      id: id + 1,
      type: 'PLAYLIST',
      playlistType: 'SEASON',
      title: translate(title),
      description: translate(description),
      accessLevel: 'GRANTED',
      ...covers(scene, title),
      titleUrl: image('opening', title),
      vodCount: records.reduce((sum, { episodes }) => sum + episodes.length, 0),
    };
    // The neighbourhood is a slug of the English title: "Harbour & Sea" becomes "harbour-sea".
    catalogue.series.set(id, {
      id,
      card,
      title: translate(title),
      description: translate(description),
      coverUrl: image(scene, title),
      seasons: records.map(season => ({ id: season.id, seasonNumber: season.seasonNumber })),
      ssai: { neighbourhood: title.toLowerCase().replace(/\W+/g, '-') },
    });
    return card;
  }

  /** A linear channel, with the live event that streams it. */
  function channel(
    name: string,
    categoryId: number,
    shows: Show[],
    { brandColour, ...details }: Details & { brandColour?: string } = {},
  ) {
    // Derived from the number of channels so far, so it must be read before the push below; the
    // first channel is 101.
    const channelId = catalogue.channels.length + 101;
    const scene = shows[0]?.scene ?? 'news';
    // Started a day ago and lasting 365 days, the stream stays live for about 364 more. Its
    // programmingInfo is what marks an event as a channel for the audience.
    const stream = event(name, shows[0]?.name ?? '', scene, -24, {
      hours: 24 * 365,
      programmingInfo: { channelId },
      ...details,
    });
    // The access level is read from the finished event, so an override in `details` reaches the
    // card as well. Video ids are matched to episodes by position.
    catalogue.channels.push({
      card: {
        type: 'EPG',
        categoryId,
        channelId,
        liveEventId: stream.id,
        name,
        title: name,
        logoUrl: image('channel', name),
        accessLevel: stream.accessLevel,
        ...(brandColour && { brandColour }),
      },
      shows: shows.map(show => ({
        minutes: show.minutes,
        episodes: show.episodes.map(([episode, description], index) => ({
          programme: translate(show.name),
          genre: translate(show.genre),
          episode: translate(episode),
          description: translate(description),
          thumbnailUrl: image(show.scene, `${show.name} ${episode}`),
          vodId: show.vodIds?.[index],
          contentRating: RATINGS[show.genre],
        })),
      })),
    });
    return stream;
  }

  // The fields from `geoblocked` are meant to be spread into `details`, where they replace the
  // default access level.
  return {
    vod,
    event,
    playlist,
    series,
    channel,

    /** The fields of a geo-blocked item, with its local broadcaster if it has one. */
    geoblocked: (name?: Broadcaster): Pick<ContentItem, 'accessLevel' | 'localBroadcasters'> => ({
      accessLevel: 'GEOBLOCKED',
      localBroadcasters: name
        ? [
            {
              name,
              logo: image('logo', name),
              website: `https://${name.toLowerCase().replace(/\W+/g, '')}.example`,
            },
          ]
        : [],
    }),
  };
}
