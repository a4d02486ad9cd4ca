/*
 * Drives the whole guide with fake timers and hand-made layout and scroll events, and checks the
 * requests, scroll positions and cells that result. Positions follow one scale: 240 an hour, 4 a
 * minute and 5760 a day, counted from the full hour at which the timeline starts. `open` has to
 * come first, since it fakes the clock and clears the mocks; `measure` then gives the timeline the
 * size it needs before it scrolls to now by itself.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView, View } from 'react-native';
import type { EPGChannel } from '@/api/contentModel';
import { LayoutContext } from '@/components/contexts/LayoutContext';
import { TestIDs } from '@/config/testIDs';
import { appState } from '@/platform/appState/index.scripted';
import { appeared, disappeared } from '@/platform/navigation/appearances';
import { backendReconnected } from '@/services/backendReconnected';
import { ONE_HOUR, ONE_MINUTE } from '@/services/dates';
import { LanguageAlignments } from '@/services/translations';
import { renderInApp } from '@/testing/renderInApp';
import { createSignal } from '@/utils/signal';
import { EPG, type EPGProps } from '.';

const at = (day: number, hour: number, minute = 0) =>
  new Date(2030, 0, day, hour, minute).getTime();
const programme = (episode: string, startDate: number, endDate: number) => ({
  id: episode,
  episode,
  startDate,
  endDate,
});
/**
 * By default one programme runs from 14:00 to 15:00 on the 10th, so it is on air at the default
 * `now` of 14:50.
 */
const channel = (channelId: number, programmes = [programme('News', at(10, 14), at(10, 15))]) => ({
  channelId,
  name: `Channel ${channelId}`,
  eventId: 70 + channelId,
  programmes,
});
const channels: EPGChannel[] = [channel(1)];

const fetch = jest.fn();
const onProgrammePress = jest.fn();
const scrollTo = jest.mocked(ScrollView.prototype.scrollTo);
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const timeline = () => screen.getByTestId(TestIDs.EPG_TIMELINE);
const getScrolls = () => scrollTo.mock.calls.map(([target]) => Object(target).x);
const getDay = () => screen.getByRole('header');
const nowButton = () => screen.queryByRole('button', { name: 'Now' });

/**
 * A viewport of 400 in a content of 30,000 leaves a largest offset of 29,600, which the
 * right-to-left test counts back from.
 */
function measure() {
  fireEvent(timeline(), 'layout', { nativeEvent: { layout: { width: 400 } } });
  fireEvent(timeline(), 'contentSizeChange', 30_000, 100);
}

/**
 * The default rest of a second lets the scroll count as ended; a rest of 150 ms doesn't, which the
 * failure test relies on.
 */
function scroll(x: number, restMs = 1000) {
  const sizes = { contentSize: { width: 30_000 }, layoutMeasurement: { width: 400 } };
  fireEvent.scroll(timeline(), { nativeEvent: { contentOffset: { x }, ...sizes } });
  wait(restMs);
}

/**
 * `renderInApp` is awaited on real timers, and the clock is faked before the guide mounts, so its
 * first render already reads `now`. The returned `update` builds the props afresh each time: what
 * an earlier call passed is gone, and `update({})` after `channels: []` makes the default channel
 * arrive.
 */
async function open(props: Partial<EPGProps>, { now = at(10, 14, 50), hoursBehind = 0 } = {}) {
  const { rerender } = await renderInApp(<ScrollView />, {
    realm: { epgDvrHoursLive: hoursBehind },
  });
  jest.useFakeTimers({ now });
  jest.clearAllMocks();
  const shared = { componentId: 'guide', channels, fetch, onProgrammePress };
  const update = (next: Partial<EPGProps>) => rerender(<EPG {...shared} {...next} />);
  update(props);
  return update;
}

afterEach(() => jest.useRealTimers());

test('it requests two days, and scrolls to now even when they arrive late', async () => {
  const update = await open({ channels: [], isFetching: true });
  // The range starts at 14:50 rounded down to the hour and ends at the midnight that closes
  // tomorrow.
  expect(fetch.mock.calls).toEqual([[at(10, 14), at(12, 0), false]]);
  update({});
  measure();
  // The 50 minutes since 14:00 are 200 wide, and the guide stops 30 short of that.
  expect(getScrolls()).toEqual([170]);
  expect(screen.getByTestId(TestIDs.EPG_LIVE_INDICATOR)).toHaveStyle({ start: 200 });
});

test('the empty state requests the first days again', async () => {
  await open({ channels: [] });
  fireEvent.press(screen.getByRole('button', { name: /retry/i }));
  expect(fetch.mock.calls.map(([from]) => from)).toEqual([at(10, 14), at(10, 14)]);
});

test('scrolling requests each further day once and moves the day selector', async () => {
  const update = await open({ channels: [] });
  update({});
  measure();
  // Midnight lies at 2400, ten hours after 14:00. So 2500 enters the 11th and requests the 12th,
  // 2600 stays in that day and adds nothing, and the next midnight, at 8160, requests the 13th.
  for (const x of [170, 300, 2500, 2600, 2400 + 5760, 2400 + 2 * 5760]) scroll(x);
  // The last request ends three days after now instead of at midnight. Each scroll moves the fake
  // clock by a second, so that end is matched within 50 seconds.
  expect(fetch.mock.calls.slice(1)).toEqual([
    [at(12, 0), at(13, 0), true],
    [at(13, 0), expect.closeTo(at(13, 14, 50), -5), true],
  ]);
  expect(getDay()).toHaveTextContent('SUN, 13TH JAN');

  fireEvent.press(screen.getByRole('button', { name: 'Now' }));
  expect(getScrolls().at(-1)).toBe(170);
  expect(getDay()).toHaveTextContent('THU, 10TH JAN');
  expect(nowButton()).toBeNull();
});

test('with a day behind, the guide opens at now, on today, and its next day is tomorrow', async () => {
  const update = await open({ channels: [] }, { now: at(10, 9), hoursBehind: 12 });
  update({});
  measure();
  // The timeline starts at 21:00 on the 9th, twelve hours before now.
  expect(scrollTo.mock.calls).toEqual([[{ x: 12 * 240 - 30, animated: false }]]);
  expect(getDay()).toHaveTextContent('THU, 10TH JAN');

  fireEvent.press(screen.getByRole('button', { name: 'Next day' }));
  wait(50);
  // From 21:00 on the 9th, the 11th begins after 3 + 24 hours. Arriving there requests the day
  // after it.
  expect(getScrolls()).toEqual([12 * 240 - 30, 27 * 240]);
  expect(fetch.mock.calls.map(([from]) => from)).toEqual([at(9, 21), at(12, 0)]);
  expect(nowButton()).toBeOnTheScreen();
});

test('just after midnight it names today, although yesterday is still at its edge', async () => {
  // Midnight is at 2880 and now at 2900, so the guide opens at 2870, still 10 inside the 10th.
  await open({}, { now: at(11, 0, 5), hoursBehind: 12 });
  measure();
  expect(getDay()).toHaveTextContent('FRI, 11TH JAN');
});

test('a guide whose programmes have all ended requests the first days', async () => {
  await open({}, { now: at(12, 9) });
  expect(fetch.mock.calls).toEqual([[at(12, 9), at(14, 0), false]]);
});

test.each([
  ['a guide screen', {}],
  ['a section', { isBucketEPG: true, maxProgrammeWindow: 3 * ONE_HOUR }],
])('after a failure, the end of a scroll in %s requests today again', async (_, props) => {
  const update = await open(props, { hoursBehind: 1 });
  // Checks one way to retry. Old requests are cleared after the failure is set, so the single call
  // expected must come from `retry`; the failure is then lifted for the next case.
  const expectRequest = (retry: () => void) => {
    update({ ...props, hasFailed: true });
    fetch.mockClear();
    retry();
    expect(fetch.mock.calls).toEqual([[at(10, 13), at(12, 0), true]]);
    update({ ...props, hasFailed: false });
  };
  scroll(100);
  expectRequest(() => {
    // Each event comes before the previous rest is long enough, so 750 ms pass without a request;
    // 50 more make the last rest 200 and end the scroll.
    for (const x of [110, 120, 130, 140, 150]) scroll(x, 150);
    expect(fetch).not.toHaveBeenCalled();
    wait(50);
  });
  expectRequest(() => act(() => backendReconnected.send()));

  fetch.mockClear();
  act(() => backendReconnected.send());
  scroll(100);
  expect(fetch).not.toHaveBeenCalled();
});

test('after midnight, the selector follows and the new tomorrow is requested', async () => {
  const update = await open({ channels: [] }, { now: at(10, 23, 59) });
  update({});
  measure();
  // At 23:59 the guide rests at 59 * 4 - 30, which is 206, and the day changes while it stays
  // there.
  scroll(206);
  wait(ONE_MINUTE);
  expect(getDay()).toHaveTextContent('FRI, 11TH JAN');
  scroll(100);
  expect(fetch.mock.calls.slice(1)).toEqual([[at(12, 0), at(13, 0), true]]);
});

test('a bucket requests its history once, and more days only late in its window', async () => {
  const bucket = { isBucketEPG: true, maxProgrammeWindow: 3 * ONE_HOUR };
  const update = await open(bucket, { hoursBehind: 1 });
  // Three hours are 720 wide, and the further days are due only past 540. The first scroll
  // requests the history alone, from 13:00 up to now.
  for (const x of [100, 50, 540]) scroll(x);
  expect(fetch.mock.calls).toEqual([[at(10, 13), at(10, 14, 50), false]]);
  scroll(541);
  expect(fetch.mock.calls.slice(1)).toEqual([[at(10, 13), at(12, 0), false]]);

  // A further page of channels needs those days too.
  update({ ...bucket, channels: [channel(1), channel(2)], fetchCount: 2 });
  expect(fetch.mock.calls.slice(2)).toEqual([[at(10, 13), at(12, 0), false]]);
});

test('a bucket requests its days again if it is refreshed before the first scroll', async () => {
  const bucket = { isBucketEPG: true, maxProgrammeWindow: 3 * ONE_HOUR };
  const update = await open(bucket);
  act(() => appState.change('active'));
  update({ ...bucket, fetchCount: 2 });
  fetch.mockClear();
  // This first scroll already lies past 540, so it has to bring the full days.
  scroll(600);
  expect(fetch.mock.calls).toEqual([[at(10, 14), at(12, 0), false]]);
});

test('the clock runs while the screen is visible, and the foreground refreshes', async () => {
  await open({});
  measure();
  const event = { componentId: 'guide', componentName: 'epg' };
  const expectNowAt = (start: number) =>
    expect(screen.getByTestId(TestIDs.EPG_LIVE_INDICATOR)).toHaveStyle({ start });
  wait(ONE_MINUTE);
  expectNowAt(204);
  act(() => disappeared.send(event));
  // The hidden guide misses two minutes, worth 8, and catches up as soon as it appears.
  wait(2 * ONE_MINUTE);
  expectNowAt(204);
  act(() => appeared.send(event));
  expectNowAt(212);

  act(() => appState.change('active'));
  wait(200);
  expect(fetch.mock.calls).toEqual([[at(10, 14), at(12, 0), false]]);
  expect(getScrolls().at(-1)).toBe(182);
});

test('a refresh after days in the background requests today, whichever day was in view', async () => {
  const update = await open({ channels: [] });
  update({});
  measure();
  for (const x of [170, 2500]) scroll(x);
  fetch.mockClear();
  jest.setSystemTime(at(15, 9));
  act(() => appState.change('active'));
  expect(fetch.mock.calls).toEqual([[at(15, 9), at(17, 0), false]]);
});

test('the title of a cell under the sidebar is in view, at first and after each scroll', async () => {
  // The cell begins 30 minutes before the timeline, at -120, so its title needs an inset of 120 to
  // reach 0 and 290 to reach 170.
  const running = channel(1, [programme('News', at(10, 13, 30), at(10, 15))]);
  await open({ channels: [running] }, { now: at(10, 14, 2) });
  const getTextStyle = () =>
    screen.getByRole('button', { name: /^News/ }).findByType(View).props.style;
  expect(getTextStyle()).toContainEqual({ start: 120 });
  scroll(170);
  expect(getTextStyle()).toContainEqual({ start: 290 });
  scroll(0);
  expect(getTextStyle()).toContainEqual({ start: 120 });
});

test('a bad programme costs only its own cell', async () => {
  const news = programme('News', at(10, 14), at(10, 15));
  // The duplicate, the empty and the backwards programme drop out. Short starts together with News
  // but ends sooner, so it comes after it; Overlap starts at 14:55 and isn't live at 14:50.
  const programmes = [
    programme('Short', at(10, 14), at(10, 14, 10)),
    news,
    news,
    programme('Empty', at(10, 15), at(10, 15)),
    programme('Backwards', at(10, 16), at(10, 15)),
    programme('Overlap', at(10, 14, 55), at(10, 16)),
  ];
  await open({ channels: [channel(1, programmes)] });
  const cells = screen.getAllByRole('button', { name: /, Channel 1, / });
  expect(cells).toHaveLength(3);

  for (const cell of cells) fireEvent.press(cell);
  expect(onProgrammePress.mock.calls).toMatchObject([
    [{ title: 'News', isLive: true, channelId: 1, eventId: 71, startDate: at(10, 14) }],
    [{ title: 'Short' }],
    [{ title: 'Overlap', isLive: false }],
  ]);
});

test('only the cells near the viewport are rendered, on both axes', async () => {
  // Late starts a day after Early, at 5760. The two axes move separately, so reaching its cell in
  // the last channel takes both a scroll and a signal from the owner.
  const programmes = [
    programme('Early', at(10, 14), at(10, 15)),
    programme('Late', at(11, 14), at(11, 15)),
  ];
  const owner = createSignal<number>();
  const many = Array.from({ length: 100 }, (_, index) => channel(index, programmes));
  await open({ channels: many, verticalScroll: owner.listen });
  const getRendered = () =>
    screen.getAllByLabelText(/, Channel (0|99), /).map(cell => cell.props.accessibilityLabel);
  expect(getRendered()).toEqual(['Early, Channel 0, 2:00 PM - 3:00 PM']);

  scroll(5760);
  act(() => owner.send(7500));
  expect(getRendered()).toEqual(['Late, Channel 99, 2:00 PM - 3:00 PM']);
});

test('right to left, positions count from the right although devices measure from the left', async () => {
  await open({});
  const layout = { isRTL: true, languageAlignment: LanguageAlignments.RTL };
  screen.rerender(
    <LayoutContext.Context value={layout}>
      <EPG componentId="guide" channels={channels} fetch={fetch} onProgrammePress={jest.fn()} />
    </LayoutContext.Context>,
  );
  measure();
  // The mirrored offset is the largest one less the position, so 170 becomes 29,430.
  expect(getScrolls()).toEqual([29_600 - 170]);
  scroll(29_600 - 2500);
  expect(getDay()).toHaveTextContent(/FRI, 11TH JAN/);
});
