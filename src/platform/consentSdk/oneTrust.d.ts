// The library ships its sources as its types, and they fail our strict checks; see tsconfig.json.
declare const OneTrust: {
  startSDK(
    storageLocation: string,
    domainIdentifier: string,
    languageCode: string,
    params: Record<string, string>,
    autoShowBanner: boolean,
  ): Promise<object>;
  showBannerUI(params: Record<string, string>): void;
  showPreferenceCenterUI(params: Record<string, string>): void;
  getConsentStatusForCategory(categoryId: string): Promise<number>;
  setBroadcastAllowedValues(categories: string[]): void;
  listenForConsentChanges(
    category: string,
    callback: (category: string, consent: number) => void,
  ): { remove(): void };
  getOTConsentJSForWebView(): Promise<string>;
};

export default OneTrust;
