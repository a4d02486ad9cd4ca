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

type AtProvider = { Params: { provider?: string } };

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/** Opens sessions and renews their tokens, registers users, and helps them with their passwords. */
export const login: Domain = ({ sessions }) => {
  const accounts = createAccounts();

  const open = (user: User, provider: string, { headers, ip }: FastifyRequest) => {
    user.provider = provider;
    return sessions.open(user, String(headers.realm ?? ''), ip);
  };

  const services = { accounts, sessions, open };
  const openId = createOpenId(services);

  const signInAt = (provider: string, request: FastifyRequest<{ Body?: Credentials }>) => {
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

      api.post<{ Body?: Credentials }>('/login', async request => signInAt('ID', request));
      api.post<{ Body?: Credentials }>('/login/qiro', async request => signInAt('QIRO', request));
      api.post<{ Body?: Credentials } & AtProvider>(
        '/login/auth-provider/:provider',
        async request => signInAt(request.params.provider ?? '', request),
      );

      const register = async (request: FastifyRequest<{ Body?: Registration } & AtProvider>) => {
        const { email = '', secret = '', meta_fields: profile, partitionData } = request.body ?? {};
        if (!EMAIL.test(email) || !secret) {
          throw new ApiError(400, 'BAD_REGISTRATION', 'An address and a password are needed');
        }
        const provider = request.params.provider || 'ID';
        const user = accounts.register(provider, email, secret, {
          profile,
          partitions: partitionData,
        });
        return open(user, provider, request);
      };
      api.post('/user', register);
      // The classic form leaves the provider's name empty.
      api.post('/user/:provider', register);

      // Says the same for an address that nobody has, so that it tells nobody who has an account.
      api.post<{ Body?: Credentials }>('/reset-password/create', async ({ body }) => {
        if (!EMAIL.test(body?.id ?? '')) {
          throw new ApiError(400, 'BAD_ADDRESS', 'This is no e-mail address');
        }
        return {};
      });

      api.get('/login/oauth2/:provider/login-url', async request => {
        if (!Object.hasOwn(Object(request.query), 'callback_url')) {
          throw new ApiError(400, 'NO_CALLBACK', 'Where does the user go after the sign-in?');
        }
        return { url: `${getOrigin(request)}/identity/operator` };
      });

      addSocialRoutes(api, services);
      openId.addRoutes(api);
    },
    root: openId.addPages,
  };
};
