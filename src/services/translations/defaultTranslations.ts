import { initialLabels } from './initialLabels';
import type { TranslationsDocument } from './types';

/** The labels used until the backend's have loaded. */
export const defaultTranslations = {
  default_locale: 'en_US',
  selected_locale: 'en_US',
  translations: { en_US: initialLabels },
} as const satisfies TranslationsDocument;
