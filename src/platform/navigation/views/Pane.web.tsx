import { type CSSProperties, type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { returnFocus } from '@/platform/focus.web';

interface Props {
  /** A hidden pane keeps its size and scroll positions. */
  isShown: boolean;
  /** Blocks touches, keyboard focus and screen readers. */
  isInert: boolean;
  /** The children are laid out even while the pane is hidden. */
  keepsLayout?: boolean;
  /** Starts the pane's animation and returns a function that cancels it. */
  animate?: (element: HTMLElement) => (() => void) | undefined;
  /** Touches that miss the children reach the views below. */
  passesTouches?: boolean;
  children: ReactNode;
}

export function Pane({ isShown, isInert, keepsLayout, passesTouches, animate, children }: Props) {
  const pane = useRef<HTMLDivElement>(null);
  // Not every browser reports that an inert element has lost the focus.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it depends on what is inert
  useEffect(returnFocus, [isInert]);
  useLayoutEffect(() => (pane.current ? animate?.(pane.current) : undefined), [animate]);

  const hiddenStyle = keepsLayout ? invisible : hidden;
  return (
    <div
      ref={pane}
      data-page={!passesTouches || undefined}
      inert={isInert}
      style={{
        ...(isShown ? shown : hiddenStyle),
        pointerEvents: passesTouches ? 'none' : undefined,
      }}
    >
      {children}
    </div>
  );
}

const shown: CSSProperties = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  isolation: 'isolate',
};
const invisible: CSSProperties = { ...shown, visibility: 'hidden' };
// Without `contentVisibility`, hiding a pane would recompute the style of everything in it.
const hidden: CSSProperties = { ...invisible, contentVisibility: 'hidden' };
