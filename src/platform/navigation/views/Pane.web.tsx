import { type CSSProperties, type ReactNode, useLayoutEffect, useRef } from 'react';

interface Props {
  /** A pane out of sight keeps its size and its scroll positions. */
  isShown: boolean;
  /** Takes no touches, no keys and no reader's attention. */
  isInert: boolean;
  /** Sets the pane in motion, and answers how to stop it. */
  move?: (element: HTMLElement) => (() => void) | undefined;
  /** Touches that miss the children reach the views below. */
  passesTouches?: boolean;
  children: ReactNode;
}

export function Pane({ isShown, isInert, passesTouches, move, children }: Props) {
  const pane = useRef<HTMLDivElement>(null);
  const left = useRef<HTMLElement>(null);

  // Who comes back with the keyboard finds the focus where it was.
  useLayoutEffect(() => {
    const focused = document.activeElement;
    if (!isInert) left.current?.focus({ preventScroll: true });
    left.current =
      isInert && focused instanceof HTMLElement && pane.current?.contains(focused) ? focused : null;
  }, [isInert]);
  useLayoutEffect(() => (pane.current ? move?.(pane.current) : undefined), [move]);

  return (
    <div
      ref={pane}
      inert={isInert}
      style={{ ...(isShown ? shown : hidden), pointerEvents: passesTouches ? 'none' : undefined }}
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
const hidden: CSSProperties = { ...shown, visibility: 'hidden' };
