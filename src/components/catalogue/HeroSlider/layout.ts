import { HeroDisplayMode } from '@/api/contentModel';
import { getRealmConfig } from '@/config/build';

/** Whether a hero's text overlays its image or is placed below it. */
export const withInlineText = !getRealmConfig().showsHeroTextBelowImage;

/** A missing display mode counts as enabled. */
export const isEnabled = (mode?: HeroDisplayMode) => mode !== HeroDisplayMode.DISABLED;
