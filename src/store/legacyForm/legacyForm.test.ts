/*
 * Tests the registration form from its realm settings to its request body, and the validation of
 * single fields. `prepareRegistration` writes a realm and prepares the form from it; `getBody`
 * then replays actions through the real reducer and builds the body from the resulting state. No
 * saga runs, so the values in the body tests are stored without being validated.
 */
import type { Country } from '@/api/authentication';
import type { Partition } from '@/api/partitions';
import { buildConfig } from '@/config/build';
import type { AuthenticationField } from '@/config/realm';
import { SupportedFeatures } from '@/services/features';
import { overrideRealm } from '@/testing/overrideRealm';
import { setupApp } from '@/testing/setupApp';
import { FormActions } from './actions';
import { prepareNewFields } from './addressFields';
import { EMAIL_FIELD_LOGIN } from './fields';
import { prepareForm } from './prepareForm';
import { formInitialState, formReducer } from './reducer';
import { getRequestBody } from './requestBody';
import type { FieldValue, FormField } from './types';
import { FormValidation } from './validation';

type Name = AuthenticationField['fieldName'];

/**
 * The expected order within the last section, the same as in `REGISTER_FIELDS`.
 */
const CREDENTIALS = ['email', 'secret', 'confirmPassword'];
const MALTA: Country = { iso3166alpha2: 'MT', name: 'Malta', addressRequiredFields: [] };
/**
 * The form uses the mapping key `clb` as the field name, and the body uses it as the key in
 * `partitionData`.
 */
const TEAM: Partition = {
  name: 'TEAM',
  mappingKey: 'clb',
  displayName: 'Team',
  minOptions: 0,
  maxOptions: 1,
  options: { items: [], pagingResponse: { lastSeen: '', moreDataAvailable: false } },
};

async function prepareRegistration(
  names: Name[],
  countries = [MALTA],
  partitions: Partition[] = [],
) {
  const fields = names.map(
    (fieldName, order): AuthenticationField => ({
      fieldName,
      order,
      fieldType: fieldName === 'address' ? 'ADDRESS' : 'TEXT',
      fieldLabel: fieldName,
      invalidMessageLabel: 'isInvalid',
      isRequiredMessageLabel: 'isRequired',
      required: false,
      serverValidated: false,
    }),
  );
  // The form takes its fields from the realm, so the override must finish before `prepareForm`
  // runs.
  await overrideRealm({ authenticationProviders: [{ name: 'ID', order: 0, fields }] });
  return prepareForm(true, countries, partitions, false);
}

beforeAll(async () => {
  await setupApp();
  // A plain assignment, which `restoreAllMocks` does not undo, so it holds for every test below.
  SupportedFeatures.config.enablePartitions = true;
});
// Also puts back the realm replaced by `jest.replaceProperty`, which would otherwise leak into
// later tests.
afterEach(() => jest.restoreAllMocks());

const MANY: Name[] = ['firstName', 'lastName', 'birthDate', 'gender', 'phoneNumber', 'address'];

// Three plain fields still share a section with the credentials, while a fourth moves them all to
// their own. An address does so even with one other field, but without countries it is dropped and
// `fullName` joins the credentials. Partitions come first, and a configured `email` is not added
// twice.
test.each<[Name[], Country[], Partition[], string[][]]>([
  [[], [MALTA], [], [CREDENTIALS]],
  [['fullName', 'address'], [MALTA], [], [['fullName', 'address'], CREDENTIALS]],
  [['fullName', 'address'], [], [], [['fullName', ...CREDENTIALS]]],
  [['fullName', 'address'], [MALTA], [TEAM], [['clb'], ['fullName', 'address'], CREDENTIALS]],
  [MANY.slice(0, 3), [], [], [[...MANY.slice(0, 3), ...CREDENTIALS]]],
  [MANY.slice(0, 4), [], [], [MANY.slice(0, 4), CREDENTIALS]],
  [MANY, [MALTA], [], [MANY, CREDENTIALS]],
  [['email'], [], [], [CREDENTIALS]],
])('sections of a registration with %j (%#)', async (names, countries, partitions, sections) => {
  // The credentials come last, so the password check has the number of the last section, counted
  // from 1.
  const count = sections.length;
  expect(await prepareRegistration(names, countries, partitions)).toMatchObject({
    sections,
    config: { formFieldsSections: count, totalSections: count, passwordCheckSection: count },
  });
});

describe('the request body of a registration', () => {
  const credentials = { email: 'ada@velk.example', secret: 'Ada-1815' };
  const filled = { fullName: 'Ada', phoneNumber: '+44 20 7946', address: 'GB', line1: 'Elm St' };

  async function getBody(values: Record<string, FieldValue>, countries: Country[] = []) {
    // Malta is always passed here so that the address field exists. The `countries` argument
    // reaches only `getRequestBody`.
    const form = await prepareRegistration(['fullName', 'phoneNumber', 'address'], [MALTA], [TEAM]);
    const addressRequiredFields = prepareNewFields({
      addressRequiredFields: [{ fieldName: 'line1' }],
    });
    // The order matters: `line1` is not part of the prepared form, so its field is added before
    // the values are set.
    const actions = [
      FormActions.createFormFulfilled(form),
      FormActions.addFieldsFulfilled({ addressRequiredFields }),
      ...Object.entries({ ...credentials, confirmPassword: 'Ada-1815', ...values }).map(
        ([fieldName, value]) => FormActions.validateFieldFulfilled({ fieldName, value }),
      ),
    ];
    return getRequestBody(actions.reduce(formReducer, formInitialState), countries, true);
  }

  test('leaves out the confirmation, empty optional fields and a bare calling code', async () => {
    // `toEqual` ignores keys that are undefined, so this proves that no other key has a value.
    expect(await getBody({ phoneNumber: '+44 ' })).toEqual(credentials);
  });

  test('nests the profile, the address and the partition', async () => {
    // The spaces in the phone number are removed, and the country code moves into the address
    // object beside `line1`.
    expect(await getBody({ ...filled, clb: ['kestrel'] })).toEqual({
      ...credentials,
      partitionData: { clb: ['kestrel'] },
      meta_fields: {
        fullName: 'Ada',
        phoneNumber: '+44207946',
        address: { countryCode: 'GB', line1: 'Elm St' },
      },
    });
  });

  test('sends only the country where the realm has one, without address fields', async () => {
    // The form holds `GB` and a street, yet the body has only `MT`, from the country in the list.
    expect(await getBody(filled, [MALTA])).toHaveProperty('meta_fields.address', {
      countryCode: 'MT',
    });
  });

  test('has no meta fields in the rusk realm', async () => {
    // In this realm the profile fields sit at the top level, and the address key is `country`
    // instead of `countryCode`.
    jest.replaceProperty(buildConfig, 'VELK_REALM', 'vlk.rusk');
    expect(await getBody({ fullName: 'Ada', address: 'MT' }, [MALTA])).toEqual({
      ...credentials,
      fullName: 'Ada',
      address: { country: 'MT' },
    });
  });
});

// The limits are tested on both sides: 255 characters pass and 256 do not; after the calling code,
// six digits are too few, seven are enough and fourteen are too many. Spaces in a number are
// accepted, hyphens are not. A pattern that does not compile, such as "(", is ignored.
// `constructor` is a name that plain objects inherit, and it must still be treated as a field
// without rules of its own.
test.each<[string, Partial<FormField>, string, string | undefined]>([
  ['id', { required: true }, '', 'pleaseProvideYourEmail'],
  ['id', {}, 'robin@velk', 'isNotAValidEmail'],
  ['fullName', {}, 'a'.repeat(255), undefined],
  ['fullName', {}, 'a'.repeat(256), 'isTooLong'],
  ['fullName', { regexValidation: '^a$' }, '🙂', 'noEmoji'],
  ['constructor', { regexValidation: '^a$' }, '🙂', 'validEmailRequired'],
  ['gender', { regexValidation: '(' }, 'a', undefined],
  ['line1', {}, 'Straße', 'mustBePrintableAscii'],
  ['confirmPassword', {}, 'Ada-1815', undefined],
  ['confirmPassword', {}, 'Ada-1816', 'doesNotMatch'],
  ['phoneNumber', {}, '+44', undefined],
  ['phoneNumber', { required: true }, '+44 ', 'isTooShort'],
  ['phoneNumber', {}, '+44 12 34 56', 'isTooShort'],
  ['phoneNumber', {}, '+44 12 34 567', undefined],
  ['phoneNumber', {}, '+44 12345678901234', 'isTooLong'],
  ['phoneNumber', {}, '+44 123-456-789', 'phoneNumberFieldIsInvalid'],
])('validation of %s %j (%#)', (fieldName, overrides, value, error) => {
  // The overrides come last so that a row can make the field required again. The expected
  // `pleaseProvideYourEmail` and `validEmailRequired` come from this base field.
  const field = { ...EMAIL_FIELD_LOGIN, required: false, fieldName, ...overrides };
  // Only the `confirmPassword` rows depend on this value, which they must match.
  const fields = { secret: { ...field, value: 'Ada-1815' } };
  expect(FormValidation.validate(fields, field, value)).toEqual({
    isValid: !error,
    errorMessage: error,
  });
});
