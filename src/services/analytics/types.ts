export interface AnalyticsUser {
  id: string;
  /** The name of the provider that signed the user in. */
  provider?: string;
  country?: string;
}

export type EventParams = Record<string, unknown>;
export type SignUpDetails = { email: string } & EventParams;

/** Screens are identified by their tracking names. */
export interface ViewChange {
  previousView: string;
  currentView: string;
}

export interface PlaybackError {
  id: string;
  description: string;
}

export interface FullScreenToggle {
  fullscreen: boolean;
  id: string;
}

/** A vendor adapter, which implements only the operations that it reports. */
export interface AnalyticsService {
  setUser?(user: AnalyticsUser): void;
  unsetUser?(): void;
  setGuestUser?(id: string): void;
  track?(name: string, parameters?: EventParams): void;
  signUpStarted?(): void;
  signUpCompleted?(details: SignUpDetails): void;
  trackScreenView?(screenName: string): void;
  trackGeneralNavigation?(views: ViewChange): void;
  signUpDetailsEntered?(): void;
  setInternalCampaign?(impressionId: string): void;
  trackSearch?(keyword: string): void;
  trackSearchResultsClick?(result: EventParams): void;
  trackPlaybackError?(error: PlaybackError): void;
  trackFullScreenClick?(toggle: FullScreenToggle): void;
}
