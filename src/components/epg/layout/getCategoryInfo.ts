import type { ContentBucket, ContentId, EPGChannel, EPGChannelItem } from '@/api/contentModel';
import { generateId } from '@/services/utilities';

interface CategoryInfo {
  categoryId: ContentId;
  /** The channel is the first of its category. */
  isFirst: boolean;
  /** The favourites category has no title. */
  title?: string | null;
}

/** Only the channels of a section's guide have categories; those of the guide screen do not. */
export const isEPGWithinBucket = (channel?: EPGChannel): channel is EPGChannelItem =>
  channel !== undefined && 'type' in channel;

export function getCategoryInfo(
  categories: ContentBucket['categories'],
  channels: readonly EPGChannel[],
  index: number,
): CategoryInfo {
  const channel = channels[index];
  if (!categories || !isEPGWithinBucket(channel)) {
    return { categoryId: generateId(6), isFirst: false, title: '' };
  }
  const { categoryId } = channel;
  const before = channels[index - 1];
  return {
    categoryId,
    isFirst: !isEPGWithinBucket(before) || before.categoryId !== categoryId,
    title: categories.find(category => category.categoryId === categoryId)?.title,
  };
}
