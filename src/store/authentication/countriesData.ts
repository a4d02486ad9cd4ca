// The package is large, so start-up code must not import this file.
import { all } from 'country-codes-list';

interface CountryData {
  /** Digits only. */
  countryCallingCode: string;
  countryCode: string;
  countryNameEn: string;
  /** An emoji. */
  flag: string;
}

// `localeCompare` with a locale would build a collator for each comparison.
const collator = new Intl.Collator('en');

/** All countries by their two-letter code, in the order of their English names. */
export const countriesData: Record<string, CountryData> = Object.fromEntries(
  all()
    .map(({ countryCallingCode, countryCode, countryNameEn, flag }) => ({
      countryCallingCode,
      countryCode,
      countryNameEn,
      flag,
    }))
    .sort((a, b) => collator.compare(a.countryNameEn, b.countryNameEn))
    .map(country => [country.countryCode, country]),
);
