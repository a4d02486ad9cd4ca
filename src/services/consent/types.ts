export const TRACKING_PERMISSION_SOURCE = 'appTrackingTransparency';

export type OnConsentValueChange = (source?: typeof TRACKING_PERMISSION_SOURCE) => void;

/** One party whose agreement tracking needs. */
export interface ConsentProvider {
  init?(onConsentValueChange: OnConsentValueChange): Promise<void>;
  isTrackingEnabled(): Promise<boolean>;
  askForConsent?(): Promise<void>;
  showPrivacySettings?(): void;
  /** A script that tells a web page what the user has consented to. */
  getWebViewInjectableParams?(): Promise<string>;
}
