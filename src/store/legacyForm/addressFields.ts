import { getFieldTestID } from './fields';
import {
  type CountryField,
  FieldTypes,
  type FieldValue,
  type FormField,
  type FormFields,
} from './types';

export const STATE_FIELD = 'administrativeLevel1';

const KNOWN_FIELDS = [
  { fieldName: 'line1', label: 'addressLine1', isRequired: 'line1FieldIsRequired' },
  {
    fieldName: STATE_FIELD,
    label: 'addressCountryState',
    isRequired: 'administrativeLevel1FieldIsRequired',
  },
  {
    fieldName: 'postalCode',
    label: 'addressCountryPostCode',
    isRequired: 'postalCodeFieldIsRequired',
  },
];

/** Turns the address fields of a country into form fields. */
export function prepareNewFields(country: { addressRequiredFields: CountryField[] }): FormField[] {
  return country.addressRequiredFields.map(field => {
    const { fieldName } = field;
    const fieldLabel =
      field.label ?? KNOWN_FIELDS.find(known => known.fieldName === fieldName)?.label ?? fieldName;
    return {
      ...field,
      fieldLabel,
      isRequiredMessageLabel: KNOWN_FIELDS.find(({ label }) => label === fieldLabel)?.isRequired,
      fieldType: FieldTypes.ADDRESS,
      group: 'address',
      isMetaField: true,
      testID: getFieldTestID(fieldName),
    };
  });
}

/** The address fields below the country and the state, such as the postal code. */
export const getAddressDetails = (fields: FormFields) =>
  Object.values(fields).filter(
    ({ fieldType, fieldName }) =>
      fieldType.includes(FieldTypes.ADDRESS) &&
      !fieldName.includes('address') &&
      !fieldName.includes(STATE_FIELD),
  );

/** Returns the address details, and whether the new value of the field makes them obsolete. */
export function getFilledAddressFields(
  fields: FormFields,
  value: FieldValue | undefined,
  fieldName: string,
) {
  const details = getAddressDetails(fields);
  if (details.every(field => field.value === undefined)) {
    return { reset: false, addressFieldsNames: [] };
  }
  const oldValue = fields[fieldName]?.value;
  return {
    reset: Boolean(oldValue) && oldValue !== value,
    addressFieldsNames: details.map(field => field.fieldName),
  };
}
