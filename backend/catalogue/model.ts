import type {
  ContentBucket,
  ContentItem,
  CtaData,
  OriginalBucketType,
  RawChannel,
  RawItem,
  RowTypeData,
} from '@/api/contentModel';
import type { SeriesData } from '@/api/season';
import type { Channel } from './schedule';

type Alignment = 'LEFT' | 'CENTER' | 'RIGHT';

/** A slide above a section's rows. */
export interface Hero {
  heroId: number;
  enabled: boolean;
  background: Required<NonNullable<RowTypeData['background']>>;
  title: string;
  titleImage?: string;
  channelLogo?: string;
  description: string;
  tagline?: string;
  alignmentHorizontal?: Alignment;
  alignmentVertical?: 'TOP' | 'MIDDLE' | 'BOTTOM';
  textAlignment?: Alignment;
  heroComponentsDisplay?: Partial<
    Record<'showTitle' | 'showDescription' | 'showPrimaryCta', 'ENABLED' | 'DISABLED'>
  >;
  primaryButton?: CtaData;
  secondaryButton?: CtaData;
}

/** The category id of the user's favourite channels. */
export const FAVOURITE_CHANNELS = 0;

/** The user- and time-dependent content that rows select from. */
export interface ViewerContent {
  live: ContentItem[];
  upcoming: ContentItem[];
  /** Upcoming events, grouped by day. */
  days: () => ContentItem[][];
  /** All channels with their programmes. */
  channels: () => RawChannel[];
  favourites: ContentItem[];
  history: ContentItem[];
}

/** A row of a section. Its items can depend on the time and the user. */
export interface Row extends Pick<ContentBucket, 'categories' | 'backgroundVideoState'> {
  exid: string;
  name: string;
  iconUrl: string;
  type: OriginalBucketType;
  rowTypeData: RowTypeData;
  list: (content: ViewerContent) => RawItem[];
}

export interface Section {
  heroes: Hero[];
  rows: Row[];
  /** Whether the section has a bar of bucket shortcuts. */
  hasShortcuts: boolean;
  /** The names of the rows in that bar, in its order. By default it has all rows in their own order. */
  shortcuts?: readonly string[];
}

interface Playlist {
  item: ContentItem;
  vods: ContentItem[];
  tags: string[];
}

interface Season {
  id: number;
  seasonNumber: number;
  episodes: ContentItem[];
  series: { seriesId: number };
  contentRating: { rating: string };
}

interface Series extends Omit<SeriesData, 'paging'> {
  /** The item that represents the series in a row. */
  card: ContentItem;
}

/** One realm's content in one language. */
export interface Catalogue {
  vods: Map<number, ContentItem>;
  events: Map<number, ContentItem>;
  playlists: Map<number, Playlist>;
  seasons: Map<number, Season>;
  series: Map<number, Series>;
  channels: Channel[];
  /** The videos and events that carry a tag. */
  tagged: Map<string, ContentItem[]>;
  /** The videos of events that no longer exist, by event id. */
  linkedVideos: Map<number, ContentItem[]>;
  sections: Map<string, Section>;
}
