export interface AnalyticsUser {
  id: string;
  /** The name of the provider that signed the user in. */
  provider?: string;
  country?: string;
}

export type Parameters = Record<string, unknown>;
export type SignUpDetails = { email: string } & Parameters;

/** By the names under which screens are tracked. */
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

/** What a vendor may hear of. Each takes what its reports need. */
export interface AnalyticsService {
  setUser?(user: AnalyticsUser): void;
  unsetUser?(): void;
  setGuestUser?(id: string): void;
  track?(name: string, parameters?: Parameters): void;
  signUpStarted?(): void;
  signUpCompleted?(details: SignUpDetails): void;
  trackGeneralNavigation?(views: ViewChange): void;
  signUpDetailsEntered?(): void;
  setInternalCampaign?(impressionId: string): void;
  trackSearch?(keyword: string): void;
  trackSearchResultsClick?(result: Parameters): void;
  trackPlaybackError?(error: PlaybackError): void;
  trackFullScreenClick?(toggle: FullScreenToggle): void;
}
