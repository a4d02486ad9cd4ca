import { useEffect } from 'react';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { STATUS_BAR_HIDDEN } from '@/navigation';
import { appState } from '@/platform/appState';
import { navigation } from '@/platform/navigation';
import { DeviceInfo } from '@/services/dependencyManager';
import { isIos } from '@/services/utilities';
import { useAppStore } from '@/store/hooks';
import { MiscActions, MiscOptionKey } from '@/store/misc/slice';

/** Leaving the app while the player is shown counts as entering picture-in-picture. */
export function useAndroidPip(componentId: string, isPlayerShown: boolean) {
  const store = useAppStore();
  const setAndroidPipActive = useStableCallback((isActive: boolean) => {
    // Leaving must not depend on the player, which may have gone while the app was away.
    const canChange = isActive ? isPlayerShown : store.getState().misc.isAndroidPipActive;
    if (!DeviceInfo.isAndroidPipSupported || !canChange) return;
    if (isActive) {
      // The orientation manager shows the bars again.
      navigation.mergeOptions(componentId, {
        statusBar: STATUS_BAR_HIDDEN,
        navigationBar: { visible: false },
      });
    }
    store.dispatch(
      MiscActions.update({ key: MiscOptionKey.IS_ANDROID_PIP_ACTIVE, value: isActive }),
    );
  });

  useEffect(() => {
    if (isIos()) return;
    const unsubscribe = appState.onChange(state => setAndroidPipActive(state !== 'active'));
    return () => {
      unsubscribe();
      setAndroidPipActive(false);
    };
  }, [setAndroidPipActive]);
}
