/*
 * Serves a few small translated HTML pages and builds the links to them. getPageUrl writes the
 * language into the query string, and the page's route reads it back to choose the translator.
 */
import type { FastifyRequest } from 'fastify';
import { getRealm, getRequestLanguage } from '../catalogue/catalogueCache';
import { createTranslator } from '../catalogue/translate';
import type { Domain } from '../domain';
import { getOrigin } from '../getOrigin';

/**
 * Each key becomes a path under /pages, and the texts are the English sources handed to the
 * translator.
 */
const PAGES: Record<string, { title: string; text: string }> = {
  privacy: {
    title: 'Privacy',
    text: 'What you enter here is kept in memory, and is gone when the local backend stops.',
  },
  support: {
    title: 'Support',
    text: 'Write to help@velk.example, and say which programme you were watching and on what.',
  },
  terms: {
    title: 'Terms of use',
    text: 'This is a platform for development. What you watch here was made for it, and is yours to watch.',
  },
};

/** A web view does not send the app's language, so the URL carries it. */
export const getPageUrl = (request: FastifyRequest, name: string) =>
  `${getOrigin(request)}/pages/${name}?language=${getRequestLanguage(request, getRealm(request))}`;

/** The web pages that the side menu, the news and the sign-up form link to. */
export const pages: Domain = () => ({
  root(app) {
    for (const [name, page] of Object.entries(PAGES)) {
      app.get<{ Querystring: { language?: string } }>(
        `/pages/${name}`,
        async ({ query }, reply) => {
          // Accepts exactly two lower-case letters, because the value is written straight into the
          // lang attribute; a missing value, "EN" or "pt-BR" becomes "en".
          const requested = /^[a-z]{2}$/.exec(query.language ?? '')?.[0] ?? 'en';
          const translate = createTranslator(requested);
          const [title, text] = [translate(page.title), translate(page.text)];
          // Text that comes back unchanged is still English, so the page is marked as such: "ar"
          // without a translation gives lang "en" and dir "ltr", not "rtl".
          const language = text === page.text ? 'en' : requested;
          reply.type('text/html; charset=utf-8');
          return `<!doctype html><html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}"><meta name="viewport" content="width=device-width"><title>${title}</title><style>body{margin:0;padding:2rem 1.5rem;background:#0b0d12;color:#e8eaf0;font:1.05rem/1.6 system-ui}h1{font-size:1.6rem}</style><h1>${title}</h1><p>${text}`;
        },
      );
    }
  },
});
