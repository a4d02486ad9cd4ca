import type { Country } from '@/api/authentication';
import type { AuthenticationField as RealmField } from '@/config/realm';
import { getCountryDropdownOptions, getStateDropdownOptions } from './countries';
import { AuthenticationFieldNameEnum, AuthenticationFieldTypesEnum } from './enumerations';
import { listed, newField } from './fields';
import type { AuthenticationField } from './types';

export const getAddressCountryDropdownField = (
  realmField: RealmField | undefined,
  countries: Country[],
  selectedCountry?: Country,
  defaultCountry?: Country,
) =>
  newField({
    fieldName: AuthenticationFieldNameEnum.ADDRESS_COUNTRY,
    fieldType: AuthenticationFieldTypesEnum.DROPDOWN,
    fieldLabel: realmField?.fieldLabel ?? 'addressField',
    isRequiredMessageLabel: realmField?.isRequiredMessageLabel ?? 'addressFieldIsRequired',
    order: realmField?.order,
    required: realmField?.required ?? false,
    isVisible: true,
    value: (realmField?.required && (selectedCountry ?? defaultCountry)?.iso3166alpha2) || '',
    dropdownOptions: getCountryDropdownOptions(countries),
  });

type AddressPart = Pick<AuthenticationField, 'fieldName' | 'fieldType' | 'fieldLabel' | 'order'> &
  Pick<AuthenticationField, 'invalidMessageLabel' | 'isRequiredMessageLabel' | 'dropdownOptions'>;

/** Shown where the country asks for it, which may also have its own labels, order and the like. */
function newAddressPart(part: AddressPart, country?: Country) {
  const { fieldName } = part;
  const demand = country?.addressRequiredFields.find(field => field.fieldName === fieldName);
  const isVisible = Boolean(demand);
  return newField({ ...part, required: true, value: '', ...demand, fieldName, isVisible });
}

export const getAddressStateSelectField = (country?: Country) =>
  newAddressPart(
    {
      fieldName: AuthenticationFieldNameEnum.ADDRESS_STATE,
      fieldType: AuthenticationFieldTypesEnum.DROPDOWN,
      fieldLabel: 'addressCountryState',
      invalidMessageLabel: 'addressAdministrativeLevel1IsInvalid',
      isRequiredMessageLabel: 'administrativeLevel1FieldIsRequired',
      order: 7,
      dropdownOptions: getStateDropdownOptions(country),
    },
    country,
  );

export const getAddressPostCodeField = (country?: Country) =>
  newAddressPart(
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
  newAddressPart(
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

/** The realm's one address field, as the app asks for it: the country first, then what it needs. */
export function initializeAddressFieldsForCountry(
  realmAddressField: RealmField | undefined,
  countries: Country[],
  selectedCountry?: Country,
  defaultCountry?: Country,
) {
  const country = selectedCountry ?? (realmAddressField?.required ? defaultCountry : undefined);
  return listed([
    getAddressCountryDropdownField(realmAddressField, countries, selectedCountry, defaultCountry),
    getAddressStateSelectField(country),
    getAddressPostCodeField(country),
    getAddressLine1Field(country),
  ]);
}
