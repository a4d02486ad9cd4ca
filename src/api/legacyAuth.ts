import { buildConfig } from '@/config/build';
import { type AuthenticationProvider, AuthenticationProviderNames } from '@/config/realm';
import { settings } from '@/config/settings';
import { DependencyManager, http } from '@/services/dependencyManager';
import type { HttpResult } from '@/services/http';
import * as s from '@/utils/schema';
import {
  AuthenticationApi,
  type Credentials,
  getAuthorizationHeaders,
  tokensResponseSchema,
} from './authentication';
import { endPoints, path } from './endPoints';
import { parseResponseData } from './responseBody';
import {
  type AppleParams,
  AuthApi,
  type FacebookParams,
  type GoogleParams,
  type OpenIdParams,
} from './socialSignIn';

const { APPLE, FACEBOOK, GOOGLE, ID, OPEN_ID, QIRO } = AuthenticationProviderNames;

type AppleLink = { socialLoginProvider: typeof APPLE; socialLoginParams: AppleParams };

/** A social sign-in that is waiting for the user's decision on account linking. */
export type LegacyAccountLink =
  | AppleLink
  | { socialLoginProvider: typeof FACEBOOK; socialLoginParams: FacebookParams }
  | { socialLoginProvider: typeof GOOGLE; socialLoginParams: GoogleParams }
  | { socialLoginProvider: typeof OPEN_ID; socialLoginParams: OpenIdParams };

/** Like `parseBody`, but keeps the response, which the legacy forms read. */
async function parseResult<T>(schema: s.Schema<T>, request: Promise<HttpResult>, subject: string) {
  const { response, parsedData } = await request;
  return { response, parsedData: parseResponseData(schema, parsedData, subject) };
}

const postSignIn = (url: string, body?: object, useAuth = false) =>
  parseResult(tokensResponseSchema, http().post(url, body, { useAuth }), 'sign-in');

const postSocialSignIn = (url: string, body: object, linkToken?: string | null) =>
  parseResult(
    tokensResponseSchema,
    http().post(url, body, getAuthorizationHeaders(linkToken)),
    'sign-in',
  );

/** The URL that the operator's login page redirects back to. */
function getCallbackUrl(provider: string, environment: string) {
  const host =
    environment === 'production'
      ? DependencyManager.getRealmData()?.domains[0]
      : `${settings.links.webAppHost}/${buildConfig.VELK_REALM}`;
  const app = DependencyManager.getInstance()?.appSettings.deepLinkUrlPrefix ?? '';
  return `https://${host}${path('/oauth', provider, app)}`;
}

/** The endpoints and provider dialogs of the legacy sign-in. */
export const LegacyAuthApi = {
  authenticate({ id, secret }: Credentials, provider?: string, useAuth = false) {
    const providerUrl = provider && !useAuth && path(endPoints.authenticateProvider, provider);
    const url = provider === QIRO ? endPoints.qiro : providerUrl;
    return postSignIn(url || endPoints.authenticate, { id, secret }, useAuth);
  },

  vlkAppleLogin: (params: AppleParams, linkToken?: string | null) =>
    postSocialSignIn(endPoints.apple, params, linkToken),
  vlkFacebookLogin: (params: FacebookParams, linkToken?: string | null) =>
    postSocialSignIn(endPoints.facebook, params, linkToken),
  vlkGoogleLogin: (params: GoogleParams, linkToken?: string | null) =>
    postSocialSignIn(endPoints.google, params, linkToken),
  vlkOpenIdLogin: (
    { openIdClientName, authorisationCode }: OpenIdParams,
    linkToken?: string | null,
  ) =>
    postSocialSignIn(
      path(endPoints.openId, openIdClientName, 'token'),
      { authorisationCode },
      linkToken,
    ),
  getOpenIdAuthorisationLink: AuthenticationApi.getOpenIdAuthorisationLink,

  registerUser: (email: string, secret: string) =>
    postSignIn(endPoints.registerUser, { email, secret }),
  registerProvider: (body: object, provider: string, useAuth: boolean) =>
    postSignIn(path(endPoints.registerUser, provider), body, useAuth),
  resetPassword({ provider, ...body }: { id: string; provider?: string }) {
    const isIdProvider = provider === ID;
    return http().post(endPoints.resetPassword, isIdProvider ? body : { provider, ...body }, {
      useAuth: false,
    });
  },
  oauthLoginUrl(provider: string, environment: string) {
    const request = http().get(path(endPoints.oauthLogin, provider, 'login-url'), {
      queryParams: { callback_url: getCallbackUrl(provider, environment) },
    });
    return parseResult(s.object({ url: s.string }), request, 'OAuth login URL');
  },

  iosSignInWithApple: async (): Promise<AppleLink> => ({
    socialLoginProvider: APPLE,
    socialLoginParams: await AuthApi.iosSignInWithApple(),
  }),
  androidSignInWithApple: async (
    provider: Pick<AuthenticationProvider, 'clientId' | 'callbackUri'>,
  ): Promise<AppleLink> => ({
    socialLoginProvider: APPLE,
    socialLoginParams: await AuthApi.androidSignInWithApple(provider),
  }),
  async signInWithFacebook(): Promise<LegacyAccountLink | undefined> {
    const socialLoginParams = await AuthApi.signInWithFacebook();
    return socialLoginParams && { socialLoginProvider: FACEBOOK, socialLoginParams };
  },
  signInWithGoogle: async (): Promise<LegacyAccountLink> => ({
    socialLoginProvider: GOOGLE,
    socialLoginParams: await AuthApi.signInWithGoogle('notSupportedFeature'),
  }),
};
