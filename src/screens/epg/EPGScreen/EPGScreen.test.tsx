/*
 * Runs the guide screen and the programme sheet against a scripted backend and scripted
 * navigation, with the app's own store. The first test follows the requests through a failure, a
 * retry and a pull to refresh. The others open the sheet through openSheet, which fakes the clock,
 * and check when the watch button shows and which video ends up in the app state.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { Provider } from 'react-redux';
import { AppScreenState } from '@/config/screens';
import { buildRootLayout } from '@/navigation';
import { navigation } from '@/platform/navigation/index.scripted';
import { registerScreens } from '@/screens/registerScreens';
import { withProviders } from '@/screens/withProviders';
import { ONE_MINUTE } from '@/services/dates';
import { getStore } from '@/store';
import { overrideRealm } from '@/testing/overrideRealm';
import { setupApp } from '@/testing/setupApp';
import { EPGScreen } from '..';
import { EPGSelectedProgramme } from './EPGSelectedProgramme';

registerScreens(Provider, getStore());

/**
 * Taken once, so that the start times in the table below and the faked clock agree to the
 * millisecond.
 */
const now = Date.now();
const wrapper = withProviders(({ children }) => children, Provider, getStore());
const watchButton = () => screen.queryByRole('button', { name: /watch now/i });

// openSheet fakes the timers, and the awaited setup of the next test must run on real ones.
afterEach(() => jest.useRealTimers());

test('the guide recovers from a failure, and a pull requests its channels again', async () => {
  const app = await setupApp();
  const channels = [4, 2].map(channelId => ({ channelId, name: `Channel ${channelId}` }));
  await app.backend.override('GET', '/epg', { status: 500, times: 1 });
  render(<EPGScreen componentId="guide" />, { wrapper });
  await act(app.waitForRequests);
  expect(screen.getByRole('header')).toHaveTextContent('CONNECTION ERROR');

  await app.backend.override('GET', '/epg', { body: { channels } });
  // Drops the failed first request, so that the list checked at the end holds just the retry and
  // the pull.
  await app.backend.clearRequests();
  fireEvent.press(screen.getByRole('button', { name: /retry/i }));
  await act(app.waitForRequests);
  fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  await act(app.waitForRequests);

  expect(screen.getByText('Channel 4')).toBeOnTheScreen();
  // The retry has no channels to name yet; the pull names the two just loaded, in the order 4, 2
  // of the response.
  expect((await app.backend.requests()).map(({ query }) => [query.rpp, query.channel])).toEqual([
    ['20', undefined],
    ['20', ['4', '2']],
  ]);
});

/**
 * startMinute counts from now, so -30 means half an hour ago. The programme lasts one minute and
 * the DVR window is one hour.
 */
async function openSheet(startMinute: number, isLive: boolean, hasDvr = true) {
  const contents = { 'LIVE.7': { id: 7, type: 'LIVE', accessLevel: 'GRANTED' } } as const;
  const app = await setupApp({ content: { contents } });
  await overrideRealm({ hasDvr, epgPlaybackContentStatus: 'ENABLED', epgDvrHoursLive: 1 });
  navigation.reset();
  await navigation.setRoot(buildRootLayout(AppScreenState.APP));
  jest.useFakeTimers({ now });
  const startDate = now + startMinute * ONE_MINUTE;
  const programme = { id: 5, eventId: 7, isLive, startDate, endDate: startDate + ONE_MINUTE };
  render(
    <EPGSelectedProgramme
      {...programme}
      channelId={1}
      channelName="One"
      componentId="sheet"
      width={390}
      onPressClose={onClosed => onClosed?.()}
    />,
    { wrapper },
  );
  return app;
}

// The live programme began 90 minutes ago, outside the one-hour window and without DVR, yet it
// plays, with no resume position. In the last case startDate equals now, which the sheet's strict
// comparison rejects.
test.each([
  ['a live programme', -90, true, false, { resumePosition: undefined }],
  ['a programme to catch up on', -30, false, true, { resumePosition: now - 30 * ONE_MINUTE }],
  ['a past programme without DVR', -30, false, false, undefined],
  ['a programme that starts at this instant', 0, false, true, undefined],
])('watching %s', async (_, startMinute, isLive, hasDvr, video) => {
  const app = await openSheet(startMinute, isLive, hasDvr);
  const button = watchButton();
  if (button) await act(async () => fireEvent.press(button));
  expect(app.state.video.currentVideo).toEqual(
    video && expect.objectContaining({ id: 7, type: 'LIVE', programmeId: 5, ...video }),
  );
});

test('the button goes away when the programme leaves the catch-up window', async () => {
  // At 59.5 minutes old the programme is inside the hour; one minute later it is 60.5 minutes old
  // and outside.
  await openSheet(-59.5, false);
  expect(watchButton()).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(ONE_MINUTE));
  expect(watchButton()).toBeNull();
});
