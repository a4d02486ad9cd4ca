/*
 * Collects the feature flags in one object that the app can read synchronously. Most are fixed
 * when the module loads, from the build configuration and the built-in realm document. The login,
 * consent, overlay and analytics flags start as false and are filled in by `setup`, which reads
 * the services held by `DependencyManager`. Those services must therefore have their realm data
 * before `setup` runs, and code that reads these flags earlier sees them off.
 */
import { buildConfig, getRealmConfig } from '@/config/build';
import { startupConfig } from '@/config/device';
import {
  AuthenticationProviderNames,
  AvailabilityState,
  builtInRealmDocument,
  MarketingProviderTypes,
} from '@/config/realm';
import type { RealmFeature } from '@/config/realm/realmConfig';
import { DependencyManager } from '@/services/dependencyManager/DependencyManager';
import { StorageKeys } from '@/services/dependencyManager/storage';

/**
 * A realm configuration without a feature list counts as one with no features, so each
 * `hasFeature` flag is then false.
 */
const { features: realmFeatures = [] } = getRealmConfig();
const hasFeature = (name: RealmFeature) => realmFeatures.includes(name);
/**
 * A missing state counts as disabled.
 */
const isEnabled = (state?: AvailabilityState) => state === AvailabilityState.ENABLED;

/** Fixed at build time: a fetched realm document does not change these flags. */
const buildFlags = {
  enableAddToCalendar: true,
  enableChromecast: buildConfig.CHROMECAST_ENABLED,
  enableCookiePolicy: hasFeature('enableCookiePolicy'),
  enableDownloadToGo: hasFeature('enableDownloadToGo'),
  enableDynamicLinks: true,
  enableFacebook: buildConfig.FACEBOOK_ENABLED,
  enableFacebookAnalytics: buildConfig.FACEBOOK_ANALYTICS_ENABLED,
  enableFirebase: buildConfig.FIREBASE_ENABLED,
  enableKochava: buildConfig.KOCHAVA_ENABLED,
  enableMiniPlayer: true,
  enablePartitions: hasFeature('enablePartitions'),
  enablePinLogin: true,
  enablePipPlayer: true,
  enableReviews: Boolean(
    builtInRealmDocument.appSettings?.IOS?.appleId && builtInRealmDocument.appSettings.ANDROID?.id,
  ),
  enableShareplay: startupConfig.os === 'ios',
  enableTabEPG: isEnabled(builtInRealmDocument.epgMatrix),
  enableTabSchedule:
    isEnabled(builtInRealmDocument.scheduleSection) && builtInRealmDocument.hasLive === true,
  enableThemeSetup: hasFeature('enableThemeSetup'),
  enableUnityScorefold: buildConfig.UNITY_SCOREFOLD_ENABLED,
  enableVideoStatsView: hasFeature('enableVideoStatsView'),
  enableWatchlist: builtInRealmDocument.watchlistsEnabled === true,
  enableXeo: hasFeature('enableXeo'),
  showBasketballTabsAsVideoDetails: hasFeature('showBasketballTabsAsVideoDetails'),
  showGolfTabsAsVideoDetails: hasFeature('showGolfTabsAsVideoDetails'),
  showLiveEventsPreferencesToggle: false,
  showMeasurementUnitPreferences: hasFeature('showMeasurementUnitPreferences'),
  showSubEvents: hasFeature('showSubEvents'),
};

/** These flags are off until `setup` has read the realm document. */
const realmFlags = {
  enableAccountLinking: false,
  enableAppleLogin: false,
  enableFacebookLogin: false,
  enableGoogleLogin: false,
  enableLUMOOverlay: false,
  enableMixpanel: false,
  enableNewAuthflow: false,
  enableOneTrust: false,
};

/** The feature flags of this build and realm. */
export const SupportedFeatures = {
  config: { ...buildFlags, ...realmFlags },

  // Without a `DependencyManager` instance this still completes: the optional chaining yields
  // undefined and the realm-dependent flags come out false, except that a start-up query can still
  // turn on the new auth flow.
  async setup() {
    const services = DependencyManager.getInstance();
    // The start-up query comes before the stored switch, which is read only when the query has no
    // such parameter.
    const storedAuthflow =
      startupConfig.query?.get('lab.enableNewAuthflow') ??
      (await services?.storageService.get(StorageKeys.NEW_AUTHFLOW));
    const realm = services?.realmService.dataRaw;
    const app = services?.appSettings;

    const hasProvider = (provider: AuthenticationProviderNames) =>
      realm?.authenticationProviders?.some(({ name }) => name === provider) ?? false;
    // A login provider counts only if the realm also allows self-registration: a realm that lists
    // Apple but leaves `allowSelfregistration` unset gets no Apple login, whatever the build says.
    const canSignUpWith = (provider: AuthenticationProviderNames) =>
      realm?.allowSelfregistration === true && hasProvider(provider);
    // This is undefined when the realm has no list of marketing providers, hence the comparison
    // with true below.
    const hasMixpanel = realm?.marketingProviders?.some(
      ({ provider }) => provider === MarketingProviderTypes.MIXPANEL,
    );

    // The flags are written into the existing object, so code that holds `config` sees the new
    // values, while a copy taken earlier keeps the old ones. A stored switch beats the realm, and
    // only the exact text "true" turns the flow on. The `satisfies` clause makes the compiler
    // reject a realm flag that is forgotten here.
    Object.assign(SupportedFeatures.config, {
      enableAccountLinking: hasProvider(AuthenticationProviderNames.ID),
      enableAppleLogin:
        buildConfig.APPLE_LOGIN_ENABLED && canSignUpWith(AuthenticationProviderNames.APPLE),
      enableFacebookLogin:
        buildConfig.FACEBOOK_LOGIN_ENABLED && canSignUpWith(AuthenticationProviderNames.FACEBOOK),
      enableGoogleLogin:
        buildConfig.GOOGLE_LOGIN_ENABLED && canSignUpWith(AuthenticationProviderNames.GOOGLE),
      enableLUMOOverlay: isEnabled(realm?.settings.LUMO),
      enableMixpanel: buildConfig.MIXPANEL_ENABLED && hasMixpanel === true,
      enableNewAuthflow: storedAuthflow
        ? storedAuthflow === 'true'
        : isEnabled(app?.enableNewAuthflow),
      enableOneTrust: buildConfig.ONE_TRUST_ENABLED && isEnabled(app?.enableOneTrust),
    } satisfies typeof realmFlags);
  },
};
