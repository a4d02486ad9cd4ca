/*
 * Wraps a list and lets a pull from its top drag a disc into view, which spins while a refresh
 * runs. The gesture tracker reports distances, which become disc offsets written straight to the
 * DOM, so a drag causes no re-render. A long enough pull calls `onRefresh`; after that the
 * `refreshing` prop decides how long the disc keeps spinning.
 */
import { type CSSProperties, type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { getLabel } from '@/services/translations';
import { StyleMetrics } from '../StyleMetrics';
import type { RefreshControlProps } from './RefreshControl';
import { trackPullGesture } from './trackPullGesture';

interface Props extends RefreshControlProps {
  /** Injected by the list, which becomes the child. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const SIZE = 40;
/**
 * At -48 the disc's lower edge is 8 pixels above the frame, whose hidden overflow clips it.
 */
const HIDDEN_OFFSET = -SIZE - 8;
/** Releasing the disc below this offset starts a refresh. */
const REFRESH_THRESHOLD = 24;
/** The disc spins below the top bar, which overlaps the list. */
const REFRESHING_OFFSET = StyleMetrics.TOP_BAR_HEIGHT + 8;
/**
 * However long the pull, the disc stops 24 pixels below the place where it spins.
 */
const MAX_OFFSET = REFRESHING_OFFSET + 24;

/** Browsers have no refresh control, so this imitates Android's. */
export function RefreshControl({ refreshing, onRefresh, style, children }: Props) {
  const frame = useRef<View>(null);
  const disc = useRef<HTMLDivElement>(null);
  // Holds the latest callback, so the gesture effect can subscribe once and still call the current
  // `onRefresh`.
  const refresh = useRef(onRefresh);
  useEffect(() => {
    refresh.current = onRefresh;
  });

  useEffect(() => {
    const node: unknown = frame.current;
    // The list is rendered before the disc, which makes it the first child.
    const scroller = node instanceof HTMLElement && node.firstElementChild;
    if (!scroller) return;
    // The disc moves half as far as the pointer: a pull of 100 gives offset 2, and a refresh needs
    // more than 144, where the offset passes 24.
    const getOffset = (distance: number) => Math.min(MAX_OFFSET, HIDDEN_OFFSET + distance / 2);
    return trackPullGesture(scroller, {
      onMove: distance => moveDisc(disc.current, getOffset(distance), 'none'),
      onRelease(distance) {
        if (getOffset(distance) <= REFRESH_THRESHOLD) {
          moveDisc(disc.current, HIDDEN_OFFSET, 'transform 250ms ease-in');
          return;
        }
        // The disc spins briefly here, because `refreshing` may end before it is ever rendered.
        startSpinning(disc.current)?.();
        refresh.current();
      },
    });
  }, []);

  useEffect(() => {
    // The returned stop function is the effect's cleanup, so the disc hides when `refreshing`
    // turns false or the component unmounts.
    if (refreshing) return startSpinning(disc.current);
  }, [refreshing]);

  return (
    <View ref={frame} style={[style, { overflow: 'hidden' }]}>
      {children}
      <div
        ref={disc}
        style={discStyle}
        role="progressbar"
        aria-label={getLabel('loading')}
        aria-hidden={!refreshing}
      >
        <svg width={22} height={22} viewBox="0 0 22 22" fill="none" aria-hidden>
          <path
            d="M18.5 11a7.5 7.5 0 1 1-2.4-5.5"
            stroke={StyleMetrics.DARK_GREY_COLOR}
            strokeWidth={2.5}
            strokeLinecap="round"
          />
        </svg>
      </div>
    </View>
  );
}

/** Returns a function that stops and hides the disc. */
function startSpinning(disc: HTMLElement | null) {
  if (!disc) return;
  moveDisc(disc, REFRESHING_OFFSET, 'transform 200ms ease-out');
  // The icon turns instead of the disc, whose own transform already holds its offset.
  const spin = disc.firstElementChild?.animate(
    { transform: ['rotate(0deg)', 'rotate(360deg)'] },
    { duration: 900, iterations: Number.POSITIVE_INFINITY },
  );
  return () => {
    // The delay keeps a fast refresh visible.
    moveDisc(disc, HIDDEN_OFFSET, 'transform 250ms ease-in 500ms');
    // The rotation ends with the slide: a delay of 500 ms plus 250 ms of movement.
    setTimeout(() => spin?.cancel(), 750);
  };
}

function moveDisc(disc: HTMLElement | null, y: number, transition: string) {
  if (!disc) return;
  disc.style.transition = transition;
  // The disc rolls by 3 degrees per pixel, so at offset 24 it has turned to 72 degrees.
  disc.style.transform = `translateY(${y}px) rotate(${3 * y}deg)`;
}

/**
 * Holds the starting transform only; `moveDisc` overwrites it later. As this object never changes,
 * re-renders leave the moved disc alone.
 */
const discStyle: CSSProperties = {
  position: 'absolute',
  top: 0,
  left: `calc(50% - ${SIZE / 2}px)`,
  zIndex: 10,
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  width: SIZE,
  height: SIZE,
  borderRadius: SIZE / 2,
  backgroundColor: StyleMetrics.WHITE_COLOR,
  boxShadow: '0 2px 8px rgba(0, 0, 0, 0.4)',
  transform: `translateY(${HIDDEN_OFFSET}px)`,
  pointerEvents: 'none',
};
