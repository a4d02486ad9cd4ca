export interface DeviceFacts {
  appVersion: string;
  buildNumber: string;
  bundleId: string;
  brand: string;
  model: string;
  /** The hardware's model identifier. */
  deviceId: string;
  os: string;
  osVersion: string;
  isTablet: boolean;
  country: string;
  /** The first preferred locale, or null when the device reports none. */
  locale: { languageCode: string; countryCode: string } | null;
  timezone: string;
  digitGroupingSeparator: string;
}

export interface DeviceFactsPort {
  facts: DeviceFacts;
  deviceName(): Promise<string>;
  hasSystemFeature(name: string): Promise<boolean>;
  isEmulator(): Promise<boolean>;
  manufacturer(): Promise<string>;
  uniqueId(): Promise<string>;
}
