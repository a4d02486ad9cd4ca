import { type CSSProperties, type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleMetrics } from '../StyleMetrics';
import { followPull } from './followPull';
import type { RefreshControlProps } from './RefreshControl';

interface Props extends RefreshControlProps {
  /** Given by the list, which is the child. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const SIZE = 40;
const HIDDEN = -SIZE - 8;
/** A disc that has come so far down begins a refresh. */
const ENOUGH = 24;
/** It is at work below the top bar, which lists lie beneath. */
const AT_WORK = StyleMetrics.TOP_BAR_HEIGHT + 8;
const FURTHEST = AT_WORK + 24;

/** Browsers have none: a disc comes down with the finger, as on Android. */
export function RefreshControl({ refreshing, onRefresh, style, children }: Props) {
  const frame = useRef<View>(null);
  const disc = useRef<HTMLDivElement>(null);
  const refresh = useRef(onRefresh);
  useEffect(() => {
    refresh.current = onRefresh;
  });

  useEffect(() => {
    const node: unknown = frame.current;
    const scroller = node instanceof HTMLElement && node.firstElementChild;
    if (!scroller) return;
    const placeOf = (distance: number) => Math.min(FURTHEST, HIDDEN + distance / 2);
    return followPull(scroller, {
      onMove: distance => place(disc.current, placeOf(distance), 'none'),
      onRelease(distance) {
        if (placeOf(distance) <= ENOUGH) {
          place(disc.current, HIDDEN, 'transform 250ms ease-in');
          return;
        }
        // For a list the refresh is over when its fetch begins, which may be at once.
        work(disc.current)?.();
        refresh.current();
      },
    });
  }, []);

  useEffect(() => {
    if (refreshing) return work(disc.current);
  }, [refreshing]);

  return (
    <View ref={frame} style={[style, { overflow: 'hidden' }]}>
      {children}
      <div ref={disc} style={discStyle} role="progressbar" aria-hidden={!refreshing}>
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

/** Returns what ends it. */
function work(disc: HTMLElement | null) {
  if (!disc) return;
  place(disc, AT_WORK, 'transform 200ms ease-out');
  const spin = disc.firstElementChild?.animate(
    { transform: ['rotate(0deg)', 'rotate(360deg)'] },
    { duration: 900, iterations: Number.POSITIVE_INFINITY },
  );
  return () => {
    // Stays for a moment, so that a quick refresh is seen as one.
    place(disc, HIDDEN, 'transform 250ms ease-in 500ms');
    setTimeout(() => spin?.cancel(), 750);
  };
}

function place(disc: HTMLElement | null, y: number, transition: string) {
  if (!disc) return;
  disc.style.transition = transition;
  disc.style.transform = `translateY(${y}px) rotate(${3 * y}deg)`;
}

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
  transform: `translateY(${HIDDEN}px)`,
  pointerEvents: 'none',
};
