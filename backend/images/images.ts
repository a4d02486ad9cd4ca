import { ApiError } from '../apiError';
import type { Domain } from '../domain';
import type { Drawing } from './drawing';
import { isImageKind, KINDS } from './kinds';
import { render, resolveSize } from './render';

const SIZE = /^(?:original|(?:(\d+)|AUTO)?x(?:(\d+)|AUTO)?)$/;
const MAX_REQUESTED_SIDE = 8192;
/** A scene's shapes multiply with its width, so more extreme sizes are cropped from this ratio. */
const MAX_ASPECT_RATIO = 8;

/** Parses "original" or "<width>x<height>"; a side that is "AUTO" or empty is returned as 0. */
function parseSize(size: string) {
  const match = SIZE.exec(size);
  const [width, height] = [Number(match?.[1] ?? 0), Number(match?.[2] ?? 0)];
  if (!match || Math.max(width, height) > MAX_REQUESTED_SIDE) {
    const message = `The size must be <width>x<height>, at most ${MAX_REQUESTED_SIDE} each`;
    throw new ApiError(400, 'BAD_SIZE', message);
  }
  return { width, height };
}

const clampRatio = (ratio: number) =>
  Math.min(Math.max(ratio, 1 / MAX_ASPECT_RATIO), MAX_ASPECT_RATIO);

/** Lowers the highlights of each colour channel, which also dulls them, and leaves the shadows. */
const TONE_CURVE = ['R', 'G', 'B']
  .map(channel => `<feFunc${channel} type="table" tableValues="0 .25 .44 .56 .64"/>`)
  .join('');

/** Darkens a backdrop, so that the app's grey text can be read over its brightest sky. */
const shade = (drawing: Drawing): Drawing => ({
  ...drawing,
  markup: `<filter id="shade" color-interpolation-filters="sRGB"><feComponentTransfer>${TONE_CURVE}</feComponentTransfer><feColorMatrix type="saturate" values="1.6"/></filter><g filter="url(#shade)">${drawing.markup}</g>`,
});

/** The image service: generates any kind of image for any seed, at the size in the URL. */
export const images: Domain = () => ({
  root(app) {
    app.get<{
      Params: { size: string; kind: string; name: string };
      Querystring: { shaded?: string };
    }>('/pictures/:size/:kind/:name', async ({ params, query }, reply) => {
      const { kind } = params;
      if (!isImageKind(kind)) throw new ApiError(404, 'NOT_FOUND', `No images of ${kind}`);
      const seed = params.name.replace(/\.\w+$/, '');
      const { width, height } = parseSize(params.size);
      const aspectRatio = width && height ? clampRatio(width / height) : 16 / 9;
      const drawing: Drawing = await KINDS[kind](seed, aspectRatio);
      reply.type(drawing.isCutOut ? 'image/png' : 'image/jpeg');
      reply.header('cache-control', 'public, max-age=31536000, immutable');
      return render(
        'shaded' in query ? shade(drawing) : drawing,
        resolveSize(drawing, width, height),
      );
    });
  },
});
