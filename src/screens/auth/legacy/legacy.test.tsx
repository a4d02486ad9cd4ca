import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getSessionUser } from '@/auth';
import type { AuthenticationProvider, RealmDocument } from '@/config/realm';
import { signUpFields } from '@/config/realm/signUpFields';
import { Screens } from '@/config/screens';
import { NavigationState, type ScreenTarget } from '@/navigation';
import { alert } from '@/platform/alert/index.scripted';
import { back } from '@/platform/back/index.scripted';
import { links } from '@/platform/links/index.scripted';
import { DynamicModules } from '@/platform/modules/index.scripted';
import { googleStandIn } from '@/platform/modules/standIns';
import { navigation } from '@/platform/navigation/index.scripted';
import { storage } from '@/platform/storage/index.scripted';
import { StorageKeys } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import { getLabel, type LabelKey } from '@/services/translations';
import { getStore } from '@/store';
import { backend } from '@/testing/backend';
import { overrideRealm } from '@/testing/overrideRealm';
import { press, renderAuthScreens, settle, type } from '@/testing/renderAuthScreens';
import { setupApp } from '@/testing/setupApp';

const ROBIN = { id: 'robin@velk.example', secret: 'Robin-1234' };
const { LOGIN, LOGIN_OPTIONS, PASSWORD_RESET, REGISTER, WELCOME } = Screens;

const providers = (...names: AuthenticationProvider['name'][]) => ({
  authenticationProviders: names.map((name, order) => ({ name, order, fields: [] })),
});
const withFields = (fields: AuthenticationProvider['fields']): Partial<RealmDocument> => ({
  authenticationProviders: [{ name: 'ID', order: 0, fields }],
});

async function setup(realm: Partial<RealmDocument> = {}) {
  await setupApp();
  alert.shown.length = 0;
  await overrideRealm({
    appSettings: { ANDROID: { enableNewAuthflow: 'DISABLED' } },
    ...providers('ID'),
    allowSelfregistration: true,
    fullGuestAccess: 'ALLOWED',
    requiresConfirmation: false,
    showWelcomeScreen: true,
    signupWithConsent: false,
    ...realm,
  });
  SupportedFeatures.config.enablePartitions = false;
}

const getPosts = async (path: string) =>
  (await backend.requests())
    .filter(request => request.method === 'POST' && request.path === path)
    .map(({ body }) => body);
const getValue = (testID: string) => screen.getByTestId(testID).props.value;
const expectAlert = (key: LabelKey) =>
  expect(alert.shown.splice(0)).toMatchObject([{ message: getLabel(key) }]);

async function expectSignedIn(provider = 'ID') {
  await waitFor(() => expect(getSessionUser()?.apr).toBe(provider));
  await settle();
}

async function pressButton(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

/** Picks an option in the sheet that the field opens. */
async function choose(testID: string, value: string) {
  await press(testID);
  const sheet = navigation.tree().overlays.at(-1);
  const { options, onChange } = Object(sheet?.props);
  await act(() => navigation.dismissOverlay(String(sheet?.id)));
  act(() => onChange(options.find((option: { value: string }) => option.value === value)));
}

function fillLogin({ id, secret } = ROBIN) {
  type('FORM_EMAIL', id);
  type('FORM_PASSWORD', secret);
}

function fillRegistration(id = 'ada@velk.example') {
  fillLogin({ id, secret: 'Ada-1815' });
  type('FORM_PASSWORDCONFIRM', 'Ada-1815');
}

const LINKS = {
  forgot: 'NAVIGATE_TO_FORGOT_PASSWORD_SCREEN',
  login: 'NAVIGATE_TO_SIGN_IN_SCREEN',
  signUp: 'NAVIGATE_TO_SIGN_UP_SCREEN',
  cancel: 'CANCEL_BUTTON',
};

test.each<[ScreenTarget, Partial<RealmDocument>, string]>([
  [{ screen: WELCOME }, { fullGuestAccess: 'DISALLOWED' }, 'login signUp'],
  [{ screen: LOGIN_OPTIONS }, {}, 'cancel'],
  [{ screen: LOGIN_OPTIONS }, { showWelcomeScreen: false }, 'signUp cancel'],
  [{ screen: LOGIN }, {}, 'forgot signUp cancel'],
  [{ screen: LOGIN }, { allowSelfregistration: false }, 'forgot cancel'],
  [{ screen: LOGIN, passProps: { provider: 'QIRO' } }, {}, 'cancel'],
  [{ screen: REGISTER }, {}, 'login cancel'],
])('the footer of %j with %j has: %s', async (target, realm, expected) => {
  await setup(realm);
  await renderAuthScreens(target);
  const shown = Object.entries(LINKS).filter(([, testID]) => screen.queryByTestId(testID));
  expect(shown.map(([name]) => name).join(' ')).toBe(expected);
});

describe('login', () => {
  test('back does nothing, and cancel drops the deferred destination and the password', async () => {
    await setup();
    await renderAuthScreens({ screen: LOGIN });
    NavigationState.setAppStartCb(() => {});
    fillLogin();
    await act(async () => void back.press());
    expect(navigation.top()?.name).toBe(LOGIN);
    await press('CANCEL_BUTTON');
    expect(navigation.top()?.name).toBe('home');
    expect(NavigationState.getAppStartCb()).toBeFalsy();
    expect(JSON.stringify(getStore().getState())).not.toContain(ROBIN.secret);
  });

  test('an error waits for the end of editing, unless a submit found it', async () => {
    await setup();
    await renderAuthScreens({ screen: LOGIN });
    const email = screen.getByTestId('FORM_EMAIL');
    fireEvent(email, 'focus');
    type('FORM_EMAIL', 'robin');
    expect(email.props['aria-invalid']).toBe(false);
    await press('SUBMIT_BUTTON');
    expect(await screen.findByTestId('ISNOTAVALIDEMAIL')).toBeTruthy();
    expect(await screen.findByTestId('PASSWORDREQUIRED')).toBeTruthy();
    expect(await getPosts('/login')).toEqual([]);
  });

  test.each<[RealmDocument['fullGuestAccess'], object, LabelKey]>([
    ['ALLOWED', { status: 404, body: { status: 404 } }, 'failedAuthentication'],
    ['DISALLOWED', { status: 504, body: { status: 504 } }, 'gatewayTimeout'],
    ['ALLOWED', { status: 200, body: {} }, 'sorrySomethingWentWrong'],
  ])('with guests %s, a retry follows %j', async (fullGuestAccess, response, message) => {
    await setup({ fullGuestAccess });
    await renderAuthScreens({ screen: LOGIN });
    await backend.override('POST', '/login', { ...response, times: 1 });
    fillLogin();
    await press('SUBMIT_BUTTON');
    expectAlert(message);

    await press('SUBMIT_BUTTON');
    await expectSignedIn();
    expect(JSON.stringify(getStore().getState())).not.toContain(ROBIN.secret);
  });

  test('a submit waits for the form to be stored, with what was typed until then', async () => {
    await setup();
    await renderAuthScreens({ screen: WELCOME });
    await backend.override('GET', '/consent-prompt', { status: 500 });
    fireEvent.press(screen.getByTestId(LINKS.login));
    await act(async () => {});
    fillLogin();
    fireEvent.press(screen.getByTestId('SUBMIT_BUTTON'));
    expect(getStore().getState().data.form.config).toBeNull();
    await expectSignedIn();
    expect(await getPosts('/login')).toEqual([ROBIN]);
    // Only a registration has an address.
    expect(await backend.requestsTo('/country-codes')).toEqual([]);
  });

  test('a late response to another form neither covers the login nor empties its password', async () => {
    await setup();
    await renderAuthScreens({ screen: PASSWORD_RESET });
    await backend.override('POST', '/reset-password/create', { delayMs: 1000 });
    type('FORM_EMAIL', ROBIN.id);
    fireEvent.press(screen.getByTestId('SUBMIT_BUTTON'));
    await backend.waitForArrival('/reset-password/create', 1);
    fireEvent.press(screen.getByTestId(LINKS.login));
    await act(async () => {});
    fillLogin();
    await settle();
    expect(getValue('FORM_PASSWORD')).toBe(ROBIN.secret);
  });

  test('the return key submits once', async () => {
    await setup();
    await renderAuthScreens({ screen: LOGIN });
    fillLogin();
    for (const _ of [1, 2]) fireEvent(screen.getByTestId('FORM_PASSWORD'), 'submitEditing');
    await expectSignedIn();
    expect(await getPosts('/login')).toEqual([ROBIN]);
  });

  test('a sign-in leaves the partition picker to the main layout', async () => {
    await setup();
    SupportedFeatures.config.enablePartitions = true;
    await renderAuthScreens({ screen: LOGIN });
    fillLogin();
    await press('SUBMIT_BUTTON');
    await expectSignedIn();
    expect(storage.entries.get(StorageKeys.SEEN_PARTITION_SELECT)).toBeUndefined();
  });

  test('a VPN blocks the request, until it is off and the form is opened again', async () => {
    await setup();
    const fields = [{ fieldName: 'privacy', fieldType: 'TEXT' }];
    const blocked = { body: { fields, usingVpnOnDisallowingRealm: true }, times: 1 };
    await backend.override('GET', '/consent-prompt', blocked);
    await renderAuthScreens({ screen: LOGIN });
    fillLogin();
    await press('SUBMIT_BUTTON');
    expectAlert('vpnErrorMessage');
    expect(await getPosts('/login')).toEqual([]);

    screen.unmount();
    await backend.override('GET', '/consent-prompt', { body: { fields } });
    await renderAuthScreens({ screen: LOGIN });
    fillLogin();
    await press('SUBMIT_BUTTON');
    await expectSignedIn();
  });
});

describe('providers', () => {
  async function openOptions(...names: AuthenticationProvider['name'][]) {
    await setup(providers(...names));
    SupportedFeatures.config.enableGoogleLogin = true;
    await renderAuthScreens({ screen: LOGIN_OPTIONS });
  }

  test('forms come first, and unavailable providers are left out', async () => {
    await openOptions('GOOGLE', 'APPLE_ID', 'ADOBE', 'ID', 'RUSK');
    const rows = screen.getAllByRole('button', { name: /Continue with/ });
    expect(rows.map(row => row.props.accessibilityLabel).join()).toMatch(
      /^[^,]*Email,[^,]*RUSK,[^,]*Google$/,
    );
    await pressButton(/RUSK/);
    fillLogin();
    await press('SUBMIT_BUTTON');
    await expectSignedIn('RUSK');
    expect(await getPosts('/login/auth-provider/RUSK')).toEqual([ROBIN]);
  });

  test('a new social account is offered linking, which can be skipped after a failure', async () => {
    DynamicModules.bundled.google = googleStandIn(async () => 'kim');
    await openOptions('ID', 'GOOGLE');
    await pressButton(/Google/);
    expect(screen.queryByTestId(LINKS.cancel)).toBeNull();
    const conflict = { status: 409, body: { status: 409 }, times: 1 };
    await backend.override('POST', '/login/social/google', conflict);
    fillLogin();
    await press('SUBMIT_BUTTON');
    expectAlert('accountAlreadyLinked');

    await press('SKIP_ACCOUNT_LINK');
    await expectSignedIn('GOOGLE');
  });

  test.each([
    [{ url: 'http://operator.example/login' }, ['http://operator.example/login']],
    [{ url: 'intent://operator' }, []],
    [{}, []],
  ])('the operator response %j opens %j, or else an alert', async (body, opened) => {
    await openOptions('ID', 'VARNEL');
    await backend.override('GET', '/login/oauth2/varnel/login-url', { body });
    await press('VARNEL_LOGIN_BUTTON');
    expect(links.opened.splice(0)).toEqual(opened);
    if (opened.length === 0) expectAlert('sorrySomethingWentWrong');
    expect(screen.getByRole('button', { name: /Mobile Connect/ })).toBeTruthy();
  });
});

describe('registration', () => {
  const getAddress = () => {
    const { administrativeLevel1, line1, postalCode } = getStore().getState().data.form.fields;
    return [administrativeLevel1?.value, line1?.value, postalCode?.value];
  };

  test('another country or state clears the address, and the same one keeps it', async () => {
    await setup(withFields(signUpFields));
    await renderAuthScreens({ screen: REGISTER });
    await choose('FORM_ADMINISTRATIVELEVEL1', 'AK');
    type('FORM_POSTALCODE', '99501');
    await choose('FORM_ADDRESS', 'US');
    await choose('FORM_ADMINISTRATIVELEVEL1', 'AK');
    expect(getAddress()).toEqual(['AK', undefined, '99501']);

    await choose('FORM_ADMINISTRATIVELEVEL1', 'AL');
    expect(getAddress()).toEqual(['AL', undefined, '']);
    expect(getValue('FORM_POSTALCODE')).toBe('');

    type('FORM_POSTALCODE', '35004');
    await choose('FORM_ADDRESS', 'GB');
    expect(getAddress()).toEqual([undefined, undefined, undefined]);
    expect(screen.queryByTestId('FORM_ADMINISTRATIVELEVEL1')).toBeNull();
    await press('FORM_SECTION_ITEM_2');
    expect(await screen.findByTestId('LINE1FIELDISREQUIRED')).toBeTruthy();
  });

  test('the state is typed where the country lists none', async () => {
    await setup(withFields(signUpFields));
    const addressRequiredFields = [{ fieldName: 'administrativeLevel1', required: true }];
    const countries = [{ iso3166alpha2: 'BR', name: 'Brazil', addressRequiredFields }];
    await backend.override('GET', '/i18n/country-codes', {
      body: { countries, callerCountryCode: 'BR' },
    });
    await renderAuthScreens({ screen: REGISTER });
    type('FORM_ADMINISTRATIVELEVEL1', 'Bahia');
    expect(getAddress()[0]).toBe('Bahia');
  });

  test('the values survive a visit to another form and to the previous section', async () => {
    const [fullName] = signUpFields;
    if (!fullName) throw new Error('The default form has no fields');
    const gender = { ...fullName, fieldName: 'gender', fieldType: 'GENDER' } as const;
    await setup(withFields([gender, { ...fullName, fieldName: 'phoneNumber' }, ...signUpFields]));
    await renderAuthScreens({ screen: REGISTER });
    await choose('FORM_GENDER_OPTIONS', 'other');
    type('FORM_GENDER', 'male');
    type('FORM_GENDER', 'male-ish');
    type('FORM_PHONENUMBER', '20 7946 0000');
    await choose('FORM_PHONECOUNTRYCODE', 'GB');
    await choose('FORM_ADMINISTRATIVELEVEL1', 'AK');
    type('FORM_POSTALCODE', '99501');
    await press('NEXT_BUTTON');
    fillRegistration();

    await press(LINKS.login);
    fillLogin();
    await act(() => navigation.pop(String(navigation.top()?.id)));
    await settle();
    await press('BACK_BUTTON');
    expect([getValue('FORM_GENDER'), getValue('FORM_PHONENUMBER')]).toEqual([
      'male-ish',
      '20 7946 0000',
    ]);
    await press('NEXT_BUTTON');
    await press('SUBMIT_BUTTON');
    await expectSignedIn();
    expect(await getPosts('/user/')).toEqual([
      {
        email: 'ada@velk.example',
        secret: 'Ada-1815',
        meta_fields: {
          gender: 'male-ish',
          phoneNumber: '+442079460000',
          address: { countryCode: 'US', administrativeLevel1: 'AK', postalCode: '99501' },
        },
      },
    ]);
  });

  test('a taken e-mail address keeps the form, and a new password empties its confirmation', async () => {
    await setup();
    await renderAuthScreens({ screen: REGISTER });
    fillRegistration(ROBIN.id);
    await press('SUBMIT_BUTTON');
    expectAlert('validEmailRequired');
    expect(getValue('FORM_PASSWORDCONFIRM')).toBe('Ada-1815');
    type('FORM_PASSWORD', 'Ada-1816');
    await press('SUBMIT_BUTTON');
    expect(getValue('FORM_PASSWORDCONFIRM')).toBe('');
    expect(await getPosts('/user/')).toHaveLength(1);
  });

  test('consent is fetched again after a failure; confirmation starts no session', async () => {
    await setup({ signupWithConsent: true, requiresConfirmation: true });
    await backend.override('GET', '/consent-prompt', { status: 500, times: 1 });
    await renderAuthScreens({ screen: REGISTER });
    fillRegistration();
    await press('SUBMIT_BUTTON');
    expectAlert('sorrySomethingWentWrong');

    await press('SUBMIT_BUTTON');
    fireEvent(screen.getByTestId('CONSENT_ROW_CHECKBOX_TERMSANDCONDITIONS'), 'valueChange', true);
    await press('CONSENT_SUBMIT_BUTTON');
    const consentAnswers = [
      { answer: true, promptField: 'termsAndConditions' },
      { answer: false, promptField: 'marketing' },
    ];
    expect(await getPosts('/user/')).toMatchObject([{ consentAnswers }]);
    expect(navigation.top()?.name).toBe(Screens.REGISTER_CONFIRM);
    expect(getSessionUser()).toBeFalsy();

    await act(() => navigation.pop(String(navigation.top()?.id)));
    await press(LINKS.login);
    expect(navigation.top()?.name).toBe(LOGIN);
  });

  test.each([
    [1, 1, undefined, ['A']],
    [0, 1, 'SKIP_BUTTON', ['A']],
    [2, 3, 'CONTINUE_BUTTON', ['A', 'B']],
  ])('a partition of %i to %i options has the button %s', async (min, max, button, values) => {
    await setup();
    SupportedFeatures.config.enablePartitions = true;
    const pagingResponse = { lastSeen: '', moreDataAvailable: false };
    const items = ['A', 'B'].map(value => ({ value, displayName: value }));
    const team = { name: 'TEAM', mappingKey: 'clb', displayName: 'Team' };
    const partition = {
      ...team,
      minOptions: min,
      maxOptions: max,
      options: { items, pagingResponse },
    };
    await backend.override('GET', '/partition', { body: { items: [partition], pagingResponse } });
    await renderAuthScreens({ screen: REGISTER });
    expect(screen.queryByTestId(/^(SKIP|CONTINUE)_BUTTON/)?.props.testID).toBe(button);

    for (const name of values) {
      if (min > 0) await press('FORM_SECTION_ITEM_2');
      fireEvent.press(screen.getByRole('checkbox', { name }));
    }
    if (max > 1) await press('CONTINUE_BUTTON');
    await screen.findByTestId('FORM_EMAIL');
    fillRegistration();
    await press('SUBMIT_BUTTON');
    await expectSignedIn();
    expect(await getPosts('/user/')).toMatchObject([{ partitionData: { clb: values } }]);
    expect(storage.entries.get(StorageKeys.SEEN_PARTITION_SELECT)).toBe('true');
  });
});
