import { AccountApi } from '@/api/account';
import { formatLanguage, getLanguage } from '@/services/translations';
import { findRealmLanguage } from '@/services/translations/realmLanguages';
import { AccountActions } from './account/actions';
import { setLanguage, updateAppLanguage } from './language/actions';
import { LiveEventActions } from './liveEvent/actions';
import { MenuActions } from './menu/actions';
import { PartitionsActions } from './partitions/actions';
import { PromoActions } from './promo/slice';
import { trackUser } from './session/trackUser';
import { getStore } from './store';
import { generateXeoToken } from './xeo/slice';

/**
 * Fetches the user's preferences. Only the loader of a sign-in or log-out takes over their language,
 * because that needs a new root; otherwise the next launch reads it. Never rejects.
 */
export async function dispatchFetchUserPreferences() {
  const { dispatch, getState } = getStore();
  const isSameUser = trackUser();
  const selectedLanguage = getLanguage();
  dispatch(AccountActions.fetchUserPreferencesRequest());
  try {
    const preferences = await AccountApi.getUserPreferences();
    if (!isSameUser()) return;
    if (getLanguage() !== selectedLanguage) {
      // The user's new choice is more recent than the response.
      const { language: _, ...others } = preferences;
      dispatch(AccountActions.fetchUserPreferencesSuccess(others));
      return;
    }
    dispatch(AccountActions.fetchUserPreferencesSuccess(preferences));
    const language = findRealmLanguage(formatLanguage(preferences.language, '-', '_'));
    if (preferences.language && !language) dispatch(AccountActions.fetchUserPreferencesFailure());
    if (!getState().data.profile.languageAlignmentIsLoading) return;
    // Without a preferred language, updating the selected one still ends the loader.
    dispatch(
      language
        ? setLanguage(language)
        : updateAppLanguage({ selectedLanguage, fetchTranslations: true }),
    );
  } catch {
    if (isSameUser()) dispatch(AccountActions.fetchUserPreferencesFailure());
  }
}

export const dispatchFetchPartitions = () =>
  getStore().dispatch(PartitionsActions.fetchPartitionsRequest());

export const dispatchFetchMenu = () =>
  getStore().dispatch(MenuActions.fetchRequest({ deviceType: 'MOBILE', legacy: true }));

export const dispatchGenerateXeoToken = () => getStore().dispatch(generateXeoToken());

export const dispatchFetchPromo = () => getStore().dispatch(PromoActions.fetchPromoRequest());

export const dispatchFetchLiveEvents = () =>
  getStore().dispatch(LiveEventActions.fetchRequest({ rpp: 20 }));
