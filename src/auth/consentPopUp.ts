import { STATUS_BAR_BEHIND } from '@/navigation/presets';
import type { Options } from '@/platform/navigation/types';

export const CONSENT_POPUP_OPTIONS: Options = {
  modal: { presentation: 'overCurrentContext', transition: 'crossDissolve' },
  // The backdrop dims the status bar too.
  statusBar: STATUS_BAR_BEHIND,
  layout: { backgroundColor: 'rgba(0,0,0,0.75)' },
};
