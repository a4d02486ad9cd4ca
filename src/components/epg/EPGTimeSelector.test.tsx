import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView } from 'react-native';
import { appWindow } from '@/platform/window';
import { renderInApp } from '@/testing/renderInApp';
import { EPGTimeSelector, type EPGTimeSelectorHandle } from './EPGTimeSelector';

const { width } = appWindow.size();
const ref = createRef<EPGTimeSelectorHandle>();
const onIndexChange = jest.fn();

const pager = () => screen.UNSAFE_getByType(ScrollView);
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const follow = (day: number) => act(() => ref.current?.setScrollIndex(day, false));
const arriveAt = (day: number) =>
  fireEvent.scroll(pager(), { nativeEvent: { contentOffset: { x: day * width } } });

afterEach(() => jest.useRealTimers());

async function showSelector() {
  await renderInApp(
    <EPGTimeSelector
      ref={ref}
      renderDaysBehind={1}
      renderDaysAhead={4}
      onIndexChange={onIndexChange}
    />,
  );
  jest.useFakeTimers();
}

function measure() {
  fireEvent(pager(), 'layout', { nativeEvent: { layout: { width } } });
  fireEvent(pager(), 'contentSizeChange', 5 * width, 30);
}

test('a day that is chosen before the pager is measured is the one in view', async () => {
  await showSelector();
  const scrollTo = jest.spyOn(pager().instance, 'scrollTo');
  act(() => {
    ref.current?.setScrollIndex(1, false);
    measure();
  });
  expect(scrollTo).toHaveBeenLastCalledWith({ x: width, animated: false });
});

test('it reports a swipe, but not the scrolling with which it follows the guide', async () => {
  await showSelector();
  measure();

  // A second scroll starts just before the first one counts as ended.
  follow(1);
  arriveAt(1);
  wait(190);
  follow(2);
  wait(20);
  arriveAt(2);
  wait(1000);

  // A busy browser pauses after the first pixel.
  follow(3);
  arriveAt(2 + 1 / width);
  wait(250);
  arriveAt(3);
  wait(1000);

  // When the first day is removed, a browser moves the pager before the guide does.
  arriveAt(2);
  follow(2);
  wait(1000);
  expect(onIndexChange).not.toHaveBeenCalled();

  arriveAt(4);
  wait(1000);
  expect(onIndexChange.mock.calls).toEqual([[4]]);
});
