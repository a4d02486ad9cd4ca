/*
 * Gives access to the current language and its labels without importing the store.
 * `selectedLanguage` throws until something binds it, and so do the getters built on it.
 */
import { lateBound } from '@/utils/lateBound';
import { formatLanguage } from './languages';
import type { LabelMap } from './types';

interface SelectedLanguage {
  setLanguage: string;
  translations: LabelMap;
}

/** Reads the store's language slice. */
export const selectedLanguage = lateBound<() => SelectedLanguage>('selectedLanguage');

export const getLanguage = () => selectedLanguage().setLanguage;
export const getLanguagePrefix = () => getLanguage().slice(0, 2);
export const getLanguageHeader = () => formatLanguage(getLanguage());
