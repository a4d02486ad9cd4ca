import type { FootballMatchPage } from '@/api/football';
import { union, uniqueBy } from '@/store/lists';
import { keepUnchanged } from '@/utils/merge';
import type { PagedMatches } from './types';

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
