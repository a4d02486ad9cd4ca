/*
 * Signs the user in with Google, Facebook or Apple and returns the proof that the provider issued,
 * without sending it to the backend. Both Apple methods send a random nonce and hand the returned
 * identity token to `readIdentity`, which compares nonces before it yields the user id. Failed
 * checks throw errors with short, key-like messages.
 */
import type { AuthenticationProvider } from '@/config/realm';
import { appleSignIn } from '@/platform/appleSignIn';
import { DynamicModules } from '@/platform/modules';
import { randomDigits } from '@/platform/randomDigits';
import { DependencyManager } from '@/services/dependencyManager';
import { decode } from '@/services/session';
import { lazyModule } from '@/utils/lazyModule';

/**
 * Only `readIdentity` asks for the hash library, so the Google and Facebook sign-ins do not wait
 * for it.
 */
const hashing = lazyModule(() => import('js-sha256'));

export interface AppleParams {
  clientId: string;
  code: string;
  nonce: string;
  userId?: string;
}
export interface FacebookParams {
  code: string;
  userId: string;
}
export interface GoogleParams {
  idToken: string;
  userId: string;
}
export interface OpenIdParams {
  openIdClientName: string;
  authorisationCode: string;
}

/** The proof of identity from a social provider, which the backend verifies. */
export type SocialLoginParams = AppleParams | FacebookParams | GoogleParams | OpenIdParams;

/**
 * Undefined for OpenID params, which have no user id, and for Apple params that were built without
 * one.
 */
export const getUserId = (params: SocialLoginParams) =>
  'userId' in params ? params.userId : undefined;

/** Checks that the token belongs to this request. Some providers return the nonce's hash. */
async function readIdentity(identityToken: string, sentNonce: string) {
  const { nonce, sub: userId } = decode(identityToken);
  if (!nonce) throw new Error('missingNonce');
  const { sha256 } = await hashing.load();
  // The token may hold the nonce as sent or its SHA-256 digest in hex. With "1234" sent, both
  // "1234" and the digest of "1234" pass, and anything else means that the token answers a
  // different request.
  if (nonce !== sentNonce && nonce !== sha256(sentNonce)) throw new Error('invalidNonce');
  // This is the nonce as the token holds it, so it may be the digest and not the value that was
  // sent.
  return { nonce, userId };
}

/** Sign-in through the social providers' SDKs, whose cancellation errors are not caught. */
export const AuthApi = {
  async signInWithGoogle(notSupportedMessage = 'featureNotSupported'): Promise<GoogleParams> {
    const google = DynamicModules.google();
    if (!google) throw new Error(notSupportedMessage);
    // Asked before `signIn`, so that a device without Play services fails with an error of its
    // own.
    if (!(await google.hasPlayServices())) throw new Error('playServicesUnavailable');
    const { idToken, user } = await google.signIn();
    if (!idToken) throw new Error('missingToken');
    return { idToken, userId: user.id };
  },

  /** Returns undefined when the user cancels. */
  async signInWithFacebook(): Promise<FacebookParams | undefined> {
    // Without the Facebook module both names are undefined, the login yields no result, and the
    // method returns undefined just as after a cancellation.
    const { LoginManager, AccessToken } = DynamicModules.facebook() ?? {};
    const result = await LoginManager?.logInWithPermissions(['email']);
    if (!result || result.isCancelled) return undefined;
    if (result.error) throw result.error;
    // The login result is not the source of the token, which is read separately once the login has
    // ended without an error.
    const token = await AccessToken?.getCurrentAccessToken();
    if (!token) throw new Error('missingToken');
    return { code: token.accessToken, userId: token.userID };
  },

  /** Android has no native dialog, so this opens the provider's web page. */
  async androidSignInWithApple({
    clientId = '',
    callbackUri = '',
  }: Pick<AuthenticationProvider, 'clientId' | 'callbackUri'>): Promise<AppleParams> {
    // Both values are new for each attempt. The state is compared with the one in the response,
    // and the nonce with the one inside the identity token.
    const request = { state: randomDigits(14), nonce: randomDigits(16) };
    const response = await appleSignIn.web.signIn({
      clientId,
      redirectUri: callbackUri,
      ...request,
    });
    if (!response.code || !response.id_token) throw new Error('missingCodeOrId');
    if (response.state !== undefined && response.state !== request.state) {
      throw new Error('invalidState');
    }
    return {
      clientId,
      code: response.code,
      ...(await readIdentity(response.id_token, request.nonce)),
    };
  },

  async iosSignInWithApple(): Promise<AppleParams> {
    // On iOS the client id is the app's own id from the realm data, whereas the Android method
    // receives it from its caller.
    const clientId = String(DependencyManager.getRealmData()?.appSettings.ios.id);
    const sentNonce = randomDigits(16);
    const credential = await appleSignIn.native.signIn({ nonce: sentNonce });
    // A credential that is not authorised ends the sign-in before its code and token are used.
    if (!(await appleSignIn.native.isAuthorised(credential.user))) throw new Error('notAuthorized');
    const { authorizationCode: code, identityToken } = credential;
    if (!code || !identityToken) throw new Error('missingCodeOrToken');
    // `readIdentity` supplies `nonce` and `userId`, so a mismatch throws here and no params are
    // returned.
    return { clientId, code, ...(await readIdentity(identityToken, sentNonce)) };
  },
};
