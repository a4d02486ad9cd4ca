/*
 * Sends the legacy sign-in and registration requests and passes received sign-in tokens to
 * `onLoginSuccess`. `linkOrLogin` decides whether a social account is offered linking first; if
 * not, it runs `socialLogin` without credentials and reports failures itself. Other callers of
 * `socialLogin` must handle its rejection. The registration functions only return the response and
 * start no session.
 */
import type { Credentials } from '@/api/authentication';
import { type LegacyAccountLink, LegacyAuthApi } from '@/api/legacyAuth';
import { getUserId } from '@/api/socialSignIn';
import { canLinkAccount } from '@/auth/accountLinking';
import { areGuestsAllowed } from '@/auth/guest';
import { handleLoginSuccess } from '@/auth/pushPermission';
import { getAuthState } from '@/auth/storedTokens';
import { AuthenticationProviderNames } from '@/config/realm';
import { Screens } from '@/config/screens';
import { navigate } from '@/navigation/navigate';
import { callErrorAlert } from '@/services/alerts';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import { LoggerService } from '@/services/logger';
import { summarizeError } from '@/services/summarizeError';
import { getStore } from '@/store';
import { SessionSelectors } from '@/store/session/legacySelectors';
import { SessionActions, sessionInitialState } from '@/store/session/slice';
import { onLoginSuccess } from './lifecycle';

/** Where guests are allowed, a failure is returned instead of thrown, for the form to show. */
export async function authenticate(credentials: Credentials, provider?: string) {
  try {
    const result = await LegacyAuthApi.authenticate(credentials, provider);
    // A response without a token is returned as it is, with no session started and no success
    // tracked.
    if (result.parsedData.authorisationToken) {
      await onLoginSuccess({
        tokens: result.parsedData,
        shouldShowSplashScreen: true,
        accountIdentifier: credentials.id,
      });
      Analytics.track(AnalyticsEvents.LoginEvents.SUCCESS, { provider });
    }
    return result;
  } catch (error) {
    // Where guests are allowed the promise fulfils with the error itself, so callers must inspect
    // the value and not take it for a login result. Otherwise the session in the store is reset
    // before the error is thrown.
    if (!areGuestsAllowed()) {
      getStore().dispatch(SessionActions.update(sessionInitialState));
      throw error;
    }
    Analytics.track(AnalyticsEvents.LoginEvents.ERROR, { provider });
    return error;
  }
}

/** Returns the function that completes the sign-in, linking it to the given account, if any. */
export const socialLogin =
  (accountLink: LegacyAccountLink) => async (credentials?: Partial<Credentials>) => {
    // The link token is resolved before the social request is made, so a failed account login
    // stops the whole sign-in.
    const result = await requestSocialLogin(accountLink, await getLinkToken(credentials));
    await onLoginSuccess({
      tokens: result.parsedData,
      shouldShowSplashScreen: true,
      accountIdentifier: getUserId(accountLink.socialLoginParams),
    });
    return result;
  };

/**
 * The provider name also settles which shape the params have, so each case must call the request
 * that matches it. The throw for an unknown provider surfaces as a rejection of `socialLogin`.
 */
function requestSocialLogin(accountLink: LegacyAccountLink, linkToken?: string | null) {
  switch (accountLink.socialLoginProvider) {
    case AuthenticationProviderNames.APPLE:
      return LegacyAuthApi.vlkAppleLogin(accountLink.socialLoginParams, linkToken);
    case AuthenticationProviderNames.FACEBOOK:
      return LegacyAuthApi.vlkFacebookLogin(accountLink.socialLoginParams, linkToken);
    case AuthenticationProviderNames.GOOGLE:
      return LegacyAuthApi.vlkGoogleLogin(accountLink.socialLoginParams, linkToken);
    case AuthenticationProviderNames.OPEN_ID:
      return LegacyAuthApi.vlkOpenIdLogin(accountLink.socialLoginParams, linkToken);
    default:
      throw new Error('invalidProvider');
  }
}

async function getLinkToken({ id, secret }: Partial<Credentials> = {}) {
  // Missing and empty values both mean no linking: an id of "a" with an empty secret gives
  // `undefined`, and so does calling without an argument.
  if (!id || !secret) return undefined;
  const { ID } = AuthenticationProviderNames;
  // The final `true` sends the current token along with this login.
  const { parsedData } = await LegacyAuthApi.authenticate({ id, secret }, ID, true);
  // Without the token, the sign-in would succeed and leave the accounts unlinked.
  if (!parsedData.authorisationToken) throw new Error('missingToken');
  return parsedData.authorisationToken;
}

/**
 * Offering the link ends the call; the screen then has to complete the sign-in from the
 * `accountLink` prop. `canLinkAccount` is asked outside the `try`, so its rejection is neither
 * logged nor shown here.
 */
export async function linkOrLogin(componentId: string, accountLink: LegacyAccountLink) {
  if (await canLinkAccount(getUserId(accountLink.socialLoginParams))) {
    navigate({ componentId, screen: Screens.ACCOUNT_LINK, passProps: { accountLink } });
    return;
  }
  try {
    await socialLogin(accountLink)();
    // Reached only after a complete direct sign-in, since any failure above jumps to the `catch`.
    handleLoginSuccess();
  } catch (error) {
    const summary = summarizeError(error);
    LoggerService.logError({
      message: `SocialLogin:SkipLink: ${summary.message}`,
      stackTrace: JSON.stringify({ error: summary }),
    });
    callErrorAlert(error, 'socialAuthentication');
  }
}

export const registerUser = ({ email, secret }: { email: string; secret: string }) =>
  LegacyAuthApi.registerUser(email, secret);

export async function registerProvider(body: object, provider: string) {
  const { isGuest } = await getAuthState();
  // For a guest the request carries the guest's token.
  return LegacyAuthApi.registerProvider(body, provider, isGuest);
}

export const getOauthUrl = (provider: string) =>
  LegacyAuthApi.oauthLoginUrl(provider, SessionSelectors.getEnvironment());

/**
 * Taken off its object, so callers invoke it without `LegacyAuthApi` as `this`; it must not depend
 * on that.
 */
export const { resetPassword } = LegacyAuthApi;
