export type ConsentStatus = 'given' | 'refused' | 'unknown';

/** A consent management SDK, which keeps the user's choice for each category of data use. */
export interface ConsentSdk {
  /** Downloads the domain's configuration. It shows nothing by itself. */
  start(sourceUrl: string, domainId: string, languageCode: string): Promise<void>;
  showBanner(): void;
  showPreferenceCentre(): void;
  getConsentStatus(categoryId: string): Promise<ConsentStatus>;
  /** The listener stays for the life of the process. */
  onConsentChange(categoryId: string, listener: () => void): void;
  /** Resolves to a script of the form `var OTExternalConsent = …`. */
  getWebViewScript(): Promise<string>;
}

/** Resolves to undefined in a build without the SDK. */
export type LoadConsentSdk = () => Promise<ConsentSdk | undefined>;
