// Edits of a form's working copy. Untouched fields keep their identity, so they do not re-render.

import type { Country } from '@/api/authentication';
import type { Partition } from '@/api/partitions';
import type { AuthenticationField as RealmField } from '@/config/realm';
import { toggle } from '@/utils/toggle';
import { initializeAddressFieldsForCountry } from './addressFields';
import { getCountryFromList, setDefaultCountryAsFirst } from './countries';
import {
  AuthenticationFieldNameEnum,
  AuthenticationFieldTypesEnum,
  ValidationTriggerType,
} from './enumerations';
import { FormValidator } from './FormValidator';
import { indexFields } from './fields';
import type { AuthenticationField, AuthenticationFields, AuthenticationFlowState } from './types';

const { ADDRESS_COUNTRY, GENDER_DROPDOWN, GENDER_TEXT, PASSWORD, PASSWORD_CONFIRM } =
  AuthenticationFieldNameEnum;

interface FieldEdit {
  /**
   * The field that the user edited. The validation result may belong to another field, as when a
   * phone country code decides whether the phone number is valid.
   */
  fieldName: AuthenticationFieldNameEnum;
  value: string;
  /**
   * If omitted, the validated field gets ON_CHANGE and the trigger of any other edited field stays
   * as it was.
   */
  validationTrigger?: ValidationTriggerType;
}

interface AddressOptions {
  realmAddressField: Partial<RealmField>;
  countries: Country[];
  defaultCountry?: Country;
}

/** Stores and validates a value, and updates the fields that depend on it. */
export function updateField(
  flow: AuthenticationFlowState,
  { fieldName, value, validationTrigger }: FieldEdit,
  address: AddressOptions,
): AuthenticationFlowState {
  // A shallow copy is enough, since `merge` replaces a field's object and never writes into it.
  // The flow that was passed in stays unchanged.
  const fields = { ...flow.fields };
  // Names that the flow lacks are skipped, so an edit cannot add fields to a form.
  const merge = (name: AuthenticationFieldNameEnum, change: Partial<AuthenticationField>) => {
    const field = fields[name];
    if (field) fields[name] = { ...field, ...change };
  };

  // When no message is returned, the old one stays on the field, so readers must look at `error`
  // first.
  const { error, errorMessage, ...result } = FormValidator.validate(flow, fieldName, value);
  merge(result.fieldName ?? fieldName, {
    error,
    ...(errorMessage && { errorMessage }),
    validationTrigger: validationTrigger ?? ValidationTriggerType.ON_CHANGE,
  });
  // Compares with the value before the edit. Choosing the same country again must not wipe the
  // address already typed.
  if (fieldName === ADDRESS_COUNTRY && value !== flow.fields[ADDRESS_COUNTRY]?.value) {
    for (const field of getAddressFields(value, address)) merge(field.fieldName, field);
  }
  // Only the visibility changes, so text typed earlier is still there if the user returns to
  // "other".
  if (fieldName === GENDER_DROPDOWN) merge(GENDER_TEXT, { isVisible: value === 'other' });
  // Comes after the address reset, so that the edited value wins if the rebuilt fields include the
  // edited one.
  merge(fieldName, { value, ...(validationTrigger && { validationTrigger }) });
  const confirmation = fields[PASSWORD_CONFIRM];
  if (fieldName === PASSWORD && confirmation?.error) {
    // The corrected password may match it now.
    merge(
      PASSWORD_CONFIRM,
      FormValidator.validate({ ...flow, fields }, PASSWORD_CONFIRM, confirmation.value),
    );
  }
  return { ...flow, fields };
}

/**
 * The rebuilt fields replace the stored values and errors, as the old state or postal code would
 * not fit the new country.
 */
function getAddressFields(
  code: string,
  { realmAddressField, countries, defaultCountry }: AddressOptions,
) {
  const list = setDefaultCountryAsFirst(countries, defaultCountry);
  const country = getCountryFromList(countries, code);
  return Object.values(initializeAddressFieldsForCountry(realmAddressField, list, country).fields);
}

/** Where only one option is allowed, a new choice replaces the old one. */
export function togglePartitionOption(
  flow: AuthenticationFlowState,
  { mappingKey, maxOptions }: Partition,
  option: string,
): AuthenticationFlowState {
  // A partition without any choice yet has no entry.
  const chosen = flow.partitions[mappingKey] ?? [];
  // With one option allowed and "a" chosen, "b" starts from an empty list, whereas picking "a"
  // again works on the current list.
  const isReplaced = maxOptions === 1 && !chosen.includes(option);
  const next = toggle(isReplaced ? [] : chosen, option);
  return { ...flow, partitions: { ...flow.partitions, [mappingKey]: next } };
}

/**
 * The result is keyed by each returned field's own name, so `change` must not alter `fieldName`.
 */
const mapFields = (
  fields: AuthenticationFields,
  change: (field: AuthenticationField) => AuthenticationField,
): AuthenticationFields => indexFields(Object.values(fields).map(change)).fields;

/**
 * `error` and its message are left alone, so a hidden error still marks the field as invalid.
 */
export const hideErrors = (fields: AuthenticationFields) =>
  mapFields(fields, field => ({ ...field, validationTrigger: ValidationTriggerType.INACTIVE }));

/**
 * Selects by type rather than by name, which also covers the confirmation, as it shares the
 * password's type.
 */
export const clearPasswords = (fields: AuthenticationFields) =>
  mapFields(fields, field =>
    field.fieldType === AuthenticationFieldTypesEnum.PASSWORD ? { ...field, value: '' } : field,
  );
