/*
 * Builds the config, fields and section lists of a login, password reset or registration form as
 * one plain object, without touching the store. A registration joins the provider's fields to the
 * built-in ones and may put a partition section in front, while login and reset use fixed lists
 * and ask for no provider. The same field name links a section's list to its entry in the fields.
 */
import type { Country } from '@/api/authentication';
import type { Partition } from '@/api/partitions';
import { type AuthenticationField, AuthenticationProviderNames } from '@/config/realm';
import { DependencyManager } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import {
  EMAIL_FIELD_LOGIN,
  getFieldTestID,
  LOGIN_FIELDS,
  PARTITION_FIELD_SIGNUP,
  REGISTER_FIELDS,
} from './fields';
import type { FormField, PreparedForm } from './types';

/** The only partition that a registration offers. */
export const SIGN_UP_PARTITION = 'TEAM';

const { FACEBOOK, ID, VARNEL } = AuthenticationProviderNames;

/**
 * The provider named ID wins wherever it stands in the list, otherwise the first one left after
 * the filter. With none left the error ends the form's creation.
 */
function getProviderFields() {
  const providers = (DependencyManager.getRealmData()?.authenticationProviders ?? []).filter(
    ({ name }) => name !== FACEBOOK && name !== VARNEL,
  );
  const primaryProvider = providers.find(({ name }) => name === ID) ?? providers[0];
  if (!primaryProvider) throw new Error('invalidProvider');
  return primaryProvider.fields;
}

/**
 * The lower-cased type is what makes the field comparable with FieldTypes. Marking it as a meta
 * field decides where the request body puts it.
 */
const toFormField = (field: AuthenticationField): FormField => ({
  ...field,
  fieldType: field.fieldType.toLowerCase(),
  group: field.fieldName === 'address' ? 'address' : null,
  error: false,
  value: '',
  isMetaField: true,
  testID: getFieldTestID(field.fieldName),
});

/** Returns the provider's fields and the built-in ones, in one section if they fit. */
function splitRegistration(countries: Country[]) {
  const providerFields = getProviderFields();
  const hasAddress = providerFields.some(({ fieldName }) => fieldName === 'address');
  const showCountryField = hasAddress && countries.length > 0;
  const count = providerFields.length + REGISTER_FIELDS.length - (showCountryField ? 0 : 1);
  // With an address field, a count of 4 still gives one section and 5 gives two.
  const fieldsPerSection = hasAddress ? 4 : 5;

  // An address field is dropped when there is no country to choose, and a built-in field replaces
  // a provider's field of the same name.
  const fields = providerFields
    .filter(({ fieldName }) => fieldName !== 'address' || showCountryField)
    .filter(({ fieldName }) => !REGISTER_FIELDS.some(field => field.fieldName === fieldName))
    .map(toFormField);
  const groups =
    count > fieldsPerSection ? [fields, REGISTER_FIELDS] : [[...fields, ...REGISTER_FIELDS]];
  return { groups, showCountryField };
}

/**
 * The mapping key becomes the field name, which the request body later looks up in the form's
 * partitions.
 */
const toPartitionField = ({ mappingKey, displayName, name }: Partition): FormField => ({
  ...PARTITION_FIELD_SIGNUP,
  fieldName: mappingKey,
  fieldLabel: displayName,
  testID: name,
});

export function prepareForm(
  isRegister: boolean,
  countries: Country[],
  partitions: Partition[],
  isReset: boolean,
): PreparedForm {
  const { groups, showCountryField } = isRegister
    ? splitRegistration(countries)
    : { groups: [isReset ? [EMAIL_FIELD_LOGIN] : LOGIN_FIELDS], showCountryField: false };

  const partition = partitions.find(({ name }) => name === SIGN_UP_PARTITION);
  const hasPartitionSection = isRegister && partition && SupportedFeatures.config.enablePartitions;
  const sections = hasPartitionSection ? [[toPartitionField(partition)], ...groups] : groups;

  // The built-in fields are in the last group, so the section count is also the password section's
  // number, counted from 1. A partition section before two groups gives 3, which is index 2 in the
  // sections.
  return {
    config: {
      formFieldsSections: sections.length,
      totalSections: sections.length,
      passwordCheckSection: isRegister ? sections.length : null,
      showCountryField,
      ...(hasPartitionSection && { partitionSections: 1 }),
    },
    fields: Object.fromEntries(sections.flat().map(field => [field.fieldName, field])),
    sections: sections.map(fields => [...new Set(fields.map(({ fieldName }) => fieldName))]),
    partitions: partition ? [partition.mappingKey] : [],
  };
}
