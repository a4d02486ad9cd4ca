import { Screens } from '@/config/screens';
import { NavigationState, navigate } from '@/navigation';
import { getLabel } from '@/services/translations';

/** The caller's icon and action stay. */
export const FAILED_NO_RESULTS = {
  title: 'connectionError',
  description: 'sorrySomethingWentWrong',
  actionText: 'retryButton',
} as const;

/** The caller's action stays. */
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
