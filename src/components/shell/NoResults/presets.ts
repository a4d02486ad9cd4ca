import { Screens } from '@/config/screens';
import { NavigationState, navigate } from '@/navigation';
import { getLabel } from '@/services/translations';

/** This preset keeps the caller's icon and action. */
export const FAILED_NO_RESULTS = {
  title: 'connectionError',
  description: 'sorrySomethingWentWrong',
  actionText: 'retryButton',
} as const;

/** This preset keeps the caller's action. */
export const OFFLINE_NO_RESULTS = {
  title: 'youAreOffline',
  description: 'offlineDescription',
  icon: 'Disconnected',
  actionText: 'retryButton',
} as const;

export const OFFLINE_DOWNLOADS_NO_RESULTS = {
  title: 'youAreOffline',
  description: 'offlineDescriptionWithDownloads',
  icon: 'Disconnected',
  actionText: 'goToDownloads',
  action: () =>
    navigate({
      componentId: NavigationState.componentId ?? '',
      screen: Screens.DOWNLOADS,
      title: getLabel('downloads'),
    }),
} as const;
