import { DeviceInfo } from '@/services/dependencyManager';
import { formatLanguage } from '@/services/translations';
import { findRealmLanguage, getDefaultRealmLanguage } from '@/services/translations/realmLanguages';
import { getStore } from '@/store';
import {
  type LanguageAction,
  LanguageActionTypes,
  updateAppLanguage,
} from '@/store/language/actions';

/** Prefers the user's language, then the device's, then the realm's default. */
function chooseLanguage() {
  const preferred = getStore().getState().account.userPreferences.data.language;
  const found =
    [preferred, DeviceInfo.deviceLocale]
      .map(key => findRealmLanguage(formatLanguage(key, '-', '_')))
      .find(match => match) ?? getDefaultRealmLanguage();
  return found && `${found.language}_${found.region}`;
}

/** The sign-in at launch then requests the labels of this language, not of the default one. */
export function initAppLanguage() {
  const setLanguage = chooseLanguage();
  getStore().dispatch<LanguageAction>({ type: LanguageActionTypes.UPDATE_LANGUAGE, setLanguage });
}

export function setAppLanguage({ fetchTranslations }: { fetchTranslations: boolean }) {
  const { dispatch, getState } = getStore();
  const { data, services } = getState();
  const selectedLanguage = chooseLanguage();
  if (!selectedLanguage) return;
  // The user's preferences may have started the same language change already.
  const isAlreadyChanging =
    data.profile.languageAlignmentIsLoading && services.language.setLanguage === selectedLanguage;
  if (!isAlreadyChanging) dispatch(updateAppLanguage({ selectedLanguage, fetchTranslations }));
}

export function refetchTranslations() {
  getStore().dispatch<LanguageAction>({ type: LanguageActionTypes.GET_TRANSLATIONS });
}
