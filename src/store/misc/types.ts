export const MiscOptionKey = {
  IS_ANDROID_PIP_ACTIVE: 'isAndroidPipActive',
  SELECTED_COUNTRY: 'selectedCountry',
} as const;

/** Options that one screen sets and another reads. */
export interface MiscState {
  isAndroidPipActive: boolean;
  /** The two-letter country code last chosen in a phone number field. */
  selectedCountry?: string;
}
