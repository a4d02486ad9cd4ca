/*
 * Checks how edits change a form: which error a field ends up with, which fields are shown and
 * what values they keep. The flow comes from the real `buildFlow`, and `fill` replays a list of
 * edits on it through `updateField`, so the order within a list matters. The tests then read the
 * resulting fields, or pass the flow on to `FormValidator` to check a single value or a whole
 * step.
 */
import type { Country } from '@/api/authentication';
import type { AuthenticationField as RealmField } from '@/config/realm';
import { buildFlow } from './buildFlow';
import { updateField } from './editFlow';
import type { AuthenticationFieldNameEnum as FieldName } from './enumerations';
import { FormValidator } from './FormValidator';
import { getEmailField, getRegisterPasswordConfirmField, getRegisterPasswordField } from './fields';

/**
 * `more` is spread last, so it can override any default. The two message labels differ so that a
 * test can tell a missing value from a rejected one.
 */
const realmField = (
  fieldName: RealmField['fieldName'],
  fieldType: RealmField['fieldType'],
  more?: Partial<RealmField>,
): RealmField => ({
  fieldName,
  fieldType,
  fieldLabel: fieldName,
  invalidMessageLabel: 'invalid',
  isRequiredMessageLabel: 'required',
  order: 0,
  required: true,
  serverValidated: false,
  ...more,
});

/**
 * Without codes the list of acceptable values is empty, which is how the AU entry gets a text
 * input instead of a dropdown.
 */
const states = (...codes: string[]) => ({
  fieldName: 'administrativeLevel1',
  acceptableValues: codes.map(value => ({ value, displayName: value })),
});
/**
 * The three countries differ in what they ask for: US has states and a postal code, CA has states
 * but no postal code, and AU has a state without a list to choose from.
 */
const countries: Country[] = [
  {
    iso3166alpha2: 'US',
    name: 'US',
    addressRequiredFields: [states('AL', 'AK'), { fieldName: 'postalCode' }],
  },
  { iso3166alpha2: 'CA', name: 'CA', addressRequiredFields: [states('ON')] },
  { iso3166alpha2: 'AU', name: 'AU', addressRequiredFields: [states()] },
];
const realmAddressField = realmField('address', 'ADDRESS');

/**
 * The phone pattern accepts +44 numbers alone, so the outcome depends on the chosen country code
 * as well as on the digits: "1" with GB is checked as "+441" and passes, with FR as "+331" and
 * fails.
 */
function fill(edits: [FieldName, string][], isPhoneRequired = true) {
  const fields = [
    realmField('firstName', 'TEXT'),
    realmField('gender', 'GENDER'),
    realmField('phoneNumber', 'TEXT', {
      required: isPhoneRequired,
      regexValidation: '^\\+44\\d+$',
    }),
    realmAddressField,
  ];
  const extraFields = [
    getEmailField(),
    getRegisterPasswordField(),
    getRegisterPasswordConfirmField(),
  ];
  const flow = buildFlow(
    {
      flowId: '',
      provider: { name: 'ID', order: 0, fields },
      config: { providerName: 'ID', extraFields },
      genderOptions: [],
    },
    { countries, partitions: [] },
  );
  // Each edit gets the flow that the previous one returned, so a later edit can correct or reset
  // an earlier one.
  return edits.reduce(
    (current, [fieldName, value]) =>
      updateField(current, { fieldName, value }, { realmAddressField, countries }),
    flow,
  );
}

// The columns are a description, the field to inspect, its expected message and the edits. An
// expected `undefined` means no error. The inspected field need not be the one edited last:
// choosing a phone country code changes the error of the phone number.
test.each<[string, FieldName, string | undefined, [FieldName, string][]]>([
  ['63 characters', 'firstName', undefined, [['firstName', 'a'.repeat(63)]]],
  ['64 characters', 'firstName', 'isTooLong', [['firstName', 'a'.repeat(64)]]],
  ['an emoji', 'firstName', 'noEmoji', [['firstName', 'Ada 😀']]],
  ['nothing', 'email', 'pleaseProvideYourEmail', [['email', '']]],
  ['three characters', 'password', 'isTooShort', [['password', 'abc']]],
  [
    'another password',
    'passwordConfirm',
    'passwordsDontMatch',
    [
      ['password', 'abcd'],
      ['passwordConfirm', 'abce'],
    ],
  ],
  [
    'the password, once that is corrected,',
    'passwordConfirm',
    undefined,
    [
      ['password', 'abce'],
      ['passwordConfirm', 'abcd'],
      ['password', 'abcd'],
    ],
  ],
  ['no code', 'phoneNumber', 'phoneNumberRequiredCountryCode', [['phoneNumber', '1']]],
  [
    'only a code',
    'phoneNumber',
    'required',
    [
      ['phoneCountryCode', 'GB'],
      ['phoneNumber', ''],
    ],
  ],
  [
    'a code chosen later',
    'phoneNumber',
    undefined,
    [
      ['phoneNumber', '1'],
      ['phoneCountryCode', 'GB'],
    ],
  ],
  [
    'a rejected code',
    'phoneNumber',
    'invalid',
    [
      ['phoneNumber', '1'],
      ['phoneCountryCode', 'FR'],
    ],
  ],
])('%s in %s gives the error %s', (_, name, message, edits) => {
  // The message counts only while `error` is set, because `updateField` leaves an old message in
  // place when a value becomes valid.
  const field = fill(edits).fields[name];
  expect(field?.error ? field.errorMessage : undefined).toBe(message);
});

test('an optional phone number may be empty, although its pattern needs digits', () => {
  expect(FormValidator.validate(fill([], false), 'phoneNumber', '').error).toBe(false);
});

test('the free-text gender is shown and validated only for "other"', () => {
  // Step 0 is validated as if submitted, hence the SUBMIT trigger on the visible text field. Its
  // value is still empty, so it fails for "other".
  const check = (gender: string) =>
    FormValidator.validateStep(fill([['genderDropdown', gender]]), 0).flow.fields.genderText;
  expect(check('other')).toMatchObject({
    isVisible: true,
    error: true,
    validationTrigger: 'SUBMIT',
  });
  expect(check('male')).toMatchObject({ isVisible: false, error: false });
});

test('another country resets the address, and the same country keeps it', () => {
  // The address is filled in for US first, so the last edit either repeats that country or
  // replaces it.
  const choose = (code: string) =>
    fill([
      ['addressCountryCode', 'US'],
      ['administrativeLevel1', 'AK'],
      ['postalCode', '99501'],
      ['addressCountryCode', code],
    ]).fields;
  // Choosing US again equals the stored value, so `updateField` skips the reset and "99501"
  // survives.
  expect(choose('US').postalCode).toMatchObject({ value: '99501', isVisible: true });
  expect(choose('CA')).toMatchObject({
    addressCountryCode: { value: 'CA' },
    administrativeLevel1: { value: '', fieldType: 'DROPDOWN', dropdownOptions: [{ value: 'ON' }] },
    postalCode: { value: '', isVisible: false },
  });
  expect(choose('AU').administrativeLevel1).toMatchObject({ fieldType: 'TEXT', isVisible: true });
});
