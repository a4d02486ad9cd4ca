/*
 * Drives the auth screens from the outside: tests render a screen, type and press by test id, and
 * then check the recorded requests, the navigation tree, the shown alerts or the flows left in the
 * store. The platform is scripted and a test backend answers the requests. Setup has to run before
 * a screen opens, because the screens read the realm while rendering, and a backend override has
 * to be in place before the action that sends its request.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getSessionUser } from '@/auth';
import type { AuthenticationProvider, RealmDocument } from '@/config/realm';
import { realmDocumentSchema } from '@/config/realm/document';
import { signUpFields } from '@/config/realm/signUpFields';
import { Screens } from '@/config/screens';
import { NavigationState, type ScreenTarget } from '@/navigation';
import { alert } from '@/platform/alert/index.scripted';
import { appleSignIn } from '@/platform/appleSignIn/index.scripted';
import { back } from '@/platform/back/index.scripted';
import { DynamicModules } from '@/platform/modules/index.scripted';
import { facebookStandIn, googleStandIn } from '@/platform/modules/standIns';
import { navigation } from '@/platform/navigation/index.scripted';
import { SupportedFeatures } from '@/services/features';
import { getStore } from '@/store';
import { AuthenticationActions } from '@/store/authentication/actions';
import { backend } from '@/testing/backend';
import { overrideRealm } from '@/testing/overrideRealm';
import { press, renderAuthScreens, settle, type } from '@/testing/renderAuthScreens';
import { setupApp } from '@/testing/setupApp';
import { parse } from '@/utils/schema';

const provider: AuthenticationProvider = { name: 'ID', order: 0, fields: [] };

/**
 * Gives a realm with one ID provider, self-registration, guests and no consent. The argument is
 * spread last, so a test can override single settings. The alert list is a shared array that is
 * emptied in place, since an earlier test may have filled it.
 */
async function setup(realm: Partial<RealmDocument> = {}) {
  await setupApp();
  alert.shown.length = 0;
  await overrideRealm({
    appSettings: { ANDROID: { enableNewAuthflow: 'ENABLED' } },
    authenticationProviders: [provider],
    allowSelfregistration: true,
    fullGuestAccess: 'ALLOWED',
    signupWithConsent: false,
    ...realm,
  });
}

/**
 * The provider passed to the screen is separate from the realm's list, so a test that needs other
 * form fields hands in its own.
 */
const open = (name: 'new_login' | 'new_register' | 'new_welcome' | 'authOptions', own = provider) =>
  renderAuthScreens({ screen: name, passProps: { provider: own } });
/**
 * Only the end of the path is compared, so 'google' finds a POST to whatever path ends in that
 * word.
 */
const getPosts = async (path: string) =>
  (await backend.requests()).filter(
    request => request.method === 'POST' && request.path.endsWith(path),
  );
const getValue = (testID: string) => screen.getByTestId(testID).props.value;
const getFlows = () => getStore().getState().authentication.flows;
/**
 * The async callback makes act wait for the updates that follow the back press, and void drops the
 * value that the press returns.
 */
const pressBack = () => act(async () => void back.press());

function fillCredentials() {
  type('FORM_EMAIL', 'ada@velk.example');
  type('FORM_PASSWORD', 'Ada-1815');
  type('FORM_PASSWORDCONFIRM', 'Ada-1815');
}

describe('login', () => {
  beforeEach(() => setup());

  test('an error waits for the end of editing, unless a submit found it', async () => {
    await open(Screens.NEW_LOGIN);
    const email = screen.getByTestId('FORM_EMAIL');
    fireEvent(email, 'focus');
    type('FORM_EMAIL', 'robin');
    // The field still has the focus, so it is not marked although 'robin' is no valid address.
    expect(email.props['aria-invalid']).toBe(false);
    await press('SUBMIT_BUTTON');
    expect(await screen.findByTestId('EMAILMUSTBEINASCII')).toBeTruthy();
    // Typing again removes the mark that the submit had set, and leaving the field brings it back,
    // because 'robin@' is still invalid.
    type('FORM_EMAIL', 'robin@');
    expect(email.props['aria-invalid']).toBe(false);
    fireEvent(email, 'blur');
    expect(email.props['aria-invalid']).toBe(true);
    await press('FORM_EMAIL_CLEAR');
    expect(email.props).toMatchObject({ value: '', 'aria-invalid': false });
    // The only submit was made with an invalid address, so nothing may have reached the backend.
    expect(await getPosts('/login')).toEqual([]);
  });

  test('a double submit sends one request, and a failure keeps the values', async () => {
    await open(Screens.NEW_LOGIN);
    type('FORM_EMAIL', 'robin@velk.example');
    type('FORM_PASSWORD', 'Mistyped');
    // Both events are fired without waiting in between, so the second one comes while the first
    // login is still pending. Waiting after the first would let it finish and test nothing.
    fireEvent(screen.getByTestId('FORM_PASSWORD'), 'submitEditing');
    fireEvent(screen.getByTestId('FORM_PASSWORD'), 'submitEditing');
    await settle();
    expect(await getPosts('/login')).toHaveLength(1);
    expect(alert.shown).toHaveLength(1);
    expect(getValue('FORM_PASSWORD')).toBe('Mistyped');
  });

  test('a password reset leads back, and Cancel drops the flow and the pending action', async () => {
    await open(Screens.NEW_LOGIN);
    await press('NAVIGATE_TO_FORGOT_PASSWORD_SCREEN');
    type('FORM_EMAIL', 'robin@velk.example');
    await press('SUBMIT_BUTTON');
    expect(await getPosts('/reset-password/create')).toMatchObject([
      { body: { id: 'robin@velk.example' } },
    ]);
    await press('PASSWORD_RESET_CONFIRM_BUTTON');
    // The button pops past the reset form, straight to the login that opened it.
    expect(navigation.top()?.name).toBe(Screens.NEW_LOGIN);

    // Cancel needs a pending action to clear, or the check for a falsy callback would pass without
    // it.
    NavigationState.setAppStartCb(() => {});
    await press('CANCEL_BUTTON');
    expect(navigation.tree().modals).toEqual([]);
    expect(NavigationState.getAppStartCb()).toBeFalsy();
    // Neither the login flow nor the one of the password reset may outlive its screen.
    expect(getFlows()).toEqual({});
  });
});

// Runs the same race on two reset screens, of which only the first is given a provider.
test.each<ScreenTarget>([
  { screen: Screens.NEW_PASSWORD_RESET, passProps: { provider } },
  { screen: Screens.PASSWORD_RESET },
])('$screen opens no confirmation once the user has left', async target => {
  await setup();
  // The delay leaves time to close the modals after the request has arrived and before its answer
  // does.
  await backend.override('POST', '/reset-password/create', { delayMs: 100 });
  await renderAuthScreens(target);
  type('FORM_EMAIL', 'robin@velk.example');
  // fireEvent returns at once, so the test can go on while the request is under way.
  fireEvent.press(screen.getByTestId('SUBMIT_BUTTON'));
  await backend.waitForArrival('/reset-password/create', 1);
  await act(() => navigation.dismissAllModals());
  await settle();
  // A confirmation opened by the late answer would be on top instead of 'home'.
  expect(navigation.top()?.name).toBe('home');
});

describe('registration', () => {
  // Adds the partition steps that come before the e-mail address and password in the form.
  const PARTITIONED = {
    optionalPartitionsStatus: 'ENABLED',
    partitionSettings: { status: 'PARTITIONED' },
  } as const;
  const choose = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));

  test('goes through partitions and consent to the confirmation', async () => {
    await setup({
      ...PARTITIONED,
      fullGuestAccess: 'DISALLOWED',
      requiresConfirmation: true,
      signupWithConsent: true,
    });
    await open(Screens.NEW_REGISTER);
    // Next stays blocked until a partition is chosen.
    expect(screen.getByTestId('NEXT_BUTTON')).toBeDisabled();
    choose('Eastmere');
    choose('Larkhill');
    await press('FORM_SECTION_ITEM_2');
    // The form is past step 0, where Register stops offering the login link.
    expect(screen.queryByTestId('NAVIGATE_TO_SIGN_IN_SCREEN')).toBeNull();
    await press('SKIP_BUTTON');
    fillCredentials();

    await press('SUBMIT_BUTTON');
    // Going back closes the consent pop-up but not the form behind it, so the password is still
    // there for the second submit.
    await pressBack();
    expect(getValue('FORM_PASSWORD')).toBe('Ada-1815');
    await press('SUBMIT_BUTTON');
    // Ticking the terms is enough to enable the button. The marketing question stays unticked and
    // is sent as false.
    expect(screen.getByTestId('CONSENT_SUBMIT_BUTTON')).toBeDisabled();
    fireEvent(screen.getByTestId('CONSENT_ROW_CHECKBOX_TERMSANDCONDITIONS'), 'valueChange', true);
    await press('CONSENT_SUBMIT_BUTTON');

    // The form was submitted twice, but the account request waits for the consent, so exactly one
    // may have been sent.
    const [request, ...others] = await getPosts('/user');
    expect(others).toEqual([]);
    expect(JSON.stringify(request?.body)).toMatch(/"clb":\["larkhill"\]/);
    expect(request?.body).toMatchObject({
      consentAnswers: [
        { promptField: 'termsAndConditions', answer: true },
        { promptField: 'marketing', answer: false },
      ],
    });
    expect(navigation.top()?.name).toBe(Screens.NEW_REGISTER_CONFIRM);
    // There is nothing behind the sign-in without guests.
    expect(screen.queryByTestId('CANCEL_BUTTON')).toBeNull();
    // Flows can stay in the store after their screen is gone, so the whole store branch is
    // searched for the password and not just its own field.
    expect(JSON.stringify(getFlows())).not.toContain('Ada-1815');
  });

  test('leaving from a partition step keeps the e-mail address but no password', async () => {
    await setup(PARTITIONED);
    // A failed sign-up keeps the form and its values, which is the state that the user then
    // leaves.
    await backend.override('POST', '/user', { status: 500 });
    await open(Screens.NEW_REGISTER);
    choose('Eastmere');
    await press('NEXT_BUTTON');
    await press('SKIP_BUTTON');
    fillCredentials();
    await press('SUBMIT_BUTTON');
    await press('FORM_SECTION_ITEM_0');
    // The skip button shows that a partition step is on screen, so the password fields are not
    // visible when the user leaves.
    expect(screen.getByTestId('SKIP_BUTTON')).toBeTruthy();
    await pressBack();
    await pressBack();
    expect(navigation.tree().modals).toEqual([]);
    // A later visit can pick up the e-mail address, while both password fields have been emptied.
    expect(getFlows().new_register?.fields).toMatchObject({
      email: { value: 'ada@velk.example' },
      password: { value: '' },
      passwordConfirm: { value: '' },
    });
  });

  test('a form that got no countries offers a retry, and is built again on the next visit', async () => {
    const withAddress = { ...provider, fields: signUpFields };
    await setup();
    // The two failures cover the first visit and the second opening, so both lack countries. The
    // third request, made by the retry, succeeds.
    await backend.override('GET', '/i18n/country-codes', { status: 500, times: 2 });
    await open(Screens.NEW_REGISTER, withAddress);
    expect(screen.queryByTestId('NEXT_BUTTON')).toBeNull();
    await pressBack();
    // Register's cleanup deletes the flow because its countries have an error. If it stayed, the
    // next visit would meet the same form without countries.
    expect(getFlows()).toEqual({});
    await open(Screens.NEW_REGISTER, withAddress);
    fireEvent.press(screen.getByRole('button', { name: /retry/i }));
    await settle();
    expect(screen.getByText(/United States/)).toBeTruthy();
  });

  test('fields that the realm document leaves without labels get general ones', async () => {
    const fields = [
      { fieldName: 'fullName', fieldType: 'TEXT', fieldLabel: 'fullNameField', required: true },
      { fieldName: 'address', fieldType: 'ADDRESS', required: true },
    ];
    const body = { realm: '', settings: {}, authenticationProviders: [{ name: 'ID', fields }] };
    // Going through the real schema shows what becomes of fields that come without labels, such as
    // the address here.
    const { authenticationProviders } = parse(realmDocumentSchema, body, 'realm document');
    await setup({ authenticationProviders });
    await open(Screens.NEW_REGISTER, authenticationProviders?.[0]);
    // A required field has to be empty for its message to appear, so the country is cleared before
    // Next checks the step.
    await press('FORM_ADDRESSCOUNTRYCODE_CLEAR');
    await press('NEXT_BUTTON');
    expect(screen.getByText('COUNTRY')).toBeTruthy();
    expect(screen.getByTestId('ADDRESSFIELDISREQUIRED')).toBeTruthy();
    expect(screen.getByTestId('ISREQUIRED')).toBeTruthy();
  });

  test('the backend decides whether a VPN user may register', async () => {
    await setup({ requiresConfirmation: true, signupWithConsent: true });
    const fields = [{ fieldName: 'terms', fieldType: 'BINARY_CHOICE' }];
    // The answer reports a VPN in a realm that disallows it. The app must still send the
    // registration and reach the confirmation, since the refusal is the backend's to give.
    const body = { fields, usingVpnOnDisallowingRealm: true };
    await backend.override('GET', '/consent-prompt', { body });
    await open(Screens.NEW_REGISTER);
    fillCredentials();
    await press('SUBMIT_BUTTON');
    await press('CONSENT_SUBMIT_BUTTON');
    expect(navigation.top()?.name).toBe(Screens.NEW_REGISTER_CONFIRM);
  });

  test('the consent pop-up reports missing questions, requests them again, and then keeps them', async () => {
    await setup({ signupWithConsent: true });
    // The failures leave the first opening without questions. The request that the second opening
    // repeats gets through, so the terms can be ticked there.
    await backend.override('GET', '/consent-prompt', { status: 500, times: 2 });
    await open(Screens.NEW_REGISTER);
    fillCredentials();
    await press('SUBMIT_BUTTON');
    expect(screen.getByText(/something went wrong/i)).toBeTruthy();
    await press('CLOSE');
    await press('SUBMIT_BUTTON');
    fireEvent(screen.getByTestId('CONSENT_ROW_CHECKBOX_TERMSANDCONDITIONS'), 'valueChange', true);

    // This failure hits while the pop-up is open and the terms are ticked. The pop-up ignores the
    // emptied list, so the answer stays and the button remains enabled.
    await backend.override('GET', '/consent-prompt', { status: 500 });
    getStore().dispatch(AuthenticationActions.fetchConsentLabelsRequest());
    await settle();
    expect(screen.getByTestId('CONSENT_SUBMIT_BUTTON')).toBeEnabled();
    expect(screen.queryByText(/something went wrong/i)).toBeNull();
  });
});

describe('providers', () => {
  const names = ['GOOGLE', 'FACEBOOK', 'APPLE_ID'] as const;
  const social = names.map(name => ({ ...provider, name, clientId: 'app' }));
  // The sign-in goes on after the press, so each option waits for it to settle before the next one
  // is pressed.
  const pressOption = async (name: string) => {
    fireEvent.press(screen.getByRole('button', { name: `Continue with ${name}` }));
    await settle();
  };

  beforeEach(async () => {
    await setup({ authenticationProviders: [...social, provider] });
    // Changes the shared config object in place, so code that already holds a reference to it sees
    // the flags too.
    Object.assign(SupportedFeatures.config, {
      enableAppleLogin: true,
      enableFacebookLogin: true,
      enableGoogleLogin: true,
    });
  });

  // An ID or OpenID provider leads straight to its own sign-in screen. Google has none and signs
  // in from its row, so the link leads to the options.
  test.each([
    ['ID', Screens.NEW_LOGIN],
    ['GOOGLE', Screens.AUTH_OPTIONS],
    ['OPENID_CONNECT', Screens.NEW_LOGIN_OPEN_ID],
  ] as const)('the login link leads to a sign-in with %s', async (name, target) => {
    await overrideRealm({ authenticationProviders: [{ ...provider, name }] });
    await open(Screens.NEW_WELCOME);
    await press('NAVIGATE_TO_SIGN_IN_SCREEN');
    expect(navigation.top()?.name).toBe(target);
  });

  test('a cancellation is silent, and a failure shows an alert', async () => {
    // Receives the cancellation error of the provider at hand and rejects with it, as if the user
    // had closed the dialog.
    const cancel = (cancellation: Error) => Promise.reject(cancellation);
    Object.assign(DynamicModules.bundled, {
      google: googleStandIn(cancel),
      facebook: facebookStandIn(cancel),
    });
    // Without an account the scripted Apple sign-in ends as a cancellation as well.
    appleSignIn.account = undefined;
    await open(Screens.AUTH_OPTIONS);
    for (const name of ['Apple', 'Facebook', 'Google']) await pressOption(name);
    expect(alert.shown).toEqual([]);

    // An ordinary error must reach the user, unlike a cancellation. The count of 1 also shows that
    // the three cancelled attempts added no alert, and the user stays on the options.
    DynamicModules.bundled.google = googleStandIn(() => Promise.reject(new Error('Failed')));
    await pressOption('Google');
    expect(alert.shown).toHaveLength(1);
    expect(navigation.top()?.name).toBe(Screens.AUTH_OPTIONS);
  });

  test('a new social account is linked to an existing one', async () => {
    // The backend does not know this account yet, so the session asks for the e-mail address and
    // password of an existing one to link it to.
    DynamicModules.bundled.google = googleStandIn(async () => 'kim');
    await open(Screens.AUTH_OPTIONS);
    await pressOption('Google');
    type('FORM_EMAIL', 'robin@velk.example');
    type('FORM_PASSWORD', 'Robin-1234');
    await press('SUBMIT_BUTTON');
    await screen.findByRole('button', { name: 'Submit' });
    // Index 0 is the earliest POST whose path ends in 'google', and it has to carry a bearer
    // token.
    expect((await getPosts('google'))[0]?.headers.authorization).toMatch(/^Bearer /);
    expect(getSessionUser()).toBeDefined();
  });
});
