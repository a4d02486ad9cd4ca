import { FighterMediaTypes } from '@/api/fight/enumerations';
import { type FighterGallery, getFighterImage } from '@/api/fight/fighterImage';

/** The image of a profile's header. */
export const getImage = (gallery?: FighterGallery) =>
  getFighterImage(gallery, FighterMediaTypes.BLUE_CORNER) ||
  getFighterImage(gallery, FighterMediaTypes.RED_CORNER) ||
  undefined;

export const getProfileImage = (gallery?: FighterGallery) =>
  getFighterImage(gallery, FighterMediaTypes.PROFILE_PHOTO) || undefined;
