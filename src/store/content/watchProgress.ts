import { type ContentItem, getContentKey } from '@/api/contentModel';
import type { ContentActions } from './actions';

export type WatchProgressAction = ReturnType<typeof ContentActions.updateWatchProgress>;

/** Updates the watched video and leaves other items as they are. Each slice that has items uses it. */
export function withWatchProgress(
  item: ContentItem,
  { fraction, ...video }: WatchProgressAction['payload'],
): ContentItem {
  if (!item.duration || getContentKey(item) !== getContentKey(video)) return item;
  return { ...item, watchProgress: Math.round(item.duration * fraction) };
}
