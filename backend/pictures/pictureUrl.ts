import type { PictureKind } from './kinds';

/**
 * The address of a picture. The seed makes it one of its own, and names what a crest, a logo or a
 * title says; a client writes the size that it wants in place of "original".
 */
export const pictureUrl = (origin: string, kind: PictureKind, seed: string) =>
  `${origin}/pictures/original/${kind}/${encodeURIComponent(seed)}`;
