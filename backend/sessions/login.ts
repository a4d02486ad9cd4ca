/*
 * Turns sign-in, refresh and registration requests into sessions. Credential routes get a user
 * from accounts and pass it to open, which has sessions issue the tokens, while guest check-in and
 * refresh go to sessions directly. The accounts, sessions and open are also handed to the social
 * and OpenID routes, so those work on the same users.
 */
import type { FastifyRequest } from 'fastify';
import { ApiError } from '../apiError';
import type { Domain } from '../domain';
import { getOrigin } from '../getOrigin';
import { createAccounts } from './accounts';
import { createOpenId } from './openId';
import type { User } from './sessions';
import { addSocialRoutes } from './social';

interface Credentials {
  id?: string;
  secret?: string;
}

interface Registration {
  email?: string;
  secret?: string;
  meta_fields?: { firstName?: string; lastName?: string; fullName?: string };
  partitionData?: Record<string, string[]>;
}

type ProviderParams = { Params: { provider?: string } };

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/** Sign-in, token refresh, registration and password reset. */
export const login: Domain = ({ sessions }) => {
  const accounts = createAccounts();

  // The provider is set before the session opens, because the access token's apr claim is read
  // from the user. The refresh token keeps the same user object, so a later refresh repeats this
  // provider.
  const open = (user: User, provider: string, { headers, ip }: FastifyRequest) => {
    user.provider = provider;
    return sessions.open(user, String(headers.realm ?? ''), ip);
  };

  const services = { accounts, sessions, open };
  const openId = createOpenId(services);

  const signInWith = (provider: string, request: FastifyRequest<{ Body?: Credentials }>) => {
    // A missing body or field becomes an empty string, so accounts.signIn receives strings in
    // these cases too.
    const { id = '', secret = '' } = request.body ?? {};
    return open(accounts.signIn(provider, id, secret), provider, request);
  };

  return {
    v2(api) {
      api.post('/login/guest/checkin', async ({ headers, ip }) =>
        sessions.openForGuest(String(headers.realm ?? ''), ip),
      );
      api.post<{ Body?: { refreshToken?: string } }>('/token/refresh', async request =>
        sessions.refresh(
          request.body?.refreshToken ?? '',
          String(request.headers.realm ?? ''),
          request.ip,
        ),
      );

      api.post<{ Body?: Credentials }>('/login', async request => signInWith('ID', request));
      api.post<{ Body?: Credentials }>('/login/qiro', async request => signInWith('QIRO', request));
      api.post<{ Body?: Credentials } & ProviderParams>(
        '/login/auth-provider/:provider',
        async request => signInWith(request.params.provider ?? '', request),
      );

      const register = async (
        request: FastifyRequest<{ Body?: Registration } & ProviderParams>,
      ) => {
        const { email = '', secret = '', meta_fields: profile, partitionData } = request.body ?? {};
        // Checked before accounts.register, so a rejected request creates no user.
        if (!EMAIL.test(email) || !secret) {
          throw new ApiError(
            400,
            'BAD_REGISTRATION',
            'An e-mail address and a password are required',
          );
        }
        // An empty string must fall back as well, which ?? would not do: /user gives undefined,
        // /user/ gives '', and both register under 'ID'.
        const provider = request.params.provider || 'ID';
        const user = accounts.register(provider, email, secret, {
          profile,
          partitions: partitionData,
        });
        return open(user, provider, request);
      };
      api.post('/user', register);
      // The legacy sign-up form leaves the provider name empty.
      api.post('/user/:provider', register);

      // The response is the same for unknown e-mail addresses, so it does not reveal accounts.
      api.post<{ Body?: Credentials }>('/reset-password/create', async ({ body }) => {
        if (!EMAIL.test(body?.id ?? '')) {
          throw new ApiError(400, 'BAD_EMAIL', 'Invalid e-mail address');
        }
        return {};
      });

      api.get('/login/oauth2/:provider/login-url', async request => {
        // Object() turns a missing query into an empty object, on which hasOwn does not throw.
        // Only the presence of callback_url counts, so ?callback_url= passes.
        if (!Object.hasOwn(Object(request.query), 'callback_url')) {
          throw new ApiError(400, 'NO_CALLBACK', 'callback_url is required');
        }
        return { url: `${getOrigin(request)}/identity/operator` };
      });

      addSocialRoutes(api, services);
      openId.addRoutes(api);
    },
    root: openId.addPages,
  };
};
