import { randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { type StandInAccount, standInAccounts } from '@/platform/standInAccounts';
import { ApiError } from '../apiError';
import { getOrigin } from '../getOrigin';
import { brands } from '../realms/brands';
import { openSocialSession, type SignInServices } from './social';

interface Authorisation {
  redirect_uri?: string;
  state?: string;
  account?: string;
}

/**
 * Used both to build the authorisation URI and to check it later, so the two requests must yield
 * the same origin or the page answers BAD_REDIRECT.
 */
const getRedirectUri = (request: FastifyRequest) => `${getOrigin(request)}/identity/signed-in`;

/**
 * Looks at own keys only, so an inherited name such as toString is not taken for an account.
 */
const isAccount = (name = ''): name is StandInAccount => Object.hasOwn(standInAccounts, name);

const page = (title: string, content: string) =>
  `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>${title}</title><style>body{margin:0;padding:2rem 1.5rem;background:#f4f5f8;color:#16181d;font:1.05rem/1.6 system-ui}a{display:block;margin:.75rem 0;padding:.9rem 1rem;border-radius:.5rem;background:#fff;color:inherit;text-decoration:none;box-shadow:0 1px 3px #0003}</style><h1>${title}</h1>${content}`;

/** A local OpenID Connect provider: its web pages, and the platform's endpoints for it. */
export function createOpenId(services: SignInServices) {
  /** Each authorisation code can be redeemed once. */
  const codes = new Map<string, StandInAccount>();

  /** The states of the authorisation URIs that have been handed out. */
  const states = new Set<string>();

  // A realm that is unknown, or has no other providers, ends in the same 404 as a client that the
  // realm does not list.
  function checkClient({ headers }: FastifyRequest, client: string) {
    const providers = brands[String(headers.realm)]?.otherProviders;
    if (!providers?.some(({ openIdClientName }) => openIdClientName === client)) {
      throw new ApiError(404, 'UNKNOWN_CLIENT', `The realm has no identity client ${client}`);
    }
  }

  return {
    addRoutes(api: FastifyInstance) {
      api.get<{ Params: { client: string } }>('/openid/:client/auth-uri', async request => {
        checkClient(request, request.params.client);
        const state = randomUUID();
        // The state stays in the set after use, because the authorise page needs it twice: to show
        // the choices and again when one is clicked.
        states.add(state);
        const query = new URLSearchParams({
          response_type: 'code',
          client_id: request.params.client,
          redirect_uri: getRedirectUri(request),
          state,
        });
        return { authorisationUri: `${getOrigin(request)}/identity/authorise?${query}` };
      });

      api.post<{ Params: { client: string }; Body?: { authorisationCode?: string } }>(
        '/openid/:client/token',
        async request => {
          checkClient(request, request.params.client);
          const code = request.body?.authorisationCode ?? '';
          const account = codes.get(code);
          if (!account) throw new ApiError(400, 'BAD_CODE', 'This code is used or unknown');
          // Nothing is awaited between the lookup and this deletion, so two simultaneous requests
          // cannot both redeem a code. It is spent even if opening the session then fails.
          codes.delete(code);
          return openSocialSession(services, 'OPENID_CONNECT', standInAccounts[account], request);
        },
      );
    },

    addPages(app: FastifyInstance) {
      app.get<{ Querystring: Authorisation }>('/identity/authorise', async (request, reply) => {
        const { redirect_uri, state = '', account } = request.query;
        // Comes before the redirect and the links below, which all carry this address.
        if (redirect_uri !== getRedirectUri(request)) {
          throw new ApiError(400, 'BAD_REDIRECT', 'This redirect_uri is not registered');
        }
        if (!states.has(state)) throw new ApiError(400, 'BAD_STATE', 'This state is unknown');
        if (isAccount(account)) {
          const code = randomUUID();
          codes.set(code, account);
          return reply.redirect(`${redirect_uri}?${new URLSearchParams({ code, state })}`);
        }
        // Each link leads back to this route with the account added, and that second request takes
        // the redirect branch above.
        const choices = Object.entries(standInAccounts).map(([name, { email }]) => {
          const query = new URLSearchParams({ redirect_uri, state, account: name });
          return `<a href="/identity/authorise?${query}">${email}</a>`;
        });
        // Refusal returns to the same address with an error in place of a code, and keeps the
        // state so that the client can match the answer to its request.
        const denial = new URLSearchParams({ error: 'access_denied', state });
        choices.push(`<a href="${redirect_uri}?${denial}">Deny access</a>`);
        return reply
          .type('text/html; charset=utf-8')
          .send(page('Choose an account', choices.join('')));
      });
      app.get('/identity/signed-in', async (_request, reply) =>
        reply.type('text/html; charset=utf-8').send(page('Thank you', '<p>One moment, please.')),
      );
      app.get('/identity/operator', async (_request, reply) =>
        reply
          .type('text/html; charset=utf-8')
          .send(page('Your operator', '<p>There is no operator on this local platform.')),
      );
    },
  };
}
