import type { PanResponderGestureState } from 'react-native';
import {
  DEVICE_HEIGHT,
  DEVICE_WIDTH,
  getBottomTabsHeight,
  StyleMetrics,
} from '@/components/ui/StyleMetrics';
import type { ValueOf } from '@/utils/valueOf';
import { MINI_PLAYER_HEIGHT, MINI_PLAYER_PADDING, MINI_PLAYER_WIDTH } from './miniPlayerSize';

/** Physical corners: LEFT is on the left in both reading directions. */
export const Corners = {
  BOTTOM_LEFT: 'BOTTOM_LEFT',
  BOTTOM_RIGHT: 'BOTTOM_RIGHT',
  TOP_LEFT: 'TOP_LEFT',
  TOP_RIGHT: 'TOP_RIGHT',
} as const;
export type Corners = ValueOf<typeof Corners>;

/** A vertical part followed by a horizontal one spells a corner. */
const ScreenParts = { TOP: 'TOP_', BOTTOM: 'BOTTOM_', LEFT: 'LEFT', RIGHT: 'RIGHT' } as const;
const { TOP, BOTTOM, LEFT, RIGHT } = ScreenParts;

export const GestureTypes = {
  SWIPE_UP: 'SWIPE_UP',
  SWIPE_DOWN: 'SWIPE_DOWN',
  SWIPE_LEFT: 'SWIPE_LEFT',
  SWIPE_RIGHT: 'SWIPE_RIGHT',
  PAN_UP: 'PAN_UP',
  PAN_DOWN: 'PAN_DOWN',
  PAN_LEFT: 'PAN_LEFT',
  PAN_RIGHT: 'PAN_RIGHT',
  TAP: 'TAP',
} as const;
export type GestureTypes = ValueOf<typeof GestureTypes>;

export type Gesture = Pick<PanResponderGestureState, 'dx' | 'dy' | 'vx' | 'vy' | 'moveX' | 'moveY'>;

const MAX_TAP_DISTANCE = 5;
/** Points per millisecond. */
const MIN_SWIPE_VELOCITY = 0.4;
/** How far a swipe may stray from its axis. */
const MAX_SWIPE_OFFSET = 80;

export function getGestureType({ dx, dy, vx, vy }: Gesture): GestureTypes {
  const [distanceX, distanceY] = [Math.abs(dx), Math.abs(dy)];
  if (distanceX < MAX_TAP_DISTANCE && distanceY < MAX_TAP_DISTANCE) return GestureTypes.TAP;
  if (Math.abs(vx) > MIN_SWIPE_VELOCITY && distanceY < MAX_SWIPE_OFFSET) {
    return dx > 0 ? GestureTypes.SWIPE_RIGHT : GestureTypes.SWIPE_LEFT;
  }
  if (Math.abs(vy) > MIN_SWIPE_VELOCITY && distanceX < MAX_SWIPE_OFFSET) {
    return dy > 0 ? GestureTypes.SWIPE_DOWN : GestureTypes.SWIPE_UP;
  }
  if (distanceX > distanceY) return dx > 0 ? GestureTypes.PAN_RIGHT : GestureTypes.PAN_LEFT;
  return dy > 0 ? GestureTypes.PAN_DOWN : GestureTypes.PAN_UP;
}

/** The corner that a drag ends in, or null for a swipe off the screen. */
export function getTargetCorner(gesture: Gesture, from: Corners): Corners | null {
  const { dx, dy, moveX, moveY } = gesture;
  const releaseSide = moveX < DEVICE_WIDTH / 2 ? LEFT : RIGHT;
  const releaseHalf = moveY < DEVICE_HEIGHT / 2 ? TOP : BOTTOM;
  const travelSide = dx < 0 ? LEFT : RIGHT;
  const travelHalf = dy < 0 ? TOP : BOTTOM;
  // Across a swipe's axis, a clear movement counts for more than the point of release.
  const side = Math.abs(dx) > 0.1 * DEVICE_WIDTH ? travelSide : releaseSide;
  const half = Math.abs(dy) > 0.05 * DEVICE_HEIGHT ? travelHalf : releaseHalf;

  switch (getGestureType(gesture)) {
    case GestureTypes.SWIPE_UP:
      return `${TOP}${side}`;
    case GestureTypes.SWIPE_DOWN:
      return `${BOTTOM}${side}`;
    case GestureTypes.SWIPE_LEFT:
      return from.endsWith(LEFT) ? null : `${half}${LEFT}`;
    case GestureTypes.SWIPE_RIGHT:
      return from.endsWith(RIGHT) ? null : `${half}${RIGHT}`;
    default:
      return `${releaseHalf}${releaseSide}`;
  }
}

/** `x` is measured from the start edge, which is the right one in right-to-left layout. */
export function getCornerPosition(corner: Corners, isRTL: boolean) {
  const isAtStart = corner.endsWith(isRTL ? RIGHT : LEFT);
  const bottomBars = getBottomTabsHeight() + StyleMetrics.BOTTOM_SPACE_HEIGHT;
  return {
    x: isAtStart ? MINI_PLAYER_PADDING : DEVICE_WIDTH - MINI_PLAYER_WIDTH - MINI_PLAYER_PADDING,
    y: corner.startsWith(TOP)
      ? MINI_PLAYER_PADDING + StyleMetrics.TAB_BAR_HEIGHT
      : DEVICE_HEIGHT - MINI_PLAYER_HEIGHT - MINI_PLAYER_PADDING - bottomBars,
  };
}
