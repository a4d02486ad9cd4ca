/*
 * Keeps the stored record of one match current from two directions. Messages from the realtime
 * channel are filtered by concernsMatch against the stored match and dispatched together with its
 * matchId. A refresh request for the same match is handed to useOnReturn, and to useLookUp with a
 * flag worked out from the store. The channel is paused while the component is out of view.
 */
import type { ContentId } from '@/api/contentModel';
import { type FootballLiveStatMessage, footballPublicationSchema } from '@/api/football';
import { useIsInView } from '@/components/contexts/VisibilityContext';
import { useChannel } from '@/components/hooks/useChannel';
import { useLookUp } from '@/components/hooks/useLookUp';
import { useOnReturn } from '@/components/hooks/useOnReturn';
import { FootballLiveStatActions } from '@/store/footballLiveStat/actions';
import { FootballLiveStatSelectors } from '@/store/footballLiveStat/selectors';
import type { FootballLiveStatMatch } from '@/store/footballLiveStat/types';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { pubnubChannels } from '@/store/realtime';
import { getFailure } from '@/store/recordStatus';

/**
 * Standings and live scores are matched by competition, every other message by the external match
 * id. For live scores the first entry stands for the whole message, so an empty list matches
 * nothing.
 */
function concernsMatch(message: FootballLiveStatMessage, match: FootballLiveStatMatch) {
  // The undefined check comes first so that a message without a reference can't equal a match that
  // has no competition either.
  const isItsCompetition = (reference?: { id: string }) =>
    reference !== undefined && reference.id === match.matchData.competition?.competitionRef?.id;

  switch (message.statType) {
    case 'TEAM_STANDING':
      return isItsCompetition(message.teamStanding.competitionRef);
    case 'LIVE_SCORES':
      return isItsCompetition(message.liveScores[0]?.competition?.competitionRef);
    default:
      return message.externalSources[0].id === match.externalMatchId;
  }
}

/** One channel carries all matches of the realm; this forwards the messages about one of them. */
export function useMatchUpdates(matchId: ContentId) {
  const store = useAppStore();
  const isInView = useIsInView();

  useChannel({
    channel: pubnubChannels.liveStat(),
    schema: footballPublicationSchema,
    isPaused: !isInView,
    onMessage({ message }) {
      // Reads the state when the message arrives, so a match stored after the last render is
      // found. A message for a match that isn't stored yet is dropped.
      const match = FootballLiveStatSelectors.getStoredMatch(store.getState(), matchId);
      if (match && concernsMatch(message, match)) {
        store.dispatch(FootballLiveStatActions.onLiveMessage({ matchId, message }));
      }
    },
  });
  const refresh = () => {
    store.dispatch(FootballLiveStatActions.refreshRequest({ matchId }));
  };
  useOnReturn(refresh);
  // A stored match needs a refresh once it is marked outdated. Without one, a recorded failure
  // other than "not found" asks for it; with no failure recorded the comparison is undefined ===
  // false, so nothing is requested.
  const isNeeded = useAppSelector(state => {
    const match = FootballLiveStatSelectors.getStoredMatch(state, matchId);
    if (match) return match.isOutdated === true;
    return getFailure(matchId, FootballLiveStatSelectors.getState(state))?.isNotFound === false;
  });
  useLookUp(isNeeded, refresh);
}
