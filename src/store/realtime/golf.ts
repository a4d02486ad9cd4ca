import { GolfMessageStatType, golfPublicationSchema } from '@/api/golf';
import type { ChannelHandlerMap, MessageHandler } from '@/services/realtime';
import { GolfLeaderboardActions } from '@/store/golfLeaderboard/actions';
import { GolfScorecardActions } from '@/store/golfScorecard/actions';
import * as s from '@/utils/schema';
import { pubnubChannels } from './channels';

// The folder's index does not export this module, which keeps it out of the first bundle.

export const createGolfMessageHandler =
  ({ tournamentExid }: { tournamentExid: string }): MessageHandler =>
  (event, dispatch) => {
    const message = s.tryParseJson(golfPublicationSchema, event.message)?.message;
    switch (message?.statType) {
      case GolfMessageStatType.SCORECARD:
        if (!message.externalSources[0]?.id) break;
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

export const golfLeaderboardWithHandlers = (tournamentExid: string): ChannelHandlerMap => ({
  [pubnubChannels.golfLeaderboard(tournamentExid)]: {
    handler: createGolfMessageHandler({ tournamentExid }),
  },
});
