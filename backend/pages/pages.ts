import type { Domain } from '../domain';

const PAGES: Record<string, { title: string; text: string }> = {
  support: {
    title: 'Support',
    text: 'Write to help@velk.example, and say which programme you were watching and on what.',
  },
  terms: {
    title: 'Terms of use',
    text: 'This is a platform for development. What you watch here was made for it, and is yours to watch.',
  },
};

/** The web pages that the side menu links to. */
export const pages: Domain = () => ({
  root(app) {
    for (const [name, { title, text }] of Object.entries(PAGES)) {
      app.get(`/pages/${name}`, async (_request, reply) => {
        reply.type('text/html; charset=utf-8');
        return `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>${title}</title><style>body{margin:0;padding:2rem 1.5rem;background:#0b0d12;color:#e8eaf0;font:1.05rem/1.6 system-ui}h1{font-size:1.6rem}</style><h1>${title}</h1><p>${text}`;
      });
    }
  },
});
