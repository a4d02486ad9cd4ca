import { en_US } from './en_US';
import type { TranslationsDocument } from './types';

/** What the app says until the backend's labels have arrived. */
export const defaultTranslations = {
  default_locale: 'en_US',
  selected_locale: 'en_US',
  translations: { en_US },
} as const satisfies TranslationsDocument;
