import type { ContentId } from '@/api/contentModel';
import { getSessionUser } from '@/auth';
import { NavigationState, showActionSheet } from '@/navigation';
import { registerFirst } from '@/routing/accessGate';
import { startWatchers } from '@/store';
import { watchlistSagas } from '@/store/watchlist/watchers';
import { ActionSheetWatchlist } from './ActionSheetWatchlist';

// Several areas open the sheet, so it starts its own watchers.
startWatchers(watchlistSagas);

/** Adds a video to a watchlist or, without a video, creates a watchlist. Both need an account. */
export function showWatchlistSheet(contentId?: ContentId) {
  const show = () =>
    showActionSheet(ActionSheetWatchlist, {
      action: contentId === undefined ? 'create' : 'add',
      canDragTopEdge: true,
      contentId,
    });
  const user = getSessionUser();
  if (user && !user.gue) show();
  else registerFirst(NavigationState.componentId ?? '', show);
}
