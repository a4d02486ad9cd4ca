import type { PagingInfo } from '@/api/contentModel';
import type { FootballMatchPage } from '@/api/football';
import { keepUnchanged } from '@/utils/merge';
import { union, uniqueBy } from './lists';

/** The state of the football fixtures and of the results. */
export interface PagedMatches<Match> {
  ids: string[];
  data: Record<string, Match>;
  error: boolean;
  isFetching: boolean;
  isFetchingNext: boolean;
  canFetchMore: boolean;
  lastSeen?: PagingInfo['lastSeen'];
}

/** Appends the page, or replaces the list with it. A match that a page repeats is listed once. */
export function addMatchPage<Match extends { matchId: string }>(
  state: PagedMatches<Match>,
  { matches, pagingResponse }: FootballMatchPage<Match>,
  append: boolean,
): PagedMatches<Match> {
  const entries = uniqueBy(matches, match => match.matchId).map(
    match => [match.matchId, match] as const,
  );
  return keepUnchanged(state, {
    ...state,
    ids: union(
      append ? state.ids : [],
      entries.map(([id]) => id),
    ),
    data: { ...(append && state.data), ...Object.fromEntries(entries) },
    canFetchMore: pagingResponse?.moreDataAvailable ?? false,
    lastSeen: pagingResponse?.lastSeen ?? undefined,
  });
}
