/*
 * Binds both external guide requests, first page and next page, to getExternalEPG through
 * onPageRequests.
 */
import { getExternalEPG } from '@/api/externalEPG';
import { onPageRequests } from '@/store/effects';
import { ExternalEPGActions, ExternalEPGActionTypes } from './actions';

export function* externalEPGSagas() {
  yield onPageRequests(ExternalEPGActionTypes, ExternalEPGActions, getExternalEPG);
}
