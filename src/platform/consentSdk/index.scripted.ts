import { createSignal } from '@/utils/signal';
import type { ConsentSdk, ConsentStatus, LoadConsentSdk } from './types';

const changes = createSignal<void>();
let status: ConsentStatus = 'unknown';
const shown: ('banner' | 'preferenceCentre')[] = [];

export const consentSdk = {
  start: async (..._parameters: string[]) => {},
  showBanner: () => void shown.push('banner'),
  showPreferenceCentre: () => void shown.push('preferenceCentre'),
  getConsentStatus: async () => status,
  onConsentChange: (_categoryId, listener) => void changes.listen(listener),
  getWebViewScript: async () => `var OTExternalConsent = { status: '${status}' };`,
  shown,
  /** The user saves a choice. */
  choose(next: ConsentStatus) {
    status = next;
    changes.send();
  },
} satisfies ConsentSdk & Record<string, unknown>;

export const loadConsentSdk: LoadConsentSdk = async () => consentSdk;
