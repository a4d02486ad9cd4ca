import { ApiError } from '../apiError';
import type { Domain } from '../domain';
import type { Drawing } from './drawing';
import { isImageKind, KINDS } from './kinds';
import { render, resolveSize } from './render';

/** The image service: generates any kind of image for any seed, at the size in the URL. */
export const images: Domain = () => ({
  root(app) {
    app.get<{ Params: { size: string; kind: string; name: string } }>(
      '/pictures/:size/:kind/:name',
      async ({ params }, reply) => {
        const { kind, size: asked } = params;
        if (!isImageKind(kind)) throw new ApiError(404, 'NOT_FOUND', `No images of ${kind}`);
        const seed = params.name.replace(/\.\w+$/, '');
        const [width, height] = asked.split('x').map(Number);
        const shape = width && height ? width / height : 16 / 9;
        const drawing: Drawing = await KINDS[kind](seed, shape);
        reply.type(drawing.isCutOut ? 'image/png' : 'image/jpeg');
        reply.header('cache-control', 'public, max-age=31536000, immutable');
        return render(drawing, resolveSize(drawing, width, height));
      },
    );
  },
});
