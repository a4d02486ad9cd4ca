/*
 * Gives a host screen a single way back. It hides the native back button, sets a left button of
 * its own and listens for that button's id, while the hardware button is bound to the same
 * callback. The flow's position only changes how the button looks or whether it is there; what
 * going back means is up to `onBack`.
 */
import { useLayoutEffect } from 'react';
import { images } from '@/assets/images';
import { areGuestsAllowed } from '@/auth';
import { getProvidersInfo } from '@/auth/flow';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useBackHandler } from '@/components/hooks/useBackHandler';
import { useScreenEvents } from '@/components/hooks/useScreenEvents';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { TestIDs } from '@/config/testIDs';
import { BOTTOM_TABS_HIDDEN } from '@/navigation';
import { navigation } from '@/platform/navigation';
import type { BarButton } from '@/platform/navigation/types';
import { getLabel } from '@/services/translations';

/**
 * Both variants share the id 'back', so the listener need not know which one is shown. Without a
 * step to go back to, the close button appears only if guests are allowed or there are several
 * providers; otherwise the list is empty.
 */
function getLeftButtons(canGoBack: boolean, isRTL: boolean): BarButton[] {
  const button = { id: 'back', color: StyleMetrics.WHITE_COLOR, testID: TestIDs.BACK_BUTTON };
  if (canGoBack) {
    const icon = isRTL ? images.chevronRight : images.chevronLeft;
    return [{ ...button, icon, accessibilityLabel: getLabel('back') }];
  }
  const canClose = areGuestsAllowed() || getProvidersInfo().multipleProviders;
  return canClose ? [{ ...button, icon: images.close, accessibilityLabel: getLabel('close') }] : [];
}

/** Sends the host screen's top bar button and the hardware back button to `onBack`. */
export function useFlowBackButton(componentId: string, canGoBack: boolean, onBack: () => void) {
  const { isRTL } = useLayout();
  useBackHandler(componentId, onBack);

  // Runs during the commit, before passive effects. `onBack` is no dependency, because the options
  // carry just the button's id.
  useLayoutEffect(() => {
    navigation.mergeOptions(componentId, {
      bottomTabs: BOTTOM_TABS_HIDDEN,
      topBar: { backButton: { visible: false }, leftButtons: getLeftButtons(canGoBack, isRTL) },
    });
  }, [componentId, canGoBack, isRTL]);

  useScreenEvents(componentId, {
    buttonPressed: ({ buttonId }) => buttonId === 'back' && onBack(),
  });
}
