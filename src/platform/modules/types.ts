export interface FirebaseAnalytics {
  setUserId(id: string | null): void;
  setUserProperty(name: string, value: string | null): void;
  logEvent(name: string, params?: Record<string, unknown>): void;
}

export interface DynamicLinks {
  onLink(listener: (link: { url: string }) => void): () => void;
  getInitialLink(): Promise<{ url: string } | null>;
  buildLink(options: {
    link: string;
    domainUriPrefix: string;
    ios: { appStoreId: string; bundleId: string };
    android: { packageName: string };
  }): Promise<string>;
}

export interface PushMessage {
  data?: Record<string, string>;
  notification?: { title?: string; body?: string };
}

export interface Messaging {
  /** 1 stands for permission given. */
  hasPermission(): Promise<number>;
  requestPermission(): Promise<number>;
  getToken(): Promise<string>;
  getInitialNotification(): Promise<PushMessage | null>;
  onNotificationOpenedApp(listener: (message: PushMessage) => void): () => void;
  onMessage(listener: (message: PushMessage) => void): () => void;
}

export interface FacebookModule {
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
  /** What a failure's `code` is compared with. */
  statusCodes: { SIGN_IN_CANCELLED: string };
}

export interface UnityModule {
  showUnity(): void;
}

/** Tells which campaign brought a user. */
export interface KochavaModule {
  configure(settings: { iosAppGUID?: string; androidAppGUID?: string; logLevel: string }): void;
  /** Who uses the device. An empty link says that nobody does. */
  setIdentityLink(link: { id?: string; provider?: string }): void;
}

export interface MixpanelClient {
  /** Gives what is known of the device's user to that id, too. */
  alias(id: string): void;
  identify(id: string): void;
  reset(): void;
  /** Properties of all events to come. */
  register(properties: Record<string, unknown>): void;
  track(name: string, properties?: Record<string, unknown>): void;
  /** The next event of the name says how long it took. */
  timeEvent(name: string): void;
}

export interface MixpanelModule {
  open(token: string): Promise<MixpanelClient>;
}

export interface FirebaseModule {
  analytics?: FirebaseAnalytics;
  links?: DynamicLinks;
  messaging?: Messaging;
}

export interface VendorModules {
  firebase: FirebaseModule;
  facebook: FacebookModule;
  google: GoogleModule;
  kochava: KochavaModule;
  mixpanel: MixpanelModule;
  unity: UnityModule;
}

/** What vendors' optional modules offer. Each is absent when the build does not carry it. */
export type DynamicModulesPort = {
  init(): Promise<void>;
} & { [Name in keyof VendorModules]: () => VendorModules[Name] | undefined };
