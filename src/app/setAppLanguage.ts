import { DeviceInfo } from '../services/dependencyManager';
import { formatLanguage } from '../services/translations';
import {
  getDefaultRealmLanguage,
  isSupportedLanguage,
} from '../services/translations/realmLanguages';
import { getStore } from '../store';
import { setLanguage } from '../store/language/actions';

/** The user's language, else the device's, else the realm's first. */
export function setAppLanguage() {
  const { dispatch, getState } = getStore();
  const { account, data, services } = getState();
  const preferred = account.userPreferences.data.language;
  const language =
    [preferred, DeviceInfo.deviceLocale]
      .map(key => isSupportedLanguage(formatLanguage(key, '-', '_')))
      .find(match => match) ?? getDefaultRealmLanguage();
  if (!language) return;
  // The user's preferences may have turned the app to it just now.
  const isOnItsWay =
    data.profile.languageAlignmentIsLoading &&
    services.language.setLanguage === `${language.language}_${language.region}`;
  if (!isOnItsWay) dispatch(setLanguage(language));
}
