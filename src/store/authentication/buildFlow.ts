/*
 * Builds the initial state of an authentication flow from a request and the data loaded for it.
 * Realm fields are expanded into form fields, joined with the extra fields of the config and laid
 * out on pages that follow the partition steps. The function only computes a new state, so the
 * countries and partitions must be loaded beforehand; empty lists simply lead to fewer options or
 * steps.
 */
import type { Country } from '@/api/authentication';
import type { Partition } from '@/api/partitions';
import { FieldNames, FieldTypes, type AuthenticationField as RealmField } from '@/config/realm';
import type { FlowRequest } from './actions';
import { initializeAddressFieldsForCountry } from './addressFields';
import { getPhoneCountryCodeDropdownOptions, setDefaultCountryAsFirst } from './countries';
import { AuthenticationFieldNameEnum, AuthenticationStepType } from './enumerations';
import { indexFields, initializeGenderFields, transformProviderField } from './fields';
import type {
  AuthenticationField,
  AuthenticationFlowState,
  AuthenticationStep,
  DropdownOption,
} from './types';

/** The maximum number of fields on a single page. */
const PAGE_SIZE = 6;

interface FieldOptions {
  countries: Country[];
  defaultCountry?: Country;
  genderOptions?: DropdownOption[];
}

/** Expands one realm field into the form fields that represent it. */
function expandField(
  field: RealmField,
  { countries, defaultCountry, genderOptions }: FieldOptions,
): AuthenticationField[] {
  if (field.fieldType === FieldTypes.ADDRESS) {
    const list = setDefaultCountryAsFirst(countries, defaultCountry);
    // Nothing is chosen yet, hence the undefined. The default country is then used only if the
    // address is required.
    const address = initializeAddressFieldsForCountry(field, list, undefined, defaultCountry);
    return Object.values(address.fields);
  }
  if (field.fieldType === FieldTypes.GENDER) {
    // A gender field cannot be filled in without options, so it is left out and does not count
    // towards the page size.
    return genderOptions ? Object.values(initializeGenderFields(genderOptions, field).fields) : [];
  }
  const input = transformProviderField(field, { isVisible: true, value: '' });
  if (field.fieldName !== FieldNames.PHONE_NUMBER) return [input];
  // Made from the same realm field as the number, so that both parts share its settings. The value
  // is a country code such as "US", not a calling code, and is empty when the client's country is
  // unknown.
  const code = transformProviderField(field, {
    fieldName: AuthenticationFieldNameEnum.PHONE_COUNTRY_CODE,
    fieldLabel: 'code',
    isVisible: true,
    value: defaultCountry?.iso3166alpha2 ?? '',
    dropdownOptions: getPhoneCountryCodeDropdownOptions(defaultCountry),
  });
  return [code, input];
}

/** The country code is omitted, because the phone number input renders it. */
const toPage = (fields: AuthenticationField[]) =>
  fields
    .filter(({ fieldName }) => fieldName !== AuthenticationFieldNameEnum.PHONE_COUNTRY_CODE)
    .sort((a, b) => (a.order ?? 0) - (b.order ?? 0))
    .map(({ fieldName }) => fieldName);

/** A flow with its steps: one for each partition, then one or two pages of fields. */
export function buildFlow(
  { config, provider, genderOptions }: FlowRequest,
  options: Omit<FieldOptions, 'genderOptions'> & { partitions: Partition[] },
): AuthenticationFlowState {
  const partitions = config.withPartitionsSteps ? options.partitions : [];
  const extra = config.extraFields ?? [];
  // An extra field replaces the provider's field of the same name.
  const providerFields = (provider?.fields ?? [])
    .flatMap(field => expandField(field, { ...options, genderOptions }))
    .filter(({ fieldName }) => !extra.some(added => added.fieldName === fieldName));

  // Sorted separately, so the provider's fields stay ahead of the extra fields even when both
  // share a page.
  const pages = [toPage(providerFields), toPage(extra)];
  // The limit applies to both groups together: 3 + 3 fields share one page, while 4 + 3 are split
  // between the groups, not after the sixth field. A phone number counts once, since `toPage` has
  // dropped its country code.
  const steps: AuthenticationStep[] = [
    ...partitions.map(partition => ({ type: AuthenticationStepType.PARTITION, partition })),
    ...(pages.flat().length > PAGE_SIZE ? pages : [pages.flat()]).map(fields => ({
      type: AuthenticationStepType.FORM,
      fields,
    })),
  ];
  // `fields` also holds those that no step lists, such as the phone country code, which validation
  // looks up by name.
  return {
    config,
    fields: indexFields([...providerFields, ...extra]).fields,
    steps,
    partitions: Object.fromEntries(partitions.map(({ mappingKey }) => [mappingKey, []])),
    isSubmitting: false,
  };
}
