import { all, call, cancelled, delay, fork, join, put, race, select } from 'typed-redux-saga';
import { getTranslations } from '@/api/label';
import { parseResponseData } from '@/api/responseBody';
import { dates } from '@/platform/dates';
import { showErrorAlert } from '@/services/alerts';
import { REQUEST_TIMEOUT } from '@/services/http/constants';
import { formatLanguage, isSameLanguage, type TranslationsDocument } from '@/services/translations';
import { getDocumentSchema, hasDroppedLabels } from '@/services/translations/schema';
import { AccountActions, AccountActionTypes } from '@/store/account/actions';
import { callWithRetry } from '@/store/callWithRetry';
import { ContentActions } from '@/store/content/actions';
import { acrossLogOut } from '@/store/effects';
import { MenuActions } from '@/store/menu/actions';
import { ProfileActions, ProfileActionTypes } from '@/store/profile/slice';
import type { RootState } from '@/store/slices';
import { lazyModule } from '@/utils/lazyModule';
import { type LanguageAction, LanguageActionTypes, type updateAppLanguage } from './actions';
import { getAllLanguages, getHasOnlyCoreLabels } from './selectors';

export function* languageSagas() {
  const { onEvery, onLatest } = acrossLogOut;
  yield onLatest(LanguageActionTypes.GET_TRANSLATIONS, loadLabels);
  yield onLatest(LanguageActionTypes.SET_APP_LANGUAGE, changeLanguage);
  yield onEvery(AccountActionTypes.FETCH_USER_PREFERENCES_FAILURE, hideLoader);
  yield onLatest(
    [
      LanguageActionTypes.GET_TRANSLATIONS_FULFILLED,
      LanguageActionTypes.GET_TRANSLATIONS_REJECTED,
      ProfileActionTypes.UPDATE_ALIGNMENT_FULFILLED,
    ],
    loadBuiltInLabels,
  );
}

const builtInLabels = lazyModule(() => import('@/services/translations/en_US'));

/** The web build starts with the core labels, and needs the rest if the backend supplied none. */
function* loadBuiltInLabels() {
  if (!(yield* select(getHasOnlyCoreLabels))) return;
  const { en_US: labels } = yield* call(builtInLabels.loadInBackground);
  yield* put<LanguageAction>({ type: LanguageActionTypes.BUILT_IN_LABELS_LOADED, labels });
}

/** On the web, the fallback for a malformed label may be in the chunk of the built-in labels. */
async function parseLabels(response: unknown, lastGood: TranslationsDocument['translations']) {
  const document = parseResponseData(getDocumentSchema(lastGood), response, 'label');
  if (!hasDroppedLabels(response, document)) return document;
  return builtInLabels.load().then(
    ({ en_US }) => parseResponseData(getDocumentSchema(lastGood, en_US), response, 'label'),
    () => document,
  );
}

const RETRY_DELAY = 500;

function* loadLabels() {
  try {
    const { parsedData } = yield* callWithRetry(getTranslations, RETRY_DELAY, 3);
    yield* put<LanguageAction>({
      type: LanguageActionTypes.GET_TRANSLATIONS_FULFILLED,
      languages: yield* call(parseLabels, parsedData, yield* select(getAllLanguages)),
    });
  } catch {
    yield* put<LanguageAction>({ type: LanguageActionTypes.GET_TRANSLATIONS_REJECTED });
  }
}

function* loadDateLocales(language: string) {
  if (isSameLanguage(language, 'en')) return;
  try {
    yield* call(dates.loadLanguages);
  } catch {
    // If the chunk fails to load, months and weekdays keep their English names.
  }
}

/** Covers a request that times out, and its retry. */
const LOADER_TIMEOUT = 2 * (REQUEST_TIMEOUT + RETRY_DELAY);

function* changeLanguage({ payload }: ReturnType<typeof updateAppLanguage>) {
  const { selectedLanguage, fetchTranslations, fetchMenu, updatePreferences } = payload;
  const previousLanguage = yield* select((state: RootState) => state.services.language.setLanguage);
  try {
    yield* put(ProfileActions.updateAlignmentPending());
    yield* put(ContentActions.empty());
    yield* put<LanguageAction>({
      type: LanguageActionTypes.UPDATE_LANGUAGE,
      setLanguage: selectedLanguage,
    });
    if (selectedLanguage !== previousLanguage) {
      yield* put<LanguageAction>({ type: LanguageActionTypes.LANGUAGE_CHANGED });
    }
    if (updatePreferences) {
      yield* put<LanguageAction>({
        type: LanguageActionTypes.LANGUAGE_SET_BY_USER,
        payload: { languageSetByUser: true },
      });
      const language = formatLanguage(selectedLanguage);
      yield* put(AccountActions.updateUserPreferencesRequest({ language }));
    }
    const loading = yield* fork(function* () {
      yield* all([call(loadDateLocales, selectedLanguage), fetchTranslations && call(loadLabels)]);
      if (updatePreferences && fetchTranslations) yield* reportFailedLabels();
    });
    // A slow backend must not keep the loader up, so the labels may arrive after it ends.
    yield* race([join(loading), delay(LOADER_TIMEOUT)]);
    if (fetchMenu) yield* put(MenuActions.fetchRequest({ deviceType: 'MOBILE', legacy: true }));
  } finally {
    // A newer language change cancels this run and hides the loader itself.
    if (!(yield* cancelled())) yield* put(ProfileActions.updateAlignmentFulfilled());
  }
}

/** The loader has replaced the page on which the user chose, so the page cannot report this. */
function* reportFailedLabels() {
  const hasFailed = yield* select((state: RootState) => state.services.language.error);
  if (hasFailed) showErrorAlert('sorrySomethingWentWrong');
}

/** After a sign-in the preferred language hides the loader, so a failed fetch must hide it too. */
function* hideLoader() {
  yield* put(ProfileActions.updateAlignmentFulfilled());
}
