/*
 * Serves fonts from a folder on disk and draws realm images on request. Both image routes end in
 * sendImage, which joins an entry of REALM_IMAGES, giving the size and the drawing, with the brand
 * it is drawn for; if either is missing, the reply is a 404.
 */
import { createReadStream, existsSync } from 'node:fs';
import { join } from 'node:path';
import type { FastifyReply } from 'fastify';
import { ApiError } from '../apiError';
import type { Domain } from '../domain';
import { render, resolveSize } from '../images/render';
import { brands, DEFAULT_REALM } from './brands';
import { REALM_IMAGES } from './images';

const FONTS = join(__dirname, '../assets/fonts');

/** Free fonts that are served in place of the ones that the built-in realm documents name. */
const FONT_SUBSTITUTES: Record<string, string> = {
  'InterstateCompressed-Bold': 'BarlowCondensed-Bold',
  'Interstate-Light': 'Barlow-Regular',
  'Roboto-Regular': 'Barlow-Regular',
  'Roboto-Medium': 'Barlow-SemiBold',
  'Roboto-Bold': 'Barlow-SemiBold',
  'RobotoCondensed-Bold': 'BarlowCondensed-Bold',
};

/** The fonts and images that realm documents link to. */
export const assets: Domain = () => ({
  root(app) {
    app.get<{ Params: { name: string } }>('/assets/fonts/:name', async ({ params }, reply) => {
      const name = params.name.replace(/\.ttf$/, '');
      // "Roboto-Bold" reads Barlow-SemiBold.ttf; a name without a substitute is looked up as it
      // is.
      const file = join(FONTS, `${FONT_SUBSTITUTES[name] ?? name}.ttf`);
      // The name may hold only letters, digits, underscores and hyphens, so it cannot lead out of
      // the fonts folder. This test comes first, and the disk is not asked about a name that fails
      // it.
      if (!/^[\w-]+$/.test(name) || !existsSync(file)) {
        throw new ApiError(404, 'NOT_FOUND', `Font not found: ${name}`);
      }
      reply.type('font/ttf').header('cache-control', 'public, max-age=86400');
      return createReadStream(file);
    });

    const sendImage = async (realm: string, name: string, reply: FastifyReply) => {
      const image = REALM_IMAGES[name.replace(/\.png$/, '')];
      const brand = brands[realm];
      if (!image || !brand)
        throw new ApiError(404, 'NOT_FOUND', `Image not found: ${realm}/${name}`);
      const drawing = await image.draw(brand);
      reply.type(drawing.isCutOut ? 'image/png' : 'image/jpeg');
      reply.header('cache-control', 'public, max-age=86400');
      // Unlike under /pictures, the address carries no size: the entry in REALM_IMAGES fixes it.
      return render(drawing, resolveSize(drawing, image.size.width, image.size.height));
    };
    app.get<{ Params: { realm: string; name: string } }>(
      '/assets/images/:realm/:name',
      async ({ params }, reply) => sendImage(params.realm, params.name, reply),
    );
    // An image URL without a realm refers to the default realm.
    app.get<{ Params: { name: string } }>('/assets/images/:name', async ({ params }, reply) =>
      sendImage(DEFAULT_REALM, params.name, reply),
    );
  },
});
