import type {
  CallToAction,
  ContentBucket,
  ContentItem,
  OriginalBucketType,
  RawChannel,
  RawItem,
  RowTypeData,
} from '@/api/contentModel';
import type { SeriesData } from '@/api/season';
import type { Channel } from './schedule';

export type Alignment = 'LEFT' | 'CENTER' | 'RIGHT';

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
  primaryButton?: CallToAction;
  secondaryButton?: CallToAction;
}

/** The category of the channels that a user likes. */
export const FAVOURITE_CHANNELS = 0;

/** What there is for one user at one moment: rows choose from it. */
export interface Offer {
  live: ContentItem[];
  upcoming: ContentItem[];
  /** The coming events of each day that has some. */
  days: () => ContentItem[][];
  /** All channels with their programmes. */
  channels: () => RawChannel[];
  favourites: ContentItem[];
  history: ContentItem[];
}

/** A row of a section. What it holds can depend on the time and on who looks. */
export interface Row extends Pick<ContentBucket, 'categories' | 'backgroundVideoState'> {
  exid: string;
  name: string;
  iconUrl: string;
  type: OriginalBucketType;
  rowTypeData: RowTypeData;
  list: (offer: Offer) => RawItem[];
}

export interface Section {
  heroes: Hero[];
  rows: Row[];
  /** Whether a bar above the rows leads to each of them. */
  hasShortcuts: boolean;
}

export interface Playlist {
  item: ContentItem;
  vods: ContentItem[];
  tags: string[];
}

export interface Season {
  id: number;
  seasonNumber: number;
  episodes: ContentItem[];
  series: { seriesId: number };
  contentRating: { rating: string };
}

export interface Series extends Omit<SeriesData, 'paging'> {
  /** What rows show of it. */
  card: ContentItem;
}

/** All that one realm offers, in one language. */
export interface Catalogue {
  vods: Map<number, ContentItem>;
  events: Map<number, ContentItem>;
  playlists: Map<number, Playlist>;
  seasons: Map<number, Season>;
  series: Map<number, Series>;
  channels: Channel[];
  /** The videos and events that carry a tag. */
  tagged: Map<string, ContentItem[]>;
  sections: Map<string, Section>;
}
