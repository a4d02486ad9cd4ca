import { coreNavigate } from '@/navigation/navigate';
import { STATUS_BAR_BEHIND } from '@/navigation/presets';
import type { ScreenTarget } from '@/navigation/screenProps';

/** Opens the pop-up of either sign-in generation over the current screen. */
export const openConsentPopUp = (target: ScreenTarget) =>
  coreNavigate({
    ...target,
    componentId: '',
    type: 'modal',
    options: {
      modal: { presentation: 'overCurrentContext', transition: 'crossDissolve' },
      // The backdrop dims the status bar too.
      statusBar: STATUS_BAR_BEHIND,
      layout: { backgroundColor: 'rgba(0,0,0,0.75)' },
    },
  });
