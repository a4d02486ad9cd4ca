/*
 * Runs the component under fake timers and reads its animated height at chosen moments of the
 * default 300 ms. The tests follow a banner from nothing to 40 points and back to nothing, a
 * reversal halfway, and a first render that is already at full size.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { SizeAnimation } from './SizeAnimation';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const content = <Text>You are offline</Text>;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
/**
 * The container is `aria-hidden` once `visible` is false, so the query has to include hidden
 * elements to find the text during a collapse.
 */
const shownHeight = () => {
  const text = screen.getByText('You are offline', { includeHiddenElements: true });
  return StyleSheet.flatten(text.parent?.parent?.props.style).height;
};
const banner = (visible: boolean) => (
  <SizeAnimation y={40} visible={visible} nullWhenHidden>
    {content}
  </SizeAnimation>
);

test('a banner expands, collapses and unmounts', () => {
  render(banner(false));
  expect(screen.toJSON()).toBeNull();

  screen.rerender(banner(true));
  pass(100);
  expect(shownHeight()).toBeLessThan(20);
  pass(300);
  expect(shownHeight()).toBeCloseTo(40, 0);

  screen.rerender(banner(false));
  pass(150);
  expect(shownHeight()).toBeGreaterThan(0);
  pass(250);
  expect(screen.toJSON()).toBeNull();
});

test('a banner that is shown again while collapsing stays mounted', () => {
  render(banner(true));
  pass(400);
  screen.rerender(banner(false));
  // The collapse takes 300 ms, so the banner is still mounted here. The long wait below gives a
  // leftover unmount time to show itself.
  pass(200);
  screen.rerender(banner(true));
  pass(1000);
  expect(shownHeight()).toBeCloseTo(40, 0);
});

test('the initial animation can be skipped', () => {
  render(
    <SizeAnimation x={100} skipInitialAnimation>
      {content}
    </SizeAnimation>,
  );
  expect(screen.toJSON()).toHaveStyle({ width: 100, height: '100%' });
});
