import { DeviceInfo } from '@/services/dependencyManager';
import { formatLanguage } from '@/services/translations';
import {
  getDefaultRealmLanguage,
  isSupportedLanguage,
} from '@/services/translations/realmLanguages';
import { getStore } from '@/store';
import {
  type LanguageAction,
  LanguageActionTypes,
  updateAppLanguage,
} from '@/store/language/actions';

/** The user's language, else the device's, else the realm's first. */
function chooseLanguage() {
  const preferred = getStore().getState().account.userPreferences.data.language;
  const found =
    [preferred, DeviceInfo.deviceLocale]
      .map(key => isSupportedLanguage(formatLanguage(key, '-', '_')))
      .find(match => match) ?? getDefaultRealmLanguage();
  return found && `${found.language}_${found.region}`;
}

export function setAppLanguage({ fetchTranslations }: { fetchTranslations: boolean }) {
  const { dispatch, getState } = getStore();
  const { data, services } = getState();
  const selectedLanguage = chooseLanguage();
  if (!selectedLanguage) return;
  // The user's preferences may have turned the app to it just now.
  const isOnItsWay =
    data.profile.languageAlignmentIsLoading && services.language.setLanguage === selectedLanguage;
  if (!isOnItsWay) dispatch(updateAppLanguage({ selectedLanguage, fetchTranslations }));
}

/** After a start without the backend: the realm may have the device's language after all. */
export function catchUpLanguage() {
  const { dispatch, getState } = getStore();
  const isRight = chooseLanguage() === getState().services.language.setLanguage;
  if (isRight) dispatch<LanguageAction>({ type: LanguageActionTypes.GET_TRANSLATIONS });
  else setAppLanguage({ fetchTranslations: true });
}
