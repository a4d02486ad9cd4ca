import { loadConsentSdk } from '@/platform/consentSdk';
import type { ConsentSdk } from '@/platform/consentSdk/types';
import { crashReporter } from '@/platform/crashReporter';
import { AsyncStorageProvider, DependencyManager, StorageKeys } from '@/services/dependencyManager';
import { LoggerService } from '@/services/logger';
import { summarizeError } from '@/services/summarizeError';
import { getLanguagePrefix } from '@/services/translations';
import { sleep } from '@/utils/sleep';
import type { ConsentProvider, OnConsentValueChange } from './types';

const BANNER_DELAY = 500;
const CHANGE_DELAY = 1000;
/** The SDK's script starts with this declaration, which would be local to an injected script. */
const SCRIPT_DECLARATION = 'var OTExternalConsent';

interface Setup {
  sdk: ConsentSdk;
  /** The SDK's category of analytics consent. */
  categoryId: string;
}

const storage = new AsyncStorageProvider();
let onConsentValueChange: OnConsentValueChange | undefined;
let starting: Promise<void> | undefined;
/** Set once the SDK has started. */
let setup: Setup | undefined;
let isBannerPending = false;

async function start() {
  const { oneTrustSourceURL, oneTrustDomainId, oneTrustAnalyticsConsentId } =
    DependencyManager.getInstance()?.appSettings ?? {};
  if (!oneTrustSourceURL || !oneTrustDomainId || !oneTrustAnalyticsConsentId) return;
  try {
    const sdk = await loadConsentSdk();
    if (!sdk) throw new Error('The SDK is not in this build');
    await sdk.start(oneTrustSourceURL, oneTrustDomainId, getLanguagePrefix());
    const started = { sdk, categoryId: oneTrustAnalyticsConsentId };
    // Without the listener a withdrawal would go unnoticed, so its failure fails the set-up.
    attachListeners(started);
    setup = started;
  } catch (error) {
    LoggerService.logError({
      message: 'OneTrust setup error',
      stackTrace: JSON.stringify(summarizeError(error)),
    });
  }
}

function attachListeners({ sdk, categoryId }: Setup) {
  sdk.onConsentChange(categoryId, () => {
    storage
      .set(StorageKeys.HAS_ASKED_PROVIDER_CONSENT, 'true')
      .catch(crashReporter.captureException);
    setTimeout(() => onConsentValueChange?.(), CHANGE_DELAY);
  });
}

/** The OneTrust consent SDK. Until it has started, it refuses tracking and shows nothing. */
export const OneTrustProvider = {
  init(callback) {
    onConsentValueChange = callback;
    starting ??= start();
    return starting;
  },

  isTrackingEnabled: async () => (await setup?.sdk.getConsentStatus(setup.categoryId)) === 'given',

  async askForConsent() {
    // The sign-in screens ask when they become the root and again when their stack is ready.
    if (isBannerPending) return;
    isBannerPending = true;
    try {
      await starting;
      if (!setup || (await storage.get(StorageKeys.HAS_ASKED_PROVIDER_CONSENT))) return;
      await sleep(BANNER_DELAY);
      setup.sdk.showBanner();
    } finally {
      isBannerPending = false;
    }
  },

  showPrivacySettings: () => setup?.sdk.showPreferenceCentre(),

  async getWebViewInjectableParams() {
    const script = await setup?.sdk.getWebViewScript();
    return script ? `window.OTExternalConsent${script.slice(SCRIPT_DECLARATION.length)}` : '';
  },
} satisfies ConsentProvider;
