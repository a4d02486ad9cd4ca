/*
 * Combines the backend's country list with the bundled `countriesData` and turns the result into
 * dropdown options. The response is enriched first, because the labels built later rely on the
 * flags and calling codes added there. Address dropdowns offer the countries of the backend, while
 * the phone dropdown offers the bundled ones.
 */
import type { Country, CountryListResponse } from '@/api/authentication';
import { countriesData } from './countriesData';
import { AuthenticationFieldNameEnum } from './enumerations';
import type { DropdownOption } from './types';

/** Adds calling codes and flags, and finds the client's country. */
export function transformCountryResponse({ countries, callerCountryCode }: CountryListResponse) {
  const enriched = countries.map((country): Country => {
    // A country that the bundled data lacks stays in the list, with both values undefined.
    const { countryCallingCode, flag } = countriesData[country.iso3166alpha2] ?? {};
    return { ...country, countryCallingCode, flag };
  });
  // The default is looked up in the enriched list, as the phone options need its calling code. It
  // is undefined if the client's country is not listed.
  return {
    countries: enriched,
    defaultCountry: getCountryFromList(enriched, callerCountryCode),
  };
}

export const getCountryFromList = (countries: Country[], code?: string) =>
  countries.find(({ iso3166alpha2 }) => iso3166alpha2 === code);

/** The default country is listed first, and again in its normal position. */
export const setDefaultCountryAsFirst = (countries: Country[], defaultCountry?: Country) =>
  defaultCountry && countries.length > 1 ? [defaultCountry, ...countries] : countries;

/**
 * Without a flag the label would start with a space, which `trimStart` removes.
 */
export const getCountryDropdownOptions = (countries: Country[]): DropdownOption[] =>
  countries.map(({ flag, name, iso3166alpha2 }) => ({
    label: `${flag ?? ''} ${name}`.trimStart(),
    value: iso3166alpha2,
  }));

/**
 * An empty result tells the address form to use a text field for the state.
 */
export function getStateDropdownOptions(country?: Country): DropdownOption[] {
  const state = country?.addressRequiredFields.find(
    ({ fieldName }) => fieldName === AuthenticationFieldNameEnum.ADDRESS_STATE,
  );
  return (state?.acceptableValues ?? []).map(({ displayName, value }) => ({
    label: displayName,
    value,
  }));
}

/** Labels read "🇬🇧 United Kingdom (+44)". The default country is repeated at the top. */
export function getPhoneCountryCodeDropdownOptions(defaultCountry?: Country): DropdownOption[] {
  const options = Object.values(countriesData).map(
    ({ flag, countryNameEn, countryCallingCode, countryCode }) => ({
      label: `${flag} ${countryNameEn} (+${countryCallingCode})`,
      value: countryCode,
    }),
  );
  // Without a calling code the label would read "(+undefined)", so such a country is not repeated.
  if (!defaultCountry?.countryCallingCode) return options;
  const { flag, name, countryCallingCode, iso3166alpha2 } = defaultCountry;
  // Two options then share one value, for example "GB", so the value cannot serve as a unique key.
  return [{ label: `${flag} ${name} (+${countryCallingCode})`, value: iso3166alpha2 }, ...options];
}
