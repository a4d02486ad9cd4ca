import { HeroDisplayMode } from '@/api/contentModel';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { getRealmConfig } from '@/config/build';

/** Whether a hero's text overlays its image or is placed below it. */
export const withInlineText = !getRealmConfig().showsHeroTextBelowImage;

export const getHeroHeight = () =>
  Math.round(StyleMetrics.DEVICE_HEIGHT * (withInlineText ? 0.6 : 0.45));

/** A missing display mode counts as enabled. */
export const isEnabled = (mode?: HeroDisplayMode) => mode !== HeroDisplayMode.DISABLED;
