/*
 * Loads two fighters for a comparison and picks this caller's result out of the latest stored one.
 */
import { useMemo } from 'react';
import type { ContentId } from '@/api/contentModel';
import { useOwnResult } from '@/components/hooks/useOwnResult';
import { FighterProfileSelectors } from '@/store/fighterProfile/selectors';
import { FighterProfileActions } from '@/store/fighterProfile/slice';
import { useAppSelector } from '@/store/hooks';

/** The player's details pane, its side panel and a screen can each have a comparison open. */
export function useFighters(
  fighterId1: ContentId,
  fighterId2: ContentId,
  withExternalIds?: boolean,
) {
  // The memo keeps the request the same object until an argument changes, so a mere rerender does
  // not look like a new request.
  const request = useMemo(
    () => ({ fighterId1, fighterId2, withExternalIds }),
    [fighterId1, fighterId2, withExternalIds],
  );
  const latest = useAppSelector(FighterProfileSelectors.getData);
  const { result, fetch } = useOwnResult(latest, request, FighterProfileActions.fetch);
  // `isFetching` is derived from the missing result, so it doesn't tell whether `fetch` was
  // called.
  return { fighters: result?.data, isFetching: !result, error: result?.error, fetch };
}
