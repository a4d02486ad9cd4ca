import type { ContentBucket, EPGChannel } from '@/api/contentModel';
import type { EPGProgrammePress } from '../EPGProgramme';
import type { ChannelHandlers } from '../EPGSidebar';

/** Subscribes to how far the owner has scrolled past the top of the guide. Returns the unsubscribe. */
export type VerticalScroll = (listener: (y: number) => void) => () => void;

export interface EPGProps extends ChannelHandlers {
  /** The owning screen. */
  componentId: string;
  channels: readonly EPGChannel[];
  /** A first request is running. */
  isFetching?: boolean;
  /** The last request has failed. */
  hasFailed?: boolean;
  /** Requests the programmes of a time range; without `append`, they replace the stored ones. */
  fetch: (from: number, to: number, append: boolean) => void;
  onProgrammePress: (programme: EPGProgrammePress) => void;
  /** Lets a long guide skip the cells of rows far off screen. */
  verticalScroll?: VerticalScroll;

  /** This group is for the guides of section pages. */
  isBucketEPG?: boolean;
  bucketTitle?: string;
  bucketType?: ContentBucket['type'];
  categories?: ContentBucket['categories'];
  fetchCount?: number;
  activeChannelId?: number;
  /** Milliseconds. */
  maxProgrammeWindow?: number;
  moreDataAvailable?: boolean;
  isFetchingNext?: boolean;
  fetchNext?: () => void;
}
