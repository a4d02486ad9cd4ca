/*
 * Checks which corner a released mini player goes to, and where that corner lies. Each case
 * overrides a few fields of a resting gesture and names the corner where the drag began; null
 * means that the player leaves the screen.
 */
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '@/components/ui/StyleMetrics';
import { type Corners, type Gesture, getCornerPosition, getTargetCorner } from './gestures';

/**
 * Points well inside each half, away from the middle where the side changes.
 */
const [left, right] = [DEVICE_WIDTH * 0.2, DEVICE_WIDTH * 0.8];
const [top, bottom] = [DEVICE_HEIGHT * 0.2, DEVICE_HEIGHT * 0.8];
const still: Gesture = { dx: 0, dy: 0, vx: 0, vy: 0, moveX: right, moveY: bottom };

// The limits are exclusive: a speed of 0.4 is no swipe, and 79 across the axis still is one. The
// fast diagonal strays 80 on both axes, so it counts as a drag, and its release at the bottom
// right decides.
test.each<[string, Corners, Partial<Gesture>, Corners | null]>([
  ['a fling off the left edge', 'BOTTOM_LEFT', { dx: -30, vx: -0.5 }, null],
  ['a fling off the right edge', 'TOP_RIGHT', { dx: 30, vx: 0.5 }, null],
  ['a fling inwards', 'BOTTOM_RIGHT', { dx: -30, vx: -0.5 }, 'BOTTOM_LEFT'],
  ['a fling inwards that rises', 'BOTTOM_LEFT', { dx: 30, dy: -79, vx: 0.5 }, 'TOP_RIGHT'],
  ['a fling upwards', 'BOTTOM_RIGHT', { dx: -10, dy: -90, vy: -0.5 }, 'TOP_RIGHT'],
  ['a fling down and sideways', 'TOP_RIGHT', { dx: -79, dy: 90, vy: 0.5 }, 'BOTTOM_LEFT'],
  ['a drag at the threshold speed', 'BOTTOM_RIGHT', { dx: 30, vx: 0.4 }, 'BOTTOM_RIGHT'],
  ['a slow drag', 'BOTTOM_RIGHT', { dx: -60, dy: -60, moveX: left, moveY: top }, 'TOP_LEFT'],
  ['a fast, long diagonal', 'BOTTOM_RIGHT', { dx: -80, dy: -80, vx: -1, vy: -1 }, 'BOTTOM_RIGHT'],
])('%s from %s', (_name, from, gesture, target) => {
  expect(getTargetCorner({ ...still, ...gesture }, from)).toBe(target);
});

test('corners are physical, so their distance from the start edge follows the direction', () => {
  expect(getCornerPosition('BOTTOM_RIGHT', false).x).toBe(DEVICE_WIDTH - 196 - 12);
  expect(getCornerPosition('BOTTOM_RIGHT', true).x).toBe(12);
});
