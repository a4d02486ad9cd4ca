/*
 * Answers picture addresses by drawing: KINDS makes a drawing from the seed and shape, and render
 * turns it into an image at the size that sizeOf works out.
 */
import { ApiError } from '../apiError';
import type { Domain } from '../domain';
import type { Drawing } from './drawing';
import { isPictureKind, KINDS } from './kinds';
import { render, sizeOf } from './render';

/** The picture service: draws any kind of picture for any seed at the size in the address. */
export const pictures: Domain = () => ({
  root(app) {
    app.get<{ Params: { size: string; kind: string; name: string } }>(
      '/pictures/:size/:kind/:name',
      async ({ params }, reply) => {
        const { kind, size: asked } = params;
        if (!isPictureKind(kind)) throw new ApiError(404, 'NOT_FOUND', `No pictures of ${kind}`);
        // Drops a file extension, so "lion.png" and "lion" draw the same seed.
        const seed = params.name.replace(/\.\w+$/, '');
        const [width, height] = asked.split('x').map(Number);
        // "640x360" gives about 1.78; "original" parses to NaN and falls back to 16 / 9.
        const shape = width && height ? width / height : 16 / 9;
        const drawing: Drawing = await KINDS[kind](seed, shape);
        // JPEG has no transparency, so cut-outs need PNG.
        reply.type(drawing.isCutOut ? 'image/png' : 'image/jpeg');
        reply.header('cache-control', 'public, max-age=31536000, immutable');
        return render(drawing, sizeOf(drawing, width, height));
      },
    );
  },
});
