/*
 * Submits the sign-in, account linking, registration and password reset forms, reading the entered
 * values from the store by flow id rather than taking them as arguments. Tokens that are to start
 * a session pass through `onLoginSuccess`, so a request alone signs nobody in. Failures end in an
 * error alert; `login` may also rethrow, while `loginAndLink` turns the failure into `false`.
 * Input is checked inside each `try`, so a missing field is reported the same way as a failed
 * request.
 */
import { AuthenticationApi, type SocialProvider } from '@/api/authentication';
import { getUserId, type SocialLoginParams } from '@/api/socialSignIn';
import { canLinkAccount } from '@/auth/accountLinking';
import { areGuestsAllowed } from '@/auth/guest';
import { handleLoginSuccess, handleRegistrationSuccess } from '@/auth/pushPermission';
import { getAuthState } from '@/auth/storedTokens';
import { AuthenticationProviderNames } from '@/config/realm';
import { Screens } from '@/config/screens';
import { navigate } from '@/navigation/navigate';
import { callErrorAlert } from '@/services/alerts';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import { DependencyManager } from '@/services/dependencyManager';
import type { AuthTokens } from '@/services/session';
import { getErrorFields } from '@/services/summarizeError';
import { getStore } from '@/store';
import { AuthenticationActions } from '@/store/authentication/actions';
import { AuthenticationFieldNameEnum as Field, Flows } from '@/store/authentication/enumerations';
import { AuthenticationSelectors } from '@/store/authentication/selectors';
import { onLoginSuccess } from './lifecycle';
import { buildRegistrationRequest } from './registrationRequest';

/** A social sign-in that is waiting for the user's decision on account linking. */
export interface AccountLink {
  provider: SocialProvider;
  params: SocialLoginParams;
}

/**
 * Reads the store at the time of the call, so callers that need the name after a request must take
 * it beforehand.
 */
const getProviderName = (flowId: Flows) =>
  AuthenticationSelectors.getFlowProviderName(getStore().getState(), flowId);

/**
 * Only `undefined` counts as missing. An id of "a" with an empty secret still yields an object,
 * and the caller decides what empty strings mean.
 */
function getCredentials(flowId: Flows) {
  const state = getStore().getState();
  const id = AuthenticationSelectors.getFieldValue(state, flowId, Field.EMAIL);
  const secret = AuthenticationSelectors.getFieldValue(state, flowId, Field.PASSWORD);
  return id === undefined || secret === undefined ? undefined : { id, secret };
}

/** Rethrows the error where the realm allows no guests. */
export function onLoginFailed(error: unknown) {
  // Returning normally lets the caller carry on after the failure. Otherwise the session state is
  // cleared before the error leaves.
  if (areGuestsAllowed()) return;
  getStore().dispatch(AuthenticationActions.clearSession());
  throw error;
}

/** Rejects only where the realm allows no guests. */
export async function login() {
  // Read before the `try` so that both the success and the error event can name the provider, even
  // if the flow is gone by then.
  const provider = getProviderName(Flows.LOGIN);
  try {
    const credentials = getCredentials(Flows.LOGIN);
    if (!credentials) throw new Error('login:invalidRequestBody');
    // Only QIRO has its own request here; every other provider, including an undefined one, takes
    // the plain login.
    const tokens =
      provider === AuthenticationProviderNames.QIRO
        ? await AuthenticationApi.loginWithQIRO(credentials)
        : await AuthenticationApi.login(credentials);
    // Awaited inside the `try`, so a failure while the session is being set up is handled like a
    // rejected login and no success event is tracked.
    await onLoginSuccess({
      tokens,
      shouldShowSplashScreen: true,
      accountIdentifier: credentials.id,
    });
    Analytics.track(AnalyticsEvents.LoginEvents.SUCCESS, { provider });
  } catch (error) {
    // The alert comes first because `onLoginFailed` may throw, which would skip whatever follows
    // it. The error event below is therefore tracked only where guests are allowed.
    callErrorAlert(error, 'authentication');
    onLoginFailed(error);
    Analytics.track(AnalyticsEvents.LoginEvents.ERROR, { provider });
  }
}

/**
 * Completes a social sign-in, linking it to the entered account if `withCredentials` is set.
 * Returns whether it succeeded.
 */
export async function loginAndLink({ provider, params }: AccountLink, withCredentials: boolean) {
  try {
    // The link token must be fetched before the social request, which carries it. If fetching it
    // fails, the social request is not sent.
    const linkToken = withCredentials ? await getLinkToken() : undefined;
    const tokens = await AuthenticationApi.loginAndLinkAccounts(provider, params, linkToken);
    // A response without tokens becomes an error, so that it shows the alert and returns `false`
    // instead of reaching `onLoginSuccess`.
    if (!tokens) throw new Error('missingTokensAfterLinking');
    await onLoginSuccess({
      tokens,
      shouldShowSplashScreen: true,
      accountIdentifier: getUserId(params),
    });
    return true;
  } catch (error) {
    callErrorAlert(error, 'socialAuthentication');
    return false;
  }
}

async function getLinkToken() {
  const credentials = getCredentials(Flows.ACCOUNT_LINKING);
  if (!credentials) throw new Error('loginAndLink:invalidRequestBody');
  // Fields left empty mean signing in without linking, whereas undefined fields are an error. For
  // example, an id of "a" and an empty secret give no link token, and the social sign-in goes
  // ahead unlinked.
  if (!credentials.id || !credentials.secret) return undefined;
  const { authorisationToken } = await AuthenticationApi.login(credentials);
  // Without the token, the sign-in would succeed and leave the accounts unlinked.
  if (!authorisationToken) throw new Error('missingToken');
  return authorisationToken;
}

/**
 * Either opens the linking screen, which receives the pending sign-in as a prop, or signs in at
 * once without a link token. `loginAndLink` reports its own failures, so only its success needs
 * handling here. A rejection from `canLinkAccount` reaches the caller.
 */
export async function loginOrNavigateToLinking(componentId: string, accountLink: AccountLink) {
  if (await canLinkAccount(getUserId(accountLink.params))) {
    navigate({ componentId, screen: Screens.NEW_ACCOUNT_LINKING, passProps: { accountLink } });
    return;
  }
  if (await loginAndLink(accountLink, false)) handleLoginSuccess();
}

export async function register(onConfirmationRequired?: () => void) {
  try {
    // The name is kept in a local and handed to `onRegisterSuccess`, which runs after the request.
    const provider = getProviderName(Flows.REGISTER);
    if (provider === undefined) throw new Error('ProviderMustBeAString');
    Analytics.track(AnalyticsEvents.SignupEvents.FORM_SUBMITTED, { provider });
    const request = buildRegistrationRequest(getStore().getState());
    // The request uses authentication exactly when the current session is a guest's.
    const { isGuest: useAuth } = await getAuthState();
    const tokens =
      provider === AuthenticationProviderNames.ID
        ? await AuthenticationApi.registerUser(request, { useAuth })
        : await AuthenticationApi.registerUserWithProvider(request, provider, { useAuth });
    await onRegisterSuccess(tokens, onConfirmationRequired, provider);
  } catch (error) {
    Analytics.track(AnalyticsEvents.SignupEvents.FORM_ERROR, {
      type: 'register',
      error: getErrorFields(error),
    });
    callErrorAlert(error, 'register');
  }
}

/** The flow is not read here, because it may have been deleted during the request. */
export async function onRegisterSuccess(
  tokens: AuthTokens,
  onConfirmationRequired: (() => void) | undefined,
  provider: string,
) {
  Analytics.track(AnalyticsEvents.SignupEvents.SIGNUP_COMPLETED, { provider });
  // Where confirmation is required, the received tokens are not used and nobody is signed in; the
  // callback, if given, takes over. With no realm data, confirmation counts as not required.
  if (DependencyManager.getRealmData()?.settings.requiresConfirmation) {
    onConfirmationRequired?.();
    return;
  }
  await onLoginSuccess({ tokens, shouldShowSplashScreen: true });
  handleRegistrationSuccess();
}

export async function resetPassword(onSuccess: () => void) {
  try {
    const provider = getProviderName(Flows.PASSWORD_RESET);
    const id = AuthenticationSelectors.getFieldValue(
      getStore().getState(),
      Flows.PASSWORD_RESET,
      Field.EMAIL,
    );
    Analytics.track(AnalyticsEvents.LoginEvents.FORGOTTEN_PASSWORD_SUBMITTED, { provider });
    // Thrown after the submit event, so an incomplete form is tracked both as submitted and as an
    // error. An empty provider name is refused too, while the id is refused only when undefined.
    if (id === undefined || !provider) throw new Error('resetPassword:invalidRequestBody');
    await AuthenticationApi.resetPassword({ id, providerName: provider });
    onSuccess();
  } catch (error) {
    callErrorAlert(error, 'resetPassword');
    Analytics.track(AnalyticsEvents.LoginEvents.FORGOTTEN_PASSWORD_ERROR, {
      error: getErrorFields(error),
    });
  }
}
