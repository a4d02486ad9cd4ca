import type { Options } from '@/platform/navigation/types';

export const CONSENT_POPUP_OPTIONS: Options = {
  modal: { presentation: 'overCurrentContext', transition: 'crossDissolve' },
  layout: { backgroundColor: 'rgba(0,0,0,0.75)' },
};
