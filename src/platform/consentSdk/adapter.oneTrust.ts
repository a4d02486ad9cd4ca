import OneTrust from 'react-native-onetrust-cmp';
import type { ConsentSdk, ConsentStatus } from './types';

/** The SDK reports -1 for a category that it has no choice for. */
const STATUSES: Record<number, ConsentStatus | undefined> = { 0: 'refused', 1: 'given' };

export const consentSdk: ConsentSdk = {
  async start(sourceUrl, domainId, languageCode) {
    const autoShowBanner = false;
    await OneTrust.startSDK(sourceUrl, domainId, languageCode, {}, autoShowBanner);
  },
  showBanner: () => OneTrust.showBannerUI({}),
  showPreferenceCentre: () => OneTrust.showPreferenceCenterUI({}),
  getConsentStatus: async categoryId =>
    STATUSES[await OneTrust.getConsentStatusForCategory(categoryId)] ?? 'unknown',
  onConsentChange(categoryId, listener) {
    // iOS reports only the categories allowed here; on Android the call does nothing.
    OneTrust.setBroadcastAllowedValues([categoryId]);
    OneTrust.listenForConsentChanges(categoryId, () => listener());
  },
  getWebViewScript: () => OneTrust.getOTConsentJSForWebView(),
};
