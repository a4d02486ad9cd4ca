/** An SDK that collects data by itself does so only after this has been called with true. */
export interface AutomaticCollection {
  setCollectionEnabled?(enabled: boolean): void;
}

export interface FirebaseAnalytics {
  setUserId(id: string | null): void;
  setUserProperty(name: string, value: string | null): void;
  logEvent(name: string, params?: Record<string, unknown>): void;
}

export interface FacebookModule extends AutomaticCollection {
  AppEventsLogger?: {
    setUserID(id: string | null): void;
    logEvent(name: string, params?: Record<string, unknown>): void;
  };
  LoginManager?: {
    logInWithPermissions(
      permissions: string[],
    ): Promise<{ isCancelled: boolean; error?: unknown } | undefined>;
  };
  AccessToken?: {
    getCurrentAccessToken(): Promise<{ accessToken: string; userID: string } | null>;
  };
}

export interface GoogleModule {
  configure(options: { iosClientId?: string; webClientId?: string }): void;
  hasPlayServices(): Promise<boolean>;
  signIn(): Promise<{ idToken: string | null; user: { id: string } }>;
  revokeAccess(): Promise<unknown>;
  /** The values of an error's `code`. */
  statusCodes: { SIGN_IN_CANCELLED: string };
}

interface UnityModule {
  showUnity(): void;
}

/** Attributes installs to campaigns. */
export interface KochavaModule extends AutomaticCollection {
  configure(settings: { iosAppGUID?: string; androidAppGUID?: string; logLevel: string }): void;
  /** Identifies the user; an empty link clears the identity. */
  setIdentityLink(link: { id?: string; provider?: string }): void;
}

export interface MixpanelClient {
  /** Links the anonymous history of this device to the id. */
  alias(id: string): void;
  identify(id: string): void;
  reset(): void;
  /** Sets properties for all later events. */
  register(properties: Record<string, unknown>): void;
  track(name: string, properties?: Record<string, unknown>): void;
  /** Adds the elapsed time to the next event of this name. */
  timeEvent(name: string): void;
}

export interface MixpanelModule {
  open(token: string): Promise<MixpanelClient>;
}

export interface FirebaseModule extends AutomaticCollection {
  analytics?: FirebaseAnalytics;
}

export interface VendorModules {
  firebase?: FirebaseModule;
  facebook?: FacebookModule;
  google?: GoogleModule;
  kochava?: KochavaModule;
  mixpanel?: MixpanelModule;
  unity?: UnityModule;
}

/** Each getter returns undefined until its module has loaded, or if the build excludes it. */
export const createGetters = (loaded: VendorModules) => ({
  firebase: () => loaded.firebase,
  facebook: () => loaded.facebook,
  google: () => loaded.google,
  kochava: () => loaded.kochava,
  mixpanel: () => loaded.mixpanel,
  unity: () => loaded.unity,
});

/** Optional vendor modules. */
export interface DynamicModulesPort extends ReturnType<typeof createGetters> {
  /** Loads the modules once. It neither rejects nor waits for long. */
  init(): Promise<void>;
}
