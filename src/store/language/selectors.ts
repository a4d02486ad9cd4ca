import { DeviceInfo } from '@/services/dependencyManager/DeviceInfo';
import { formatLanguage, getLanguage, LanguageAlignments } from '@/services/translations';
import { coreLabels } from '@/services/translations/coreLabels';
import type { LanguageState } from './types';

interface State {
  services: { language: LanguageState };
}

/** The device locale in header form ("en-GB"), or the selected language when there is none. */
export const getDeviceLanguage = () => formatLanguage(DeviceInfo.deviceLocale) || getLanguage();

export const getLanguageAlignment = (state: State) => state.services.language.languageAlignment;
export const getIsRightToLeft = (state: State) =>
  getLanguageAlignment(state) === LanguageAlignments.RTL;
export const getTranslations = (state: State) => state.services.language.translations;
export const getAllLanguages = (state: State) => state.services.language.allLanguages;

/** Compares by value, because rehydrated labels are a copy. */
export function getHasOnlyCoreLabels(state: State) {
  const labels = getTranslations(state);
  const core = Object.entries(coreLabels);
  return (
    Object.keys(labels).length === core.length && core.every(([key, text]) => labels[key] === text)
  );
}
