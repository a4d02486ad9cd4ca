/*
 * Tests the authentication store from single rules up to whole flows. Validation rules, address
 * fields and some selectors are called directly with handmade data. The other tests dispatch
 * actions to an app from `setupApp`, wait for its requests and compare the resulting state.
 * Backend overrides add delays or failures to show which data a flow waits for and how it copes
 * without it.
 */
import type { AddressField, Country } from '@/api/authentication';
import type { AuthenticationField as RealmField } from '@/config/realm';
import { HttpError } from '@/services/http';
import { initialState } from '@/store/slices';
import { setupApp } from '@/testing/setupApp';
import { waitUntil } from '@/testing/waitUntil';
import { AuthenticationActions } from './actions';
import { initializeAddressFieldsForCountry } from './addressFields';
import { Flows } from './enumerations';
import {
  getEmailField,
  getPasswordField,
  getRegisterPasswordConfirmField,
  getRegisterPasswordField,
} from './fields';
import { AuthenticationSelectors } from './selectors';
import type { AuthenticationFlowConfig } from './types';
import { FormValidationRules } from './validationRules';

/**
 * The defaults make an optional text field with order 0. Fields that share an order keep the
 * sequence in which a test lists them, because array sorting is stable.
 */
const realmField = (
  fieldName: RealmField['fieldName'],
  overrides?: Partial<RealmField>,
): RealmField => ({
  fieldName,
  fieldType: 'TEXT',
  fieldLabel: `${fieldName}Field`,
  invalidMessageLabel: `${fieldName}IsInvalid`,
  isRequiredMessageLabel: `${fieldName}IsRequired`,
  order: 0,
  required: false,
  serverValidated: false,
  ...overrides,
});

const address = (required: boolean) => realmField('address', { fieldType: 'ADDRESS', required });
const gender = realmField('gender', { fieldType: 'GENDER' });
/**
 * These three fields are added to the flows below unless a test overrides `extraFields`, and they
 * count towards the page limit of six.
 */
const credentials = [
  getEmailField(),
  getRegisterPasswordField(),
  getRegisterPasswordConfirmField(),
];
const credentialNames = ['email', 'password', 'passwordConfirm'];

/**
 * Creates a registration flow from the given provider fields and returns it once the app has no
 * requests left.
 */
async function createFlow(
  fields: RealmField[],
  config?: Partial<AuthenticationFlowConfig>,
  genderOptions?: { label: string; value: string }[],
) {
  const app = await setupApp();
  const flowId = Flows.REGISTER;
  app.dispatch(
    AuthenticationActions.createFlow({
      flowId,
      config: { providerName: 'ID', extraFields: credentials, ...config },
      provider: { name: 'ID', order: 0, fields },
      genderOptions,
    }),
  );
  // The flow is stored only after its data has been requested, so reading it earlier could give
  // undefined.
  await app.waitForRequests();
  // `flow` is the state at this moment. Tests that dispatch more actions read `app.state` again.
  return { app, flowId, flow: app.state.authentication.flows[flowId] };
}

describe('validation rules', () => {
  // Rules are compared by message and in order, since validation reports the first rule that
  // fails: an empty password must yield `passwordRequired` and not `isTooShort`.
  const messages = (rules: { errorMessage?: string }[] = []) => rules.map(it => it.errorMessage);

  test.each([
    ['sign-in password', getPasswordField(), ['passwordRequired']],
    ['new password', getRegisterPasswordField(), ['passwordRequired', 'isTooLong', 'isTooShort']],
    [
      'repeated password',
      getRegisterPasswordConfirmField(),
      ['passwordRequired', 'noEmoji', 'passwordsDontMatch'],
    ],
    ['e-mail', getEmailField(), ['pleaseProvideYourEmail', 'noEmoji', 'emailMustBeInAscii']],
  ])('%s', (_name, field, expected) => {
    expect(messages(field.validationRules)).toEqual(expected);
  });

  test('realm rules are merged in order without mutating the base rules', () => {
    const field = realmField('firstName', { required: true, regexValidation: '^[A-Z]' });
    const expected = ['firstNameIsRequired', 'noEmoji', 'isTooLong', 'firstNameIsInvalid'];
    expect(messages(FormValidationRules.getRuleset(field))).toEqual(expected);
    // The second call would return extra rules if the first had added its own to a shared base
    // list.
    expect(messages(FormValidationRules.getRuleset(field))).toEqual(expected);
  });

  // A lone "(" is an unterminated group, for which the `RegExp` constructor throws. The rule has
  // to be dropped without breaking the rest of the form.
  test('an invalid pattern from the backend is ignored', () => {
    expect(FormValidationRules.getRuleset(realmField('date', { regexValidation: '(' }))).toEqual(
      [],
    );
  });

  // The last address ends with a line break, which `%j` prints in escaped form, so the test title
  // stays on one line.
  test.each([
    ['robin@velk.example', true],
    ["o'neil.x+tv@sub.velk.example", true],
    ['robin@velk', false],
    ['robin..vale@velk.example', false],
    ['robin @velk.example', false],
    ['röbin@velk.example', false],
    ['robin@velk.example\n', false],
  ])('%j as an e-mail address: %s', (text, isValid) => {
    expect(FormValidationRules.validEmail().regex?.test(text)).toBe(isValid);
  });

  // This pattern matches the error, the opposite of the e-mail pattern above: true means that the
  // text is rejected. The first row matters because Unicode gives digits, "#" and "*" the Emoji
  // property, yet as plain characters they must pass. The others cover a single symbol, a flag
  // made of two code points, a keycap sequence and a heart without a variation selector.
  test.each([
    ['Zoë O’Neil-李 #1*', false],
    ['Robin 🏀', true],
    ['🇬🇧', true],
    ['1️⃣', true],
    ['❤', true],
  ])('%j holds an emoji: %s', (text, hasEmoji) => {
    expect(FormValidationRules.noEmoji().regex?.test(text)).toBe(hasEmoji);
  });
});

describe('address fields', () => {
  const country = (iso3166alpha2: string, ...addressRequiredFields: AddressField[]): Country => ({
    iso3166alpha2,
    name: iso3166alpha2,
    addressRequiredFields,
  });
  // Overrides the label and order of the post code and lists one state. Neither country asks for
  // `line1`, so that field stays hidden in these tests.
  const us = country(
    'US',
    { fieldName: 'postalCode', fieldLabel: 'zipCode', order: 2 },
    {
      fieldName: 'administrativeLevel1',
      acceptableValues: [{ value: 'TX', displayName: 'Texas' }],
    },
  );
  // Asks for a post code without overriding anything, and for no state.
  const de = country('DE', { fieldName: 'postalCode' });

  // The last column follows the order of creation, not `order`: the state (7) is expected before
  // the post code, although the latter has order 2 here.
  test.each([
    ['required, none chosen', true, undefined, 'US', ['administrativeLevel1', 'postalCode']],
    ['optional, none chosen', false, undefined, '', []],
    ['another chosen', true, de, 'DE', ['postalCode']],
  ])('%s', (_name, required, selected, value, shown) => {
    // The US is the default country in each case, so the second row shows that an optional address
    // ignores it.
    const { fieldNames, fields } = initializeAddressFieldsForCountry(
      address(required),
      [us, de],
      selected,
      us,
    );
    // The names do not depend on the country; only visibility does.
    expect(fieldNames).toEqual([
      'addressCountryCode',
      'administrativeLevel1',
      'postalCode',
      'line1',
    ]);
    expect(fields.addressCountryCode).toMatchObject({ value, isVisible: true });
    // Skips the country dropdown, which is visible in each case.
    expect(fieldNames.slice(1).filter(name => fields[name]?.isVisible)).toEqual(shown);
  });

  test('use the options, labels and order of the country', () => {
    const { fields } = initializeAddressFieldsForCountry(address(true), [us, de], us);
    expect(fields.administrativeLevel1?.dropdownOptions).toEqual([{ label: 'Texas', value: 'TX' }]);
    expect(fields.postalCode).toMatchObject({ fieldLabel: 'zipCode', order: 2, required: true });
  });
});

describe('flow steps', () => {
  // The shape of a form step as `buildFlow` creates it.
  const form = (...fields: string[]) => ({ type: 'form', fields });
  const names = ['firstName', 'lastName', 'fullName', 'birthDate', 'date'] as const;
  const five = names.map(name => realmField(name));

  // Three provider fields and three credentials make six, which fit on one page. A fourth provider
  // field makes seven, and the credentials move to a page of their own. With no fields at all
  // there is still one form step, an empty one. A provider's `email` gives way to the extra field
  // of that name, so it is listed once, and a gender field without options disappears.
  test.each([
    ['six fields', five.slice(0, 3), undefined, [form(...names.slice(0, 3), ...credentialNames)]],
    [
      'seven fields',
      five.slice(0, 4),
      undefined,
      [form(...names.slice(0, 4)), form(...credentialNames)],
    ],
    ['no fields', [], { extraFields: undefined }, [form()]],
    [
      'fields in their order',
      [
        realmField('firstName', { order: 2 }),
        realmField('lastName'),
        realmField('fullName', { order: 1 }),
      ],
      { extraFields: [] },
      [form('lastName', 'fullName', 'firstName')],
    ],
    [
      'a provider field that is also an extra field',
      [realmField('email')],
      {},
      [form(...credentialNames)],
    ],
    ['no gender options', [gender], {}, [form(...credentialNames)]],
  ])('%s', async (_name, fields, config, steps) => {
    expect((await createFlow(fields, config)).flow?.steps).toEqual(steps);
  });

  // Four address fields, two gender fields and one phone number make seven on the first form page,
  // so the three credentials get a second page. The phone has order 9 to place it after the post
  // code.
  test('partitions come first, an address counts as four fields, a phone as one', async () => {
    const { app, flow } = await createFlow(
      [address(true), realmField('phoneNumber', { order: 9 }), gender],
      { withPartitionsSteps: true, withConsent: true },
      [{ label: 'Other', value: 'other' }],
    );
    expect(flow?.steps).toEqual([
      ...app.state.partitions.data.map(partition => ({ type: 'partitions', partition })),
      form(
        'addressCountryCode',
        'genderDropdown',
        'genderText',
        'line1',
        'administrativeLevel1',
        'postalCode',
        'phoneNumber',
      ),
      form(...credentialNames),
    ]);
    // Nothing is selected at first, but each partition already has its list.
    expect(flow?.partitions).toEqual({ clb: [], int: [] });
    // No step lists the country code, yet the flow must hold the field, because the phone number
    // is validated and read together with it. It starts on the default country.
    expect(flow?.fields.phoneCountryCode).toMatchObject({
      value: 'US',
      dropdownOptions: expect.arrayContaining([{ label: '🇬🇧 United Kingdom (+44)', value: 'GB' }]),
    });
    // `withConsent` adds no step here; it makes the app load the consent labels.
    expect(app.state.authentication.consentLabels.data).not.toHaveLength(0);
  });
});

test('creating an existing flow keeps what the user has typed', async () => {
  const { app, flow, flowId } = await createFlow([]);
  const email = { ...getEmailField(), value: 'robin@velk.example' };
  app.dispatch(AuthenticationActions.updateFields({ flowId, fields: { email } }));
  // This request has no `extraFields`. The flow below still equals the first one apart from the
  // e-mail, so the second request must not rebuild it.
  app.dispatch(AuthenticationActions.createFlow({ flowId, config: { providerName: 'ID' } }));
  await app.waitForRequests();
  expect(app.state.authentication.flows[flowId]).toEqual({
    ...flow,
    fields: { ...flow?.fields, email },
  });
});

// The delay keeps the consent answer back while countries and partitions arrive at normal speed.
test('a flow does not wait for the consent questions', async () => {
  const app = await setupApp();
  await app.backend.override('GET', '/consent-prompt', { delayMs: 1000 });
  const config = { providerName: 'ID', withConsent: true, withPartitionsSteps: true };
  app.dispatch(AuthenticationActions.createFlow({ flowId: Flows.REGISTER, config }));
  // `waitForRequests` would also wait for the delayed consent request and hide the difference.
  await waitUntil(() => Flows.REGISTER in app.state.authentication.flows);
  // Still empty although the flow exists, which proves that the flow did not wait.
  expect(app.state.authentication.consentLabels.data).toEqual([]);
  await app.waitForRequests();
  expect(app.state.authentication.consentLabels.data).not.toEqual([]);
});

test('a flow is built without data that failed to load, and the next flow fetches it again', async () => {
  const app = await setupApp();
  for (const path of ['/i18n/country-codes', '/consent-prompt', '/partition']) {
    // `times: 1` limits the failure to one request, so the next request for the same path can
    // succeed.
    await app.backend.override('GET', path, { status: 500, times: 1 });
  }
  const config = { providerName: 'ID', withConsent: true, withPartitionsSteps: true };
  app.dispatch(AuthenticationActions.createFlow({ flowId: Flows.LOGIN, config }));
  await app.waitForRequests();
  const { flows, countries, consentLabels } = app.state.authentication;
  // Partition steps were asked for, but with no partitions loaded and no fields configured only
  // the empty form is left.
  expect(flows[Flows.LOGIN]?.steps).toEqual([{ type: 'form', fields: [] }]);
  const error = expect.any(HttpError);
  // `isFetching` has to be false again after a failure, and the error is kept beside the empty
  // data.
  expect(countries).toEqual({ data: [], isFetching: false, error });
  expect(consentLabels).toEqual({ data: [], values: [], isFetching: false, error });
  expect(app.state.partitions).toMatchObject({ data: [], isFetching: false, fetchingError: error });

  // Loads the data without creating a flow. An earlier failure must not count as loaded data, or
  // these lists would stay empty.
  app.dispatch(AuthenticationActions.prepareFlows({ config }));
  await app.waitForRequests();
  expect(app.state.authentication.countries.data).not.toHaveLength(0);
  expect(app.state.authentication.countries.defaultCountry?.iso3166alpha2).toBe('US');
  expect(app.state.partitions.data).not.toHaveLength(0);
});

// The rejection in the second row must not leave the flow submitting, as the user could then not
// try again.
test.each([
  ['succeeds', async () => {}],
  ['fails', () => Promise.reject(new Error('Already shown to the user'))],
])('a flow is submitting until onSubmit %s', async (_name, onSubmit) => {
  const { app, flowId } = await createFlow([]);
  app.dispatch(AuthenticationActions.submit({ flowId, onSubmit }));
  // Read right after the dispatch, before the promise of `onSubmit` can settle.
  expect(app.state.authentication.flows[flowId]?.isSubmitting).toBe(true);
  await app.waitForRequests();
  expect(app.state.authentication.flows[flowId]?.isSubmitting).toBe(false);
});

test('consent answers are stored before onSubmit runs', async () => {
  const app = await setupApp();
  app.dispatch(AuthenticationActions.fetchConsentLabelsRequest());
  await app.waitForRequests();
  const { getConsentLabels, getConsentAnswers } = AuthenticationSelectors;
  const values = getConsentLabels(app.state).map(field => ({ ...field, value: true }));
  // Reads the state at the moment of the call, so answers stored after the callback would be
  // missing from its result.
  const onSubmit = jest.fn(() => getConsentAnswers(app.state));
  app.dispatch(AuthenticationActions.consentSubmit({ values, onSubmit }));
  // Nothing is awaited after the dispatch: storing the answers and calling `onSubmit` both happen
  // synchronously.
  expect(onSubmit).toHaveReturnedWith(
    values.map(({ fieldName }) => ({ answer: true, promptField: fieldName })),
  );
});

// A phone number needs both parts: "GB" gives "+44" in front of the number, whose spaces are kept,
// and an empty part gives undefined. The gender text counts only when the dropdown says "other",
// so text left over from an earlier choice is ignored.
test.each([
  ['getPhoneNumber', { phoneCountryCode: 'GB', phoneNumber: '7700 900123' }, '+447700 900123'],
  ['getPhoneNumber', { phoneCountryCode: 'GB', phoneNumber: '' }, undefined],
  ['getPhoneNumber', { phoneCountryCode: '', phoneNumber: '7700' }, undefined],
  ['getGender', { genderDropdown: 'other', genderText: 'agender' }, 'agender'],
  ['getGender', { genderDropdown: 'male', genderText: 'agender' }, 'male'],
] as const)('%s of %j', (selector, values, expected) => {
  // Serves as a template for the other properties of a field; the values alone differ between the
  // cases.
  const field = getEmailField();
  const fields = Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, { ...field, value }]),
  );
  const flow = { config: { providerName: 'ID' }, fields, steps: [], partitions: {} };
  // The state is put together by hand, because the selectors are plain functions that need no
  // running app.
  const authentication = {
    ...initialState.authentication,
    flows: { [Flows.REGISTER]: { ...flow, isSubmitting: false } },
  };
  const state = { ...initialState, authentication };
  expect(AuthenticationSelectors[selector](state, Flows.REGISTER)).toBe(expected);
});
