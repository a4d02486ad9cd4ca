import { all, call, put } from 'typed-redux-saga';
import { getSearch } from '@/api/search';
import { ContentActionTypes } from '@/store/content/actions';
import { onEvery, onPages, until } from '@/store/effects';
import { SearchActions, SearchActionTypes } from './actions';
import {
  DEFAULT_FILTER,
  getFacetsFromPayload,
  getFiltersFromPayload,
  getLocaleFromPayload,
  getQueryFromPayload,
} from './payload';
import { SearchTransformer } from './results';

export function* searchSagas() {
  const { EMPTY, FETCH_SEARCH_REQUEST, FETCH_SEARCH_NEXT_PAGE_REQUEST } = SearchActionTypes;
  yield onPages(
    [FETCH_SEARCH_REQUEST, until(EMPTY, handleFetchSearchRequest)],
    [FETCH_SEARCH_NEXT_PAGE_REQUEST, until(EMPTY, handleFetchSearchNextPageRequest)],
  );
  yield onEvery(ContentActionTypes.EMPTY, clearSearch);
}

/** The results are keys of catalogue items, which a language change removes. */
function* clearSearch() {
  yield* put(SearchActions.empty());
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
    yield* put(SearchActions.fetchSearchSuccess(results));
  } catch {
    yield* put(SearchActions.fetchSearchFailure(query));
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
    yield* put(SearchActions.fetchSearchNextPageSuccess({ result, data }));
  } catch {
    yield* put(SearchActions.fetchSearchFailure(query));
  }
}
