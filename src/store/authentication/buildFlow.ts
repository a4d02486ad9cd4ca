import type { Country } from '@/api/authentication';
import type { Partition } from '@/api/partitions';
import { FieldNames, FieldTypes, type AuthenticationField as RealmField } from '@/config/realm';
import type { FlowRequest } from './actions';
import { initializeAddressFieldsForCountry } from './addressFields';
import { getPhoneCountryCodeDropdownOptions, setDefaultCountryAsFirst } from './countries';
import { AuthenticationFieldNameEnum, AuthenticationStepType } from './enumerations';
import { initializeGenderFields, listed, transformProviderField } from './fields';
import type {
  AuthenticationField,
  AuthenticationFlowState,
  AuthenticationStep,
  DropdownOption,
} from './types';

/** The most fields that stand on one page. */
const PAGE_SIZE = 6;

interface Choices {
  countries: Country[];
  defaultCountry?: Country;
  genderOptions?: DropdownOption[];
}

/** What the app asks for in place of one field of the realm's. */
function fieldsFor(
  field: RealmField,
  { countries, defaultCountry, genderOptions }: Choices,
): AuthenticationField[] {
  if (field.fieldType === FieldTypes.ADDRESS) {
    const list = setDefaultCountryAsFirst(countries, defaultCountry);
    const address = initializeAddressFieldsForCountry(field, list, undefined, defaultCountry);
    return Object.values(address.fields);
  }
  if (field.fieldType === FieldTypes.GENDER) {
    return genderOptions ? Object.values(initializeGenderFields(genderOptions, field).fields) : [];
  }
  const asked = transformProviderField(field, { isVisible: true, value: '' });
  if (field.fieldName !== FieldNames.PHONE_NUMBER) return [asked];
  const code = transformProviderField(field, {
    fieldName: AuthenticationFieldNameEnum.PHONE_COUNTRY_CODE,
    fieldLabel: 'code',
    isVisible: true,
    value: defaultCountry?.iso3166alpha2 ?? '',
    dropdownOptions: getPhoneCountryCodeDropdownOptions(defaultCountry),
  });
  return [code, asked];
}

/** The names in the order of a page. The phone number's input shows its country code too. */
const pageOf = (fields: AuthenticationField[]) =>
  fields
    .filter(({ fieldName }) => fieldName !== AuthenticationFieldNameEnum.PHONE_COUNTRY_CODE)
    .sort((a, b) => (a.order ?? 0) - (b.order ?? 0))
    .map(({ fieldName }) => fieldName);

/** A flow with its steps: one for each partition, then one or two pages of fields. */
export function buildFlow(
  { config, provider, genderOptions }: FlowRequest,
  choices: Omit<Choices, 'genderOptions'> & { partitions: Partition[] },
): AuthenticationFlowState {
  const partitions = config.withPartitionsSteps ? choices.partitions : [];
  const extra = config.extraFields ?? [];
  // A field that the app adds takes the place of the provider's field of that name.
  const own = (provider?.fields ?? [])
    .flatMap(field => fieldsFor(field, { ...choices, genderOptions }))
    .filter(({ fieldName }) => !extra.some(added => added.fieldName === fieldName));

  const pages = [pageOf(own), pageOf(extra)];
  const steps: AuthenticationStep[] = [
    ...partitions.map(partition => ({ type: AuthenticationStepType.PARTITION, partition })),
    ...(pages.flat().length > PAGE_SIZE ? pages : [pages.flat()]).map(fields => ({
      type: AuthenticationStepType.FORM,
      fields,
    })),
  ];
  return {
    config,
    fields: listed([...own, ...extra]).fields,
    steps,
    partitions: Object.fromEntries(partitions.map(({ mappingKey }) => [mappingKey, []])),
    isSubmitting: false,
  };
}
