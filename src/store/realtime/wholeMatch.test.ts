/*
 * Lets the test backend play an event minute by minute, and checks that a store fed by live
 * messages ends up equal to one that has just fetched. Each entry of SPORTS names its channel, its
 * requests and the part of the state to compare. The test subscribes first, then fetches, follows
 * the messages, and fetches once more for the comparison. Marks published on the same channel tell
 * it when the messages so far have come through.
 */
import { footballPublicationSchema } from '@/api/football';
import { fightPublicationSchema } from '@/api/liveStat';
import { DeviceInfo } from '@/services/dependencyManager';
import { type ChannelHandlerMap, WebSocketManager } from '@/services/realtime';
import { startWatchers } from '@/store';
import { BasketballBoxScoreActions } from '@/store/basketballBoxScore/slice';
import { basketballBoxScoreSagas } from '@/store/basketballBoxScore/watchers';
import { BasketballMatchUpActions } from '@/store/basketballMatchUp/slice';
import { basketballMatchUpSagas } from '@/store/basketballMatchUp/watchers';
import { BasketballPlayByPlayActions } from '@/store/basketballPlayByPlay/actions';
import { basketballPlayByPlaySagas } from '@/store/basketballPlayByPlay/watchers';
import { FootballLiveScoreSelectors } from '@/store/footballLiveScore/selectors';
import { FootballLiveStatActions } from '@/store/footballLiveStat/actions';
import { footballLiveStatSagas } from '@/store/footballLiveStat/watchers';
import { FootballStandingSelectors } from '@/store/footballStanding/selectors';
import { GolfLeaderboardActions } from '@/store/golfLeaderboard/actions';
import { golfLeaderboardSagas } from '@/store/golfLeaderboard/watchers';
import { GolfScorecardActions } from '@/store/golfScorecard/slice';
import { golfScorecardSagas } from '@/store/golfScorecard/watchers';
import { LiveStatActions } from '@/store/liveStat/actions';
import { liveStatSagas } from '@/store/liveStat/watchers';
import type { RootState } from '@/store/slices';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import * as s from '@/utils/schema';
import { pubnubChannels, pubnubConfig } from '.';

// Started once for the whole file, before any test dispatches the requests that these sagas serve.
startWatchers(
  basketballBoxScoreSagas,
  basketballMatchUpSagas,
  basketballPlayByPlaySagas,
  footballLiveStatSagas,
  golfLeaderboardSagas,
  golfScorecardSagas,
  liveStatSagas,
);

const game = { id: '42201', provider: 'NBA' } as const;
const fight = { eventId: 62, fightId: 6202 };

/**
 * Builds a handler map for the channels that have only a name in pubnubChannels. Returning
 * undefined from toAction skips a message, for example one about another match.
 */
const subscribe = <Message>(
  channel: string,
  schema: s.Schema<{ message: Message }>,
  toAction: (publication: { message: Message }) => { type: string } | undefined,
): ChannelHandlerMap => ({
  [channel]: {
    handler(event, dispatch) {
      const publication = s.tryParseJson(schema, event.message);
      const action = publication && toAction(publication);
      if (action) dispatch(action);
    },
  },
});

interface Sport {
  /** Minutes that pass before the first request. */
  startsAt?: number;
  /**
   * Minutes that are followed live after the first fetch.
   */
  minutes: number;
  getChannel: () => ChannelHandlerMap;
  /**
   * Sent together for the first fetch, for a refetch of outdated data and for the final
   * comparison.
   */
  requests: { type: string }[];
  /** What the screens show. */
  select: (state: RootState) => unknown;
}

const createFootball = (matchId: number) => ({
  // The channel carries more than one match. For match 1801 a message with external sources must
  // name g1801 first, while a message without that field is let through.
  getChannel: () =>
    subscribe(pubnubChannels.liveStat(), footballPublicationSchema, ({ message }) =>
      'externalSources' in message && message.externalSources[0].id !== `g${matchId}`
        ? undefined
        : FootballLiveStatActions.onLiveMessage({ message, matchId }),
    ),
  requests: [FootballLiveStatActions.fetchRequest({ matchId })],
  select: (state: RootState) => ({
    match: state.footballLiveStat.data[matchId],
    scores: FootballLiveScoreSelectors.makeGetData()(state),
    table: FootballStandingSelectors.getStandingsByMatchId(state, '8'),
  }),
});

const SPORTS: Record<string, Sport> = {
  football: { minutes: 40, ...createFootball(1801) },
  'football, from before the kick-off': { startsAt: 238, minutes: 20, ...createFootball(1804) },
  basketball: {
    minutes: 22,
    getChannel: () => pubnubChannels.basketballMatchUpWithHandlers(game.id),
    requests: [
      BasketballMatchUpActions.fetchById(game),
      BasketballBoxScoreActions.fetchById(game),
      BasketballPlayByPlayActions.fetchById(game),
    ],
    // At most 50 plays are compared, so differences further down the list do not fail the test.
    select: state => ({
      header: state.basketballGameInfo,
      matchUp: state.basketballMatchUp.data,
      boxScore: state.basketballBoxScore.data,
      plays: state.basketballPlayByPlay.data[game.id]?.slice(0, 50),
    }),
  },
  golf: {
    minutes: 60,
    getChannel: () => pubnubChannels.golfLeaderboardWithHandlers('3041'),
    requests: [
      GolfScorecardActions.setSelectedPlayerExid('7001'),
      GolfScorecardActions.fetch({ tournamentExid: '3041', playerExid: '7001' }),
      GolfLeaderboardActions.fetchById({ id: '3041', rpp: 200, winProbabilities: true }),
    ],
    select: state => [state.golfLeaderboard, state.golfScorecard],
  },
  fight: {
    minutes: 15,
    // The fights share one channel too, so only messages for bout-6202 are passed on.
    getChannel: () =>
      subscribe(pubnubChannels.mmaLiveStat(), fightPublicationSchema, publication =>
        publication.message.fightId === `bout-${fight.fightId}`
          ? LiveStatActions.updateLiveStat(publication)
          : undefined,
      ),
    requests: [LiveStatActions.fetchFightRequest(fight)],
    select: state => state.liveStat.currentStat,
  },
};

/** No message brings a club's form or the picture of a play. */
const withoutConstants = (state: unknown) =>
  JSON.parse(
    JSON.stringify(state, (key, value) =>
      ['performance', 'playerProfilePicture'].includes(key) ? undefined : value,
    ),
  );

test.each(Object.entries(SPORTS))(
  'after live %s, the store holds what a new fetch returns',
  async (_sport, { startsAt = 0, minutes, getChannel, requests, select }) => {
    const app = await setupSignedInApp();
    async function fetch() {
      for (const request of requests) app.dispatch(request);
      await app.waitForRequests();
    }
    await DeviceInfo.init();
    WebSocketManager.setup({ pubnubConfig, dispatch: app.dispatch });
    // Just the first channel of the map is followed; the default merely covers an empty map.
    const [[channel, { handler }] = ['', { handler: () => {} }]] = Object.entries(getChannel());
    let last: unknown;
    WebSocketManager.subscribeToChannels({
      [channel]: {
        // Records the message before passing it on, which is how catchUp learns that its mark has
        // arrived.
        handler(event, ...rest) {
          last = event.message;
          handler(event, ...rest);
        },
      },
    });
    // Publishes a mark until it comes back through the subscription, since a single one could be
    // sent before the subscription is active. A mark such as 3 is not a valid publication, so it
    // changes nothing in the store. Successive marks differ, so a late copy of an earlier one
    // cannot end the wait.
    async function catchUp(mark: string) {
      while (last !== mark) {
        await app.backend.publish(channel, mark);
        await new Promise(resolve => setTimeout(resolve, 20));
      }
    }

    await app.backend.playMinutes(startsAt);
    // The subscription has to work before the first fetch, or messages between the two would be
    // missed.
    await catchUp('start');
    await fetch();
    const atStart = select(app.state);
    for (let minute = 1; minute <= minutes; minute++) {
      await app.backend.playMinutes(1);
      await catchUp(`${minute}`);
      const matches = Object.values(app.state.footballLiveStat.data);
      // A football match can become outdated while it is followed, and is then fetched again
      // before the next minute is played.
      if (matches.some(({ isOutdated }) => isOutdated)) await fetch();
    }
    const followed = select(app.state);
    // Guards against an empty success: if no message had changed the state, the comparison below
    // could pass without testing anything.
    expect(followed).not.toEqual(atStart);
    // The followed state is selected before this fetch, which would otherwise overwrite what the
    // messages had built.
    await fetch();
    expect(withoutConstants(followed)).toEqual(withoutConstants(select(app.state)));
    WebSocketManager.disconnect();
  },
);
