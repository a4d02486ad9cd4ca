import { Screens } from '@/config/screens';
import { DependencyManager, StorageKeys } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import { getStore } from '@/store';
import { getActiveSession } from '@/store/session/slice';
import { trackUser } from '@/store/session/trackUser';
import { NavigationState } from './NavigationState';
import { showOverlay } from './overlays';

let stopWaitingForPartitions: (() => void) | undefined;

/** Shows the partition picker once to signed-in users who have no partition yet. */
export async function showPartitionsPopUp() {
  const { enablePartitions } = SupportedFeatures.config;
  const storage = DependencyManager.getInstance()?.storageService;
  if (!enablePartitions || (await storage?.get(StorageKeys.SEEN_PARTITION_SELECT)) === 'true') {
    return;
  }
  const store = getStore();
  const isSameUser = trackUser();
  const showWhenLoaded = () => {
    const state = store.getState();
    const { data, fetchingError } = state.partitions;
    // The partitions can arrive after the main layout has come up.
    if (data.length === 0 && !fetchingError && isSameUser()) return;
    stopWaitingForPartitions?.();
    const { gue: isGuest, rpd = {} } = getActiveSession(state).user ?? {};
    const mustChoose = !isGuest && Object.keys(rpd).length === 0 && isSameUser();
    // The picker must not cover what the user has opened, so it then waits for the next main layout.
    if (data.length > 0 && mustChoose && NavigationState.isIdle) {
      showOverlay({ screen: Screens.PARTITIONS });
    }
  };
  stopWaitingForPartitions?.();
  stopWaitingForPartitions = store.subscribe(showWhenLoaded);
  showWhenLoaded();
}
