import { useCallback, useLayoutEffect, useState } from 'react';
import type { ContentId } from '@/api/contentModel';
import { FighterProfileSelectors } from '@/store/fighterProfile/selectors';
import { FighterProfileActions } from '@/store/fighterProfile/slice';
import { useAppStore } from '@/store/hooks';

type Result = ReturnType<typeof FighterProfileSelectors.getData>;

/**
 * Fetches two profiles and keeps the result. The store holds only the latest comparison, but the
 * player's details pane, its side panel and a screen can each have one open.
 */
export function useFighters(
  fighterId1: ContentId,
  fighterId2: ContentId,
  withExternalIds?: boolean,
) {
  const store = useAppStore();
  const [result, setResult] = useState<Result>();

  const fetch = useCallback(() => {
    setResult(undefined);
    store.dispatch(FighterProfileActions.fetch({ fighterId1, fighterId2, withExternalIds }));
  }, [store, fighterId1, fighterId2, withExternalIds]);
  useLayoutEffect(fetch, [fetch]);

  useLayoutEffect(() => {
    if (result) return;
    return store.subscribe(() => {
      const stored = FighterProfileSelectors.getData(store.getState());
      if (!stored.isFetching) setResult(stored);
    });
  }, [store, result]);

  return { fighters: result?.data, isFetching: !result, error: result?.error, fetch };
}
