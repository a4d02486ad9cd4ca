/*
 * Carries out what the rows of the developer screen trigger, through the store, local storage and
 * navigation. Option changes go to the store first and then to the part of the app they control,
 * while the two button actions work on stored values.
 */
import { syncStoredTokens } from '@/auth';
import { dismissVideoOverlay, showToast, showVideoOverlay } from '@/navigation';
import { Analytics } from '@/services/analytics';
import { AsyncStorageProvider, StorageKeys } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import { getStore } from '@/store';
import { downloadManagerChunk } from '@/store/download/lazyManager';
import { LabActions, LabOptionKey, type LabState } from '@/store/lab/slice';

const storage = new AsyncStorageProvider();

export const getPushToken = () => storage.get(StorageKeys.FIREBASE_TOKEN);

/**
 * All keys are stored and tracked; only D2G and ENABLE_MINI_PLAYER have a further effect here.
 */
export function updateOption(key: keyof LabState, value: string | boolean) {
  getStore().dispatch(LabActions.update({ key, value }));
  Analytics.track(`VELKLABS_${key.toUpperCase()}`, { key, value });
  if (key === LabOptionKey.D2G) {
    downloadManagerChunk
      .loadInBackground()
      .then(({ DownloadManager }) => DownloadManager.setEnabled(Boolean(value)));
  }
  if (key !== LabOptionKey.ENABLE_MINI_PLAYER) return;
  if (value) showVideoOverlay();
  else dismissVideoOverlay();
}

/** The stored value takes precedence over the realm's setting. */
export async function toggleAuthflow() {
  const stored = await storage.get(StorageKeys.NEW_AUTHFLOW);
  // A missing value counts as off, so the first press stores 'true' and the second 'false'.
  const isOn = !stored || stored === 'false';
  await storage.set(StorageKeys.NEW_AUTHFLOW, String(isOn));
  showToast(`New Authflow status: ${isOn ? 'ON' : 'OFF'}`, 'LONG');
  // The order matters: the choice is written, the features are set up again, and only then are the
  // tokens synced.
  await SupportedFeatures.setup();
  // Each generation has its own session, and the other one does not know the user yet.
  await syncStoredTokens();
}

export async function resetConsent() {
  await storage.remove(StorageKeys.HAS_ASKED_PROVIDER_CONSENT);
  showToast('ConsentManager will try to ask for provider specific consent next time.');
}
