import type { ImageKind } from './kinds';

/**
 * The URL of a generated image. The seed makes it unique and is the text of a crest, logo or
 * title; a client replaces "original" with the size that it needs.
 */
export const imageUrl = (origin: string, kind: ImageKind, seed: string) =>
  `${origin}/pictures/original/${kind}/${encodeURIComponent(seed)}`;

/** The URL of a darker copy, for an image that the app puts text over. */
export const shaded = (url: string) => `${url}?shaded`;
