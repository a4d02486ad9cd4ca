import type { ContentBucket, EPGChannel } from '@/api/contentModel';
import { getCategoryInfo, isEPGWithinBucket } from './getCategoryInfo';
import { EPG_CATEGORY_SEPARATOR, EPG_CHANNEL_HEIGHT, EPG_CHANNEL_ROW_MARGIN } from './sizes';

export interface ChannelRow {
  key: string;
  channel: EPGChannel;
  /** The title of the channel's category. */
  category?: string;
  /** The row opens a category, whose title goes above it. */
  hasHeading: boolean;
  /** The distance from the bottom of the timebar. */
  top: number;
}

/** A favourite channel is in a bucket twice, so its channel id is not unique there. */
export const getChannelKey = (channel: EPGChannel) =>
  isEPGWithinBucket(channel) ? channel.id : String(channel.channelId);

/** Places the rows once for the sidebar, the offline cards and the programmes, which keeps them aligned. */
export function layOutRows(
  categories: ContentBucket['categories'],
  channels: readonly EPGChannel[],
  withRowSpacing: boolean,
) {
  const margin = withRowSpacing ? EPG_CHANNEL_ROW_MARGIN : 0;
  let height = 0;
  const rows = channels.map((channel, index): ChannelRow => {
    const { isFirst, title } = getCategoryInfo(categories, channels, index);
    const hasHeading = isFirst && categories?.length !== 1;
    // The first heading is in the band of the timebar.
    const top = height + margin + (hasHeading && index > 0 ? EPG_CATEGORY_SEPARATOR : 0);
    height = top + EPG_CHANNEL_HEIGHT + margin;
    return { key: getChannelKey(channel), channel, category: title ?? undefined, hasHeading, top };
  });
  return { rows, height };
}
