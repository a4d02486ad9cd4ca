import { all, call, put, select } from 'typed-redux-saga';
import { getSearch } from '@/api/search';
import { onEvery } from '@/store/effects';
import { type SearchAction, SearchActions, SearchActionTypes } from './actions';
import {
  DEFAULT_FILTER,
  getFacetsFromPayload,
  getFiltersFromPayload,
  getLocaleFromPayload,
  getQueryFromPayload,
} from './payload';
import { SearchSelectors } from './selectors';
import { SearchTransformer } from './transformers';

export function* searchSagas() {
  yield onEvery(SearchActionTypes.FETCH_SEARCH_REQUEST, handleFetchSearchRequest);
  yield onEvery(SearchActionTypes.FETCH_SEARCH_NEXT_PAGE_REQUEST, handleFetchSearchNextPageRequest);
}

/** Drops a stale result, because responses can arrive out of order while the user types. */
function* putIfCurrent(query: string, action: SearchAction) {
  const current = yield* select(SearchSelectors.getState);
  if (current.query === query) yield* put(action);
}

function* handleFetchSearchRequest({
  payload,
}: ReturnType<typeof SearchActions.fetchSearchRequest>) {
  const query = getQueryFromPayload(payload);
  const facets = getFacetsFromPayload(payload);
  const filters = getFiltersFromPayload(payload);
  try {
    const responses = yield* all(
      filters.map(({ content }) => call(getSearch, { query, facets, filters: content })),
    );
    const labels = filters.map(({ label }) => label);
    const locale = getLocaleFromPayload(payload);
    const results = SearchTransformer.normalizeResponses(responses, labels, query, locale);
    yield* putIfCurrent(query, SearchActions.fetchSearchSuccess(results));
  } catch {
    yield* putIfCurrent(query, SearchActions.fetchSearchFailure(query));
  }
}

function* handleFetchSearchNextPageRequest({
  payload,
}: ReturnType<typeof SearchActions.fetchSearchNextPageRequest>) {
  const { query, page, locale, filter = DEFAULT_FILTER } = payload;
  const facets = getFacetsFromPayload(payload);
  try {
    const response = yield* call(getSearch, { query, facets, filters: filter.content, page });
    const result = SearchTransformer.normalizeResponse(response, filter.label);
    const data = SearchTransformer.normalizeData(response, locale);
    yield* putIfCurrent(query, SearchActions.fetchSearchNextPageSuccess({ result, data }));
  } catch {
    yield* putIfCurrent(query, SearchActions.fetchSearchFailure(query));
  }
}
