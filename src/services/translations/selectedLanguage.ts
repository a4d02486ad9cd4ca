import { hook } from '../hook';
import { defaultTranslations } from './defaultTranslations';
import { formatLanguage } from './languages';
import type { LabelMap } from './types';

interface SelectedLanguage {
  setLanguage: string;
  translations: LabelMap;
}

/** The language record of the store. Until there is a store, there are no labels either. */
export const selectedLanguage = hook(
  (): SelectedLanguage => ({ setLanguage: defaultTranslations.default_locale, translations: {} }),
);

export const getLanguage = () => selectedLanguage().setLanguage;
export const getLanguagePrefix = () => getLanguage().slice(0, 2);
export const getLanguageHeader = () => formatLanguage(getLanguage());
