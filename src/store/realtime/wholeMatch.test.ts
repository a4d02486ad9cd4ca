import { DeviceInfo } from '@/services/dependencyManager';
import { type ChannelHandlerMap, WebSocketManager } from '@/services/realtime';
import { startWatchers } from '@/store';
import { GolfLeaderboardActions } from '@/store/golfLeaderboard/actions';
import { golfLeaderboardSagas } from '@/store/golfLeaderboard/watchers';
import { GolfScorecardActions } from '@/store/golfScorecard/slice';
import { golfScorecardSagas } from '@/store/golfScorecard/watchers';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { pubnubChannels, pubnubConfig } from '.';

startWatchers(golfLeaderboardSagas, golfScorecardSagas);

type App = Awaited<ReturnType<typeof setupSignedInApp>>;

/** Subscribes to a channel, and returns a function that waits for all that was published so far. */
async function follow(app: App, channels: ChannelHandlerMap) {
  await DeviceInfo.init();
  WebSocketManager.setup({ pubnubConfig, dispatch: app.dispatch });
  let last: unknown;
  const [[channel = '', { handler }] = ['', { handler: () => {} }]] = Object.entries(channels);
  WebSocketManager.subscribeToChannels({
    [channel]: {
      handler(event, ...rest) {
        last = event.message;
        handler(event, ...rest);
      },
    },
  });
  let count = 0;
  return async function catchUp() {
    const mark = `mark ${++count}`;
    while (last !== mark) {
      await app.backend.publish(channel, mark);
      await new Promise(resolve => setTimeout(resolve, 20));
    }
  };
}

test('golf', async () => {
  const app = await setupSignedInApp();
  const fetch = async () => {
    app.dispatch(
      GolfLeaderboardActions.fetchById({ id: '3041', rpp: 200, winProbabilities: true }),
    );
    app.dispatch(GolfScorecardActions.fetch({ tournamentExid: '3041', playerExid: '7001' }));
    await app.waitForRequests();
  };
  const catchUp = await follow(app, pubnubChannels.golfLeaderboardWithHandlers('3041'));
  await catchUp();
  app.dispatch(GolfScorecardActions.setSelectedPlayerExid('7001'));
  await fetch();
  for (let minute = 0; minute < 300; minute++) {
    await app.backend.playMinutes(1);
    if (minute % 10 === 9) await catchUp();
  }
  const { golfLeaderboard, golfScorecard } = app.state;
  await fetch();
  expect(golfLeaderboard).toEqual(app.state.golfLeaderboard);
  expect(golfScorecard).toEqual(app.state.golfScorecard);
  WebSocketManager.disconnect();
});
