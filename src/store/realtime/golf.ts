/*
 * Turns the live messages of one golf tournament into scorecard and leaderboard actions, chosen by
 * the message's statType. When the parse fails the message is undefined, so no case matches and
 * nothing is dispatched.
 */
import { GolfMessageStatType } from '@/api/golf/enumerations';
import { golfPublicationSchema } from '@/api/golf/schemas';
import type { MessageHandler } from '@/services/realtime';
import { GolfLeaderboardActions } from '@/store/golfLeaderboard/actions';
import { GolfScorecardActions } from '@/store/golfScorecard/slice';
import * as s from '@/utils/schema';

export const createGolfMessageHandler =
  ({ tournamentExid }: { tournamentExid: string }): MessageHandler =>
  (event, dispatch) => {
    const message = s.tryParseJson(golfPublicationSchema, event.message)?.message;
    switch (message?.statType) {
      case GolfMessageStatType.SCORECARD:
        // A scorecard whose first external source has no id is dropped.
        if (!message.externalSources[0]?.id) break;
        // The tournament id comes from the subscription and overrides any field of that name in
        // the message.
        dispatch(GolfScorecardActions.liveUpdate({ ...message, tournamentExid }));
        break;
      case GolfMessageStatType.LEADERBOARD_SCORE:
        dispatch(GolfLeaderboardActions.livePlayerUpdate(message.leaderboardPlayerScores));
        break;
      case GolfMessageStatType.LEADERBOARD_PROBABILITY:
        dispatch(
          GolfLeaderboardActions.liveProbabilityUpdate(message.leaderboardPlayerProbabilities),
        );
    }
  };
