import { trackingPermission } from '@/platform/trackingPermission';
import { isE2E } from '@/services/utilities';
import {
  type ConsentProvider,
  type OnConsentValueChange,
  TRACKING_PERMISSION_SOURCE,
} from './types';

let onConsentValueChange: OnConsentValueChange | undefined;
let pendingRequest: Promise<void> | undefined;

const isTrackingEnabled = async () => (await trackingPermission.status()) === 'granted';

async function request() {
  if (isE2E() || (await isTrackingEnabled())) return;
  if ((await trackingPermission.request()) === 'granted') {
    onConsentValueChange?.(TRACKING_PERMISSION_SOURCE);
  }
}

/** The tracking permission of iOS. */
export const AppTrackingTransparencyProvider = {
  async init(callback) {
    onConsentValueChange = callback;
  },
  isTrackingEnabled,
  askForConsent() {
    // The prompt itself changes the app state, which asks for consent a second time.
    pendingRequest ??= request().finally(() => {
      pendingRequest = undefined;
    });
    return pendingRequest;
  },
} satisfies ConsentProvider;
