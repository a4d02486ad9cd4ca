/*
 * Finds a fighter's image by type: the first match wins, and none gives an empty string.
 */
import type { FighterMediaTypes } from './enumerations';

export type FighterGallery = { mediaType: string; imgUrl: string }[];

export const getFighterImage = (
  gallery: FighterGallery | undefined,
  mediaType: FighterMediaTypes,
) => gallery?.find(image => image.mediaType === mediaType)?.imgUrl ?? '';
