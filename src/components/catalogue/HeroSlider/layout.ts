import { HeroDisplayMode } from '@/api/contentModel';
import { buildConfig } from '@/config/build';

/** Whether a hero's text overlays its image or is placed below it. */
export const withInlineText = buildConfig.VELK_REALM !== 'vlk.corvel';

/** A missing display mode counts as enabled. */
export const isEnabled = (mode?: HeroDisplayMode) => mode !== HeroDisplayMode.DISABLED;
