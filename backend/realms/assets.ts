import { createReadStream, existsSync } from 'node:fs';
import { join } from 'node:path';
import type { FastifyReply } from 'fastify';
import { ApiError } from '../apiError';
import type { Domain } from '../domain';
import { render, resolveSize } from '../images/render';
import { DEFAULT_REALM, identities } from './identities';
import { REALM_PICTURES } from './pictures';

const FONTS = join(__dirname, '../assets/fonts');

/** Names that builds of the app ask for, and the free fonts that stand in for them. */
const STAND_INS: Record<string, string> = {
  'InterstateCompressed-Bold': 'BarlowCondensed-Bold',
  'Interstate-Light': 'Barlow-Regular',
  'Roboto-Regular': 'Barlow-Regular',
  'Roboto-Medium': 'Barlow-SemiBold',
  'Roboto-Bold': 'Barlow-SemiBold',
  'RobotoCondensed-Bold': 'BarlowCondensed-Bold',
};

/** The files that a realm's document points to. */
export const assets: Domain = () => ({
  root(app) {
    app.get<{ Params: { name: string } }>('/assets/fonts/:name', async ({ params }, reply) => {
      const name = params.name.replace(/\.ttf$/, '');
      const file = join(FONTS, `${STAND_INS[name] ?? name}.ttf`);
      if (!/^[\w-]+$/.test(name) || !existsSync(file)) {
        throw new ApiError(404, 'NOT_FOUND', `There is no font ${name}`);
      }
      reply.type('font/ttf').header('cache-control', 'public, max-age=86400');
      return createReadStream(file);
    });

    const answerPicture = async (realm: string, name: string, reply: FastifyReply) => {
      const picture = REALM_PICTURES[name.replace(/\.png$/, '')];
      const identity = identities[realm];
      if (!picture || !identity) throw new ApiError(404, 'NOT_FOUND', `No ${name} of ${realm}`);
      const drawing = await picture.draw(identity);
      reply.type(drawing.isCutOut ? 'image/png' : 'image/jpeg');
      reply.header('cache-control', 'public, max-age=86400');
      return render(drawing, resolveSize(drawing, picture.size.width, picture.size.height));
    };
    app.get<{ Params: { realm: string; name: string } }>(
      '/assets/images/:realm/:name',
      async ({ params }, reply) => answerPicture(params.realm, params.name, reply),
    );
    // The document built into the app knows one realm only, and does not name it.
    app.get<{ Params: { name: string } }>('/assets/images/:name', async ({ params }, reply) =>
      answerPicture(DEFAULT_REALM, params.name, reply),
    );
  },
});
