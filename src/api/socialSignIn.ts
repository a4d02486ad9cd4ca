import type { AuthenticationProvider } from '@/config/realm';
import { appleSignIn } from '@/platform/appleSignIn';
import { dynamicModules } from '@/platform/modules';
import { randomDigits } from '@/platform/randomDigits';
import { DependencyManager } from '@/services/dependencyManager';
import { decode } from '@/services/session';
import { lazyModule } from '@/utils/lazyModule';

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

/** What a social provider says of its user, for the backend to check. */
export type SocialLoginParams = AppleParams | FacebookParams | GoogleParams | OpenIdParams;

export const getUserId = (params: SocialLoginParams) =>
  'userId' in params ? params.userId : undefined;

/** The token must answer this very request. Some providers give back the hash of what was sent. */
async function readIdentity(identityToken: string, sent: string) {
  const { nonce, sub: userId } = decode(identityToken);
  if (!nonce) throw new Error('missingNonce');
  const { sha256 } = await hashing.load();
  if (nonce !== sent && nonce !== sha256(sent)) throw new Error('invalidNonce');
  return { nonce, userId };
}

/** Signing in with the modules of the social providers. Their cancellations pass through. */
export const AuthApi = {
  async signInWithGoogle(notSupported = 'featureNotSupported'): Promise<GoogleParams> {
    const google = dynamicModules.google();
    if (!google) throw new Error(notSupported);
    if (!(await google.hasPlayServices())) throw new Error('playServicesUnavailable');
    const { idToken, user } = await google.signIn();
    if (!idToken) throw new Error('missingToken');
    return { idToken, userId: user.id };
  },

  /** Answers nothing when the user has cancelled. */
  async signInWithFacebook(): Promise<FacebookParams | undefined> {
    const { LoginManager, AccessToken } = dynamicModules.facebook() ?? {};
    const result = await LoginManager?.logInWithPermissions(['email']);
    if (!result || result.isCancelled) return undefined;
    if (result.error) throw result.error;
    const token = await AccessToken?.getCurrentAccessToken();
    if (!token) throw new Error('missingToken');
    return { code: token.accessToken, userId: token.userID };
  },

  /** On the vendor's web page. */
  async androidSignInWithApple({
    clientId = '',
    callbackUri = '',
  }: Pick<AuthenticationProvider, 'clientId' | 'callbackUri'>): Promise<AppleParams> {
    const request = { state: randomDigits(14), nonce: randomDigits(16) };
    const answer = await appleSignIn.web.signIn({
      clientId,
      redirectUri: callbackUri,
      ...request,
    });
    if (!answer.code || !answer.id_token) throw new Error('missingCodeOrId');
    if (answer.state !== undefined && answer.state !== request.state) {
      throw new Error('invalidState');
    }
    return { clientId, code: answer.code, ...(await readIdentity(answer.id_token, request.nonce)) };
  },

  async iosSignInWithApple(): Promise<AppleParams> {
    const clientId = String(DependencyManager.getRealmData()?.appSettings.ios.id);
    const sent = randomDigits(16);
    const credential = await appleSignIn.native.signIn({ nonce: sent });
    if (!(await appleSignIn.native.isAuthorised(credential.user))) throw new Error('notAuthorized');
    const { authorizationCode: code, identityToken } = credential;
    if (!code || !identityToken) throw new Error('missingCodeOrToken');
    return { clientId, code, ...(await readIdentity(identityToken, sent)) };
  },
};
