import { useCallback } from 'react';
import type { BasketballGameParams } from '@/api/basketball';
import type { ContentId } from '@/api/contentModel';
import { ExternalProvider } from '@/api/externalProvider';
import { useRealm } from '@/components/contexts/RealmContext';
import { useOnReturn } from '@/components/hooks/useOnReturn';
import { useRequest } from '@/components/hooks/useRequest';
import type { BasketballGamesState } from '@/store/basketballGames';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getFailure, isLoading } from '@/store/recordStatus';
import type { RootState } from '@/store/slices';
import { getOwn } from '@/utils/merge';

export interface GameTabProps {
  gameId: ContentId;
  /** Paints the theme's background behind the tab. */
  withBackground?: boolean;
}

export function useTabStyle(withBackground = false) {
  const { background } = useRealm().theme.colors;
  return { flex: 1, backgroundColor: withBackground ? background : undefined };
}

/**
 * Fetches a tab's data about one game, also when the user returns, and returns its status. The loader
 * must not replace loaded data, because the status also covers the requests of another game centre.
 */
export function useGameRequest(
  fetchById: (game: BasketballGameParams) => { type: string },
  getState: (state: RootState) => BasketballGamesState<unknown>,
  id: ContentId,
) {
  const dispatch = useAppDispatch();
  const fetch = useCallback(
    () => dispatch(fetchById({ id, provider: ExternalProvider.NBA })),
    [dispatch, fetchById, id],
  );
  const isUnsent = useRequest(fetch);
  useOnReturn(fetch);
  const isPending = useAppSelector(state =>
    isLoading(id, getOwn(getState(state).data, id), getState(state)),
  );
  const failure = useAppSelector(state => getFailure(id, getState(state)));
  return {
    isLoading: isUnsent || isPending,
    failure: { hasFailed: failure?.isNotFound === false, action: failure && fetch },
  };
}
