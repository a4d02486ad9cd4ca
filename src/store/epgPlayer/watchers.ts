/*
 * Loads the player's guide through the main guide's fetchGuide. Passing fetchFailure is essential,
 * because the default would report the error to the main guide.
 */
import { onEvery } from '@/store/effects';
import { fetchGuide } from '@/store/epg/watchers';
import { EPGPlayerActions, EPGPlayerActionTypes } from './slice';

export function* epgPlayerSagas() {
  yield onEvery(EPGPlayerActionTypes.FETCH_REQUEST, handleFetchEPGRequest);
}

const handleFetchEPGRequest = ({ payload }: ReturnType<typeof EPGPlayerActions.fetchRequest>) =>
  fetchGuide(payload, EPGPlayerActions.fetchSuccess, EPGPlayerActions.fetchFailure);
