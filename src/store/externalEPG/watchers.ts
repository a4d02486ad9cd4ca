import type { Action } from 'redux';
import { call, put, race, take } from 'typed-redux-saga';
import {
  type ExternalEPGRequest,
  type ExternalEPGResponse,
  getExternalEPG,
} from '@/api/externalEPG';
import { onEvery } from '@/store/effects';
import { ExternalEPGActions, ExternalEPGActionTypes } from './actions';

type Request = { type: string; payload: ExternalEPGRequest };

export function* externalEPGSagas() {
  yield onEvery(ExternalEPGActionTypes.FETCH_REQUEST, handleFetchExternalEPGRequest);
  yield onEvery(
    ExternalEPGActionTypes.FETCH_NEXT_PAGE_REQUEST,
    handleFetchExternalEPGNextPageRequest,
  );
}

const handleFetchExternalEPGRequest = ({ payload }: Request) =>
  fetchPage(payload, ExternalEPGActions.fetchSuccess);

const handleFetchExternalEPGNextPageRequest = ({ payload }: Request) =>
  fetchPage(payload, ExternalEPGActions.fetchNextPageSuccess);

/** A newer first request drops the response, which belongs to another day or another guide. */
function* fetchPage(request: ExternalEPGRequest, succeed: (page: ExternalEPGResponse) => Action) {
  try {
    const { page } = yield* race({
      page: call(getExternalEPG, request),
      superseded: take(ExternalEPGActionTypes.FETCH_REQUEST),
    });
    if (page) yield* put(succeed(page));
  } catch {
    yield* put(ExternalEPGActions.fetchFailure());
  }
}
