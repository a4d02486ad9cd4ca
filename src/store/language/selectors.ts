import { DeviceInfo } from '@/services/dependencyManager/DeviceInfo';
import { formatLanguage, getLanguage, LanguageAlignments } from '@/services/translations';
import type { LanguageState } from './types';

interface State {
  services: { language: LanguageState };
}

/** The device's locale as headers write it ("en-GB"), or the selected language when it has none. */
export const getDeviceLanguage = () => formatLanguage(DeviceInfo.deviceLocale) || getLanguage();

export const getLanguageAlignment = (state: State) => state.services.language.languageAlignment;
export const getIsRightToLeft = (state: State) =>
  getLanguageAlignment(state) === LanguageAlignments.RTL;
export const getTranslations = (state: State) => state.services.language.translations;
