/*
 * Signs users in with an identity from another provider. The Apple, Facebook and Google routes
 * first verify the posted token and then call openSocialSession, which the OpenID token route also
 * uses with an identity of its own. That function finds or links the account through accounts and
 * leaves the tokens to open.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { STAND_IN_SECRET } from '@/platform/standInAccounts';
import { ApiError } from '../apiError';
import type { Accounts } from './accounts';
import { verifyToken } from './jwt';
import type { Sessions, User } from './sessions';

interface Identity {
  id: string;
  email: string;
}

export interface SignInServices {
  accounts: Accounts;
  sessions: Sessions;
  open(user: User, provider: string, request: FastifyRequest): object;
}

/** Verifies a token from a social provider's stand-in and returns the identity in it. */
function verifyIdentity(token: string | undefined, userId: string | undefined): Identity {
  // A missing token is checked as an empty string, for which verifyToken returns null, so it gets
  // the same 400 as a forged or expired one.
  const claims = verifyToken(token ?? '', STAND_IN_SECRET);
  if (!claims || claims.sub !== userId) {
    throw new ApiError(400, 'BAD_SOCIAL_TOKEN', 'Invalid social sign-in token');
  }
  return { id: String(claims.sub), email: String(claims.email) };
}

/** If the request has a signed-in user's token, the social account is linked to that user. */
export function openSocialSession(
  { accounts, sessions, open }: SignInServices,
  provider: string,
  identity: Identity,
  request: FastifyRequest,
) {
  // Throws a 401 for an invalid access token before any account is touched. Without a token the
  // user is anonymous, which counts as a guest, so nothing is linked.
  const user = sessions.getUser(request);
  const member = user.isGuest ? undefined : user;
  return open(accounts.signInWithSocial(provider, identity, member), provider, request);
}

export function addSocialRoutes(api: FastifyInstance, services: SignInServices) {
  const route = (path: string, provider: string) =>
    api.post<{ Body?: { code?: string; idToken?: string; userId?: string } }>(
      path,
      async request => {
        // The token may arrive in either field; idToken wins if both are sent.
        const { code, idToken, userId } = request.body ?? {};
        return openSocialSession(
          services,
          provider,
          verifyIdentity(idToken ?? code, userId),
          request,
        );
      },
    );
  route('/login/apple-id', 'APPLE_ID');
  route('/login/social/facebook', 'FACEBOOK');
  route('/login/social/google', 'GOOGLE');
}
