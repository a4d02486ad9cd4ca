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

/** Fetches the user's preferences and switches to the preferred language, if any. Never rejects. */
export async function dispatchFetchUserPreferences() {
  const { dispatch, getState } = getStore();
  const isSameUser = trackUser();
  dispatch(AccountActions.fetchUserPreferencesRequest());
  try {
    const preferences = await AccountApi.getUserPreferences();
    if (!isSameUser()) return;
    dispatch(AccountActions.fetchUserPreferencesSuccess(preferences));
    if (!preferences.language) {
      // The app keeps its language; updating it anyway ends the loader after a sign-in or log-out.
      const isLoading = getState().data.profile.languageAlignmentIsLoading;
      const selectedLanguage = getLanguage();
      if (isLoading) dispatch(updateAppLanguage({ selectedLanguage, fetchTranslations: true }));
      return;
    }
    const language = findRealmLanguage(formatLanguage(preferences.language, '-', '_'));
    dispatch(language ? setLanguage(language) : AccountActions.fetchUserPreferencesFailure());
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
