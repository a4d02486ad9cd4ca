import { all, call, cancelled, delay, fork, join, put, race } from 'typed-redux-saga';
import { getTranslations } from '@/api/label';
import { dates } from '@/platform/dates';
import { formatLanguage, isSameLanguage } from '@/services/translations';
import { AccountActions, AccountActionTypes } from '@/store/account/actions';
import { callWithRetry } from '@/store/callWithRetry';
import { ContentActions } from '@/store/content/actions';
import { onEvery, onLatest } from '@/store/effects';
import { MenuActions } from '@/store/menu/actions';
import { ProfileActions } from '@/store/profile/actions';
import { type LanguageAction, LanguageActionTypes, type updateAppLanguage } from './actions';

export function* languageSagas() {
  yield onLatest(LanguageActionTypes.GET_TRANSLATIONS, loadLabels);
  yield onLatest(LanguageActionTypes.SET_APP_LANGUAGE, changeLanguage);
  yield onEvery(AccountActionTypes.FETCH_USER_PREFERENCES_FAILURE, endLoader);
}

function* loadLabels() {
  try {
    const { parsedData } = yield* callWithRetry(getTranslations, 500, 3);
    yield* put<LanguageAction>({
      type: LanguageActionTypes.GET_TRANSLATIONS_FULFILLED,
      languages: parsedData,
    });
  } catch {
    yield* put<LanguageAction>({ type: LanguageActionTypes.GET_TRANSLATIONS_REJECTED });
  }
}

function* loadDateNames(language: string) {
  if (isSameLanguage(language, 'en')) return;
  try {
    yield* call(dates.loadLanguages);
  } catch {
    // Offline in a browser: months and weekdays keep their English names.
  }
}

function* loadTexts(language: string, withLabels: boolean) {
  yield* all([call(loadDateNames, language), ...(withLabels ? [call(loadLabels)] : [])]);
}

const PATIENCE = 10_000;

function* changeLanguage({ payload }: ReturnType<typeof updateAppLanguage>) {
  const { selectedLanguage, fetchTranslations, fetchMenu, updatePreferences } = payload;
  try {
    yield* put(ProfileActions.updateAlignmentPending());
    yield* put(ContentActions.empty());
    yield* put<LanguageAction>({
      type: LanguageActionTypes.UPDATE_LANGUAGE,
      setLanguage: selectedLanguage,
    });
    if (updatePreferences) {
      yield* put<LanguageAction>({
        type: LanguageActionTypes.LANGUAGE_SET_BY_USER,
        payload: { languageSetByUser: true },
      });
      const language = formatLanguage(selectedLanguage);
      yield* put(AccountActions.updateUserPreferencesRequest({ language }));
    }
    const texts = yield* fork(loadTexts, selectedLanguage, fetchTranslations);
    // A slow backend keeps nobody behind the loader: the labels then come to the screens later.
    yield* race([join(texts), delay(PATIENCE)]);
    if (fetchMenu) yield* put(MenuActions.fetchRequest({ deviceType: 'MOBILE', legacy: true }));
  } finally {
    // A newer choice cancels this run and ends the loader itself.
    if (!(yield* cancelled())) yield* put(ProfileActions.updateAlignmentFulfilled());
  }
}

/** A sign-in's splash leaves the loader to the language of the preferences. Without them none comes. */
function* endLoader() {
  yield* put(ProfileActions.updateAlignmentFulfilled());
}
