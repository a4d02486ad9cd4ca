import { HeroDisplayMode } from '@/api/contentModel';
import { buildConfig } from '@/config/build';

/** Texts stand on the picture, else below it. */
export const withInlineText = buildConfig.VELK_REALM !== 'vlk.corvel';

/** Only what is switched off is hidden. */
export const isEnabled = (mode?: HeroDisplayMode) => mode !== HeroDisplayMode.DISABLED;
