import { crashReporter } from '@/platform/crashReporter';
import { Analytics } from '@/services/analytics';
import { SupportedFeatures } from '@/services/features';
import { isE2E, isIos } from '@/services/utilities';
import { AppTrackingTransparencyProvider } from './AppTrackingTransparencyProvider';
import { OneTrustProvider } from './OneTrustProvider';
import {
  type ConsentProvider,
  type OnConsentValueChange,
  TRACKING_PERMISSION_SOURCE,
} from './types';

let services: ConsentProvider[] = [];
let hasPrivacySettingsMenuItem = false;
let latestUpdateId = 0;

/** Decides whether the app may track the user, and asks for that consent. Nothing here rejects. */
export const ConsentManager = {
  get hasPrivacySettingsMenuItem() {
    return hasPrivacySettingsMenuItem;
  },

  /** Starts the providers and analytics, and asks for consent once `appReady` has resolved. */
  async init(appReady: Promise<void>) {
    const providersReady = initProviders();
    appReady.then(ConsentManager.askForConsent);
    await providersReady;
    await applyConsent();
  },

  /** True when every provider agrees, and so also without any provider. */
  async isTrackingEnabled() {
    return (await Promise.all(services.map(agrees))).every(Boolean);
  },

  async askForConsent() {
    if (isE2E()) return;
    if (await lacksTrackingPermission()) {
      // Once the permission is granted, `onConsentValueChange` prompts for the other providers.
      await attempt(AppTrackingTransparencyProvider.askForConsent);
    } else {
      for (const service of services) attempt(() => service.askForConsent?.());
    }
  },

  showPrivacySettings() {
    for (const service of services) attempt(() => service.showPrivacySettings?.());
  },

  shouldWaitForWebViewInjectableParams: () =>
    services.some(service => service.getWebViewInjectableParams),

  async getWebViewInjectableParams() {
    const scripts = await Promise.all(
      services.map(service => attempt(() => service.getWebViewInjectableParams?.())),
    );
    return scripts.map(script => (script ? `\n${script}` : '')).join('');
  },
};

/** Reports a provider's failure and returns undefined for it. */
async function attempt<Result>(operation: () => Result) {
  try {
    return await operation();
  } catch (error) {
    crashReporter.captureException(error);
    return undefined;
  }
}

/** A provider that fails has not agreed. */
const agrees = (service: ConsentProvider) => attempt(() => service.isTrackingEnabled());

const lacksTrackingPermission = async () =>
  isIos() && !(await agrees(AppTrackingTransparencyProvider));

function initProviders() {
  services = [
    ...(isIos() ? [AppTrackingTransparencyProvider] : []),
    ...(SupportedFeatures.config.enableOneTrust ? [OneTrustProvider] : []),
  ];
  return Promise.all(services.map(service => attempt(() => service.init?.(onConsentValueChange))));
}

const onConsentValueChange: OnConsentValueChange = source => {
  if (source === TRACKING_PERMISSION_SOURCE) ConsentManager.askForConsent();
  applyConsent();
};

/** Brings the side menu's privacy entry and analytics in line with the current consent. */
async function applyConsent() {
  const updateId = ++latestUpdateId;
  const [isTrackingEnabled, lacksPermission] = await Promise.all([
    ConsentManager.isTrackingEnabled(),
    lacksTrackingPermission(),
  ]);
  // A slow result must not undo a later withdrawal.
  if (updateId !== latestUpdateId) return;
  setPrivacySettingsMenuItem(lacksPermission);
  await attempt(() => Analytics.init(isTrackingEnabled));
}

function setPrivacySettingsMenuItem(lacksPermission: boolean) {
  hasPrivacySettingsMenuItem =
    !lacksPermission && services.some(service => service.showPrivacySettings);
}
