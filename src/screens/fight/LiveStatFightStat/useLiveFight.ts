import { useCallback, useState } from 'react';
import { type FightPublication, fightPublicationSchema } from '@/api/liveStat';
import { useChannel } from '@/components/hooks/useChannel';
import { useOnReturn } from '@/components/hooks/useOnReturn';
import { useRequest } from '@/components/hooks/useRequest';
import { animateNextLayout } from '@/components/ui/animation/animateNextLayout';
import type { Screens } from '@/config/screens';
import type { ScreenProps } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LiveStatActions } from '@/store/liveStat/actions';
import {
  isLiveStatCurrentStatFetched,
  isSameId,
  LiveStatSelectors,
} from '@/store/liveStat/selectors';
import { pubnubChannels } from '@/store/realtime';

/** Fetches a fight and, if it was live when the screen opened, applies its updates. */
export function useLiveFight({
  eventId,
  fightId,
  isLive,
}: ScreenProps[typeof Screens.LIVE_STAT_FIGHT_STAT]) {
  const dispatch = useAppDispatch();
  const [getLiveStat] = useState(LiveStatSelectors.makeGetLiveStat);
  const liveStatLiveStat = useAppSelector(state => getLiveStat(state, eventId, fightId));
  const fight = isLiveStatCurrentStatFetched(liveStatLiveStat) ? liveStatLiveStat : undefined;
  const isFetching = useAppSelector(state =>
    Boolean(LiveStatSelectors.getState(state).currentStat?.isFetching),
  );

  function onMessageReceived(publication: FightPublication) {
    // All fights share the channel.
    if (!isSameId(publication.message.fightId, fight?.fightRef?.id)) return;
    animateNextLayout('linear');
    dispatch(LiveStatActions.updateLiveStat(publication));
  }
  useChannel({
    channel: isLive ? pubnubChannels.mmaLiveStat() : undefined,
    schema: fightPublicationSchema,
    onMessage: onMessageReceived,
  });

  const fetch = useCallback(
    () => dispatch(LiveStatActions.fetchFightRequest({ eventId, fightId })),
    [dispatch, eventId, fightId],
  );
  const isUnsent = useRequest(fetch);
  useOnReturn(() => {
    if (isLive) dispatch(LiveStatActions.refreshFightRequest({ eventId, fightId }));
  });

  return { fight, isLoading: isUnsent || isFetching, fetch };
}
