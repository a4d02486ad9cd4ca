import type { ContentId } from '@/api/contentModel';
import { showActionSheet } from '@/navigation';
import { startWatchers } from '@/store';
import { watchlistSagas } from '@/store/watchlist/watchers';
import { ActionSheetWatchlist } from './ActionSheetWatchlist';

// Several areas open the sheet, so it starts its own watchers.
startWatchers(watchlistSagas);

/** Adds a video to a watchlist or, without a video, creates a watchlist. */
export const showWatchlistSheet = (contentId?: ContentId) =>
  showActionSheet(ActionSheetWatchlist, {
    action: contentId === undefined ? 'create' : 'add',
    canDragTopEdge: true,
    contentId,
  });
