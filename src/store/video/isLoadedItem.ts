import type { ContentItem } from '@/api/contentModel';

/** A session's `video` is an empty object until its item has loaded. */
export const isLoadedItem = (item?: Partial<ContentItem>): item is ContentItem =>
  item?.id !== undefined && item.type !== undefined;
