import { alert } from '@/platform/alert';
import { storage } from '@/platform/storage';
import { createSignal } from '@/utils/signal';
import type { ConsentSdk, ConsentStatus, LoadConsentSdk } from './types';

const STORAGE_KEY = 'standInConsent';
const TITLE = 'Stand-in for OneTrust';
const changes = createSignal<void>();

async function getConsentStatus(): Promise<ConsentStatus> {
  const stored = await storage.get(STORAGE_KEY);
  return stored === 'given' || stored === 'refused' ? stored : 'unknown';
}

const choice = (text: string, status: ConsentStatus) => ({
  text,
  onPress: () => storage.set(STORAGE_KEY, status).then(() => changes.send()),
});
const CHOICES = [choice('Reject', 'refused'), choice('Accept', 'given')];

/** Replaces the SDK's banner and preference centre with alerts, for a single category. */
const standIn: ConsentSdk = {
  start: async () => {},
  showBanner: () => alert(TITLE, 'May this app use analytics?', CHOICES),
  async showPreferenceCentre() {
    const state = (await getConsentStatus()) === 'given' ? 'on' : 'off';
    const buttons = [...CHOICES, { text: 'Close', style: 'cancel' as const }];
    alert(TITLE, `Analytics is ${state}. May this app use it?`, buttons, { cancelable: true });
  },
  getConsentStatus,
  onConsentChange: (_categoryId, listener) => void changes.listen(listener),
  getWebViewScript: async () =>
    `var OTExternalConsent = ${JSON.stringify({ analytics: await getConsentStatus() })};`,
};

export const loadConsentSdk: LoadConsentSdk = async () => standIn;
