/*
 * Turns the single address field of a realm into four form fields: a country dropdown, and a
 * state, post code and street line that depend on the country. The dependent fields are created
 * even when the country does not ask for them, but are then hidden. The country's own requirements
 * are laid over the defaults given here, so a change of country means building the set again with
 * the new `selectedCountry`.
 */
import type { Country } from '@/api/authentication';
import type { AuthenticationField as RealmField } from '@/config/realm';
import { getCountryDropdownOptions, getStateDropdownOptions } from './countries';
import { AuthenticationFieldNameEnum, AuthenticationFieldTypesEnum } from './enumerations';
import { createField, indexFields } from './fields';
import type { AuthenticationField } from './types';

/**
 * A required address starts on the chosen country, or else on the default one. An optional address
 * with no choice starts empty, so that the user is not given a country they never picked.
 */
export const getAddressCountryDropdownField = (
  realmField: Partial<RealmField> | undefined,
  countries: Country[],
  selectedCountry?: Country,
  defaultCountry?: Country,
) =>
  createField({
    fieldName: AuthenticationFieldNameEnum.ADDRESS_COUNTRY,
    fieldType: AuthenticationFieldTypesEnum.DROPDOWN,
    fieldLabel: realmField?.fieldLabel || 'addressField',
    isRequiredMessageLabel: realmField?.isRequiredMessageLabel ?? 'addressFieldIsRequired',
    order: realmField?.order,
    required: realmField?.required ?? false,
    isVisible: true,
    value: (realmField?.required && (selectedCountry ?? defaultCountry)?.iso3166alpha2) || '',
    dropdownOptions: getCountryDropdownOptions(countries),
  });

type AddressPart = Pick<AuthenticationField, 'fieldName' | 'fieldType' | 'fieldLabel' | 'order'> &
  Pick<AuthenticationField, 'invalidMessageLabel' | 'isRequiredMessageLabel' | 'dropdownOptions'>;

/** Visible only if the country requires it; the country may override labels, order and rules. */
function createAddressPart(part: AddressPart, country?: Country) {
  const { fieldName } = part;
  // With no country there is no requirement either, which hides the field.
  const requirement = country?.addressRequiredFields.find(field => field.fieldName === fieldName);
  const isVisible = Boolean(requirement);
  // The order of the spreads matters. The requirement follows the defaults, so an entry with
  // `fieldLabel: 'zipCode', order: 2` replaces the label and the order 8 of the post code, while
  // `required` stays true. `fieldName` and `isVisible` come last, so no entry can change them. A
  // hidden field may remain required, because `FormValidator` accepts fields that are not visible.
  return createField({ ...part, required: true, value: '', ...requirement, fieldName, isVisible });
}

export function getAddressStateSelectField(country?: Country) {
  // Empty when there is no country or when it lists no acceptable states.
  const dropdownOptions = getStateDropdownOptions(country);
  const { DROPDOWN, TEXT } = AuthenticationFieldTypesEnum;
  return createAddressPart(
    {
      fieldName: AuthenticationFieldNameEnum.ADDRESS_STATE,
      // Without a list of states, the user types the name.
      fieldType: dropdownOptions.length > 0 ? DROPDOWN : TEXT,
      fieldLabel: 'addressCountryState',
      invalidMessageLabel: 'addressAdministrativeLevel1IsInvalid',
      isRequiredMessageLabel: 'administrativeLevel1FieldIsRequired',
      order: 7,
      dropdownOptions,
    },
    country,
  );
}

export const getAddressPostCodeField = (country?: Country) =>
  createAddressPart(
    {
      fieldName: AuthenticationFieldNameEnum.ADDRESS_POST_CODE,
      fieldType: AuthenticationFieldTypesEnum.TEXT,
      fieldLabel: 'addressCountryPostCode',
      invalidMessageLabel: 'addressPostalCodeIsInvalid',
      isRequiredMessageLabel: 'postalCodeFieldIsRequired',
      order: 8,
    },
    country,
  );

export const getAddressLine1Field = (country?: Country) =>
  createAddressPart(
    {
      fieldName: AuthenticationFieldNameEnum.ADDRESS_LINE_1,
      fieldType: AuthenticationFieldTypesEnum.TEXT,
      fieldLabel: 'addressLine1',
      invalidMessageLabel: 'addressLine1IsInvalid',
      isRequiredMessageLabel: 'line1FieldIsRequired',
      order: 6,
    },
    country,
  );

/** Expands the realm's address field into the country and the fields that depend on it. */
export function initializeAddressFieldsForCountry(
  realmAddressField: Partial<RealmField> | undefined,
  countries: Country[],
  selectedCountry?: Country,
  defaultCountry?: Country,
) {
  // Must agree with the value of the country dropdown: the default country counts only for a
  // required address. Otherwise the form would show a state or post code while no country is
  // selected.
  const country = selectedCountry ?? (realmAddressField?.required ? defaultCountry : undefined);
  // The index keeps this order of creation. On a page the fields are sorted by `order` instead,
  // which by default puts the street line (6) before the state (7) and the post code (8).
  return indexFields([
    getAddressCountryDropdownField(realmAddressField, countries, selectedCountry, defaultCountry),
    getAddressStateSelectField(country),
    getAddressPostCodeField(country),
    getAddressLine1Field(country),
  ]);
}
