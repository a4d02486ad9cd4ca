/*
 * Serves a small chat page and an endpoint that checks the chat's tokens. Both verify the token
 * with the same shared secret and require a subject, but they treat failure differently: the
 * endpoint answers 403, while the page still loads and asks the visitor to sign in.
 */
import { settings } from '@/config/settings';
import { ApiError } from '../apiError';
import type { Domain } from '../domain';
import { verifyToken } from '../sessions/jwt';

/**
 * The body is left open so that the messages or the sign-in prompt can simply be appended; HTML
 * allows the end tags to be omitted.
 */
const PAGE = `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>Chat</title><style>body{margin:0;padding:0 1.25rem;background:#0b0d12;color:#e8eaf0;font:15px/1.5 system-ui}b{color:#8fb8cc}</style>`;
const MESSAGES = [
  '<p><b>Ines</b> Anyone else watching from the train?',
  '<p><b>Tomas</b> That start was something else.',
  '<p><b>Kim</b> Welcome, everyone who just joined!',
].join('');

/** The companion chat's sample page and token check; the app signs these tokens itself. */
export const companionChat: Domain = () => ({
  root(app) {
    app.post('/companion-chat/api/validate-token', async ({ body }) => {
      const claims = verifyToken(String(body), settings.companionChat.secret);
      if (!claims?.sub) throw new ApiError(403, 'UNKNOWN_TOKEN', 'Invalid chat token');
      return {};
    });

    app.get<{ Querystring: { jwt?: string } }>('/companion-chat/xeo/', async ({ query }, reply) => {
      const isMember = verifyToken(query.jwt ?? '', settings.companionChat.secret)?.sub;
      reply.type('text/html; charset=utf-8');
      return PAGE + (isMember ? MESSAGES : '<p>Sign in to join the chat.');
    });
  },
});
