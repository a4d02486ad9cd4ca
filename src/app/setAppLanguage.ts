import { DeviceInfo } from '../services/dependencyManager';
import { formatLanguage } from '../services/translations';
import {
  getDefaultRealmLanguage,
  isSupportedLanguage,
} from '../services/translations/realmLanguages';
import { getStore } from '../store';
import { updateAppLanguage } from '../store/language/actions';

/** The user's language, else the device's, else the realm's first. */
export function setAppLanguage({ fetchTranslations }: { fetchTranslations: boolean }) {
  const { dispatch, getState } = getStore();
  const { account, data, services } = getState();
  const preferred = account.userPreferences.data.language;
  const language =
    [preferred, DeviceInfo.deviceLocale]
      .map(key => isSupportedLanguage(formatLanguage(key, '-', '_')))
      .find(match => match) ?? getDefaultRealmLanguage();
  if (!language) return;
  const selectedLanguage = `${language.language}_${language.region}`;
  // The user's preferences may have turned the app to it just now.
  const isOnItsWay =
    data.profile.languageAlignmentIsLoading && services.language.setLanguage === selectedLanguage;
  if (!isOnItsWay) dispatch(updateAppLanguage({ selectedLanguage, fetchTranslations }));
}
