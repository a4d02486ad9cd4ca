import type { FastifyInstance, FastifyRequest } from 'fastify';
import { STAND_IN_SECRET } from '@/platform/standIns/accounts';
import { ApiError } from '../apiError';
import type { Accounts } from './accounts';
import { readToken } from './jwt';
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

/** A social provider's word for who its user is; here the providers' stand-ins give it. */
function identityOf(token: string | undefined, userId: string | undefined): Identity {
  const claims = readToken(token ?? '', STAND_IN_SECRET);
  if (!claims || claims.sub !== userId) {
    throw new ApiError(400, 'BAD_SOCIAL_TOKEN', 'The provider does not know this user');
  }
  return { id: String(claims.sub), email: String(claims.email) };
}

/** A member's token beside the request links the social account to the member. */
export function openSocially(
  { accounts, sessions, open }: SignInServices,
  provider: string,
  identity: Identity,
  request: FastifyRequest,
) {
  const asker = sessions.getUser(request);
  const member = asker.isGuest ? undefined : asker;
  return open(accounts.signInSocially(provider, identity, member), provider, request);
}

export function addSocialRoutes(api: FastifyInstance, services: SignInServices) {
  const route = (path: string, provider: string) =>
    api.post<{ Body?: { code?: string; idToken?: string; userId?: string } }>(
      path,
      async request => {
        const { code, idToken, userId } = request.body ?? {};
        return openSocially(services, provider, identityOf(idToken ?? code, userId), request);
      },
    );
  route('/login/apple-id', 'APPLE_ID');
  route('/login/social/facebook', 'FACEBOOK');
  route('/login/social/google', 'GOOGLE');
}
