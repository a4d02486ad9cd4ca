import { startTransition, useCallback, useState } from 'react';

/** Cells are rendered at least this far beyond the viewport, so that they are ready in time. */
const OVERSCAN = 360;
/** The rendered range moves in steps, so that most scroll events render nothing. */
const STEP = 120;

/** The part of one axis to render, and a function that reports the scroll position on that axis. */
export function useRenderedRange(viewportLength: number, initialPosition = 0) {
  const [step, setStep] = useState(Math.floor(initialPosition / STEP));
  // As a transition, the render yields to the frames of the scroll.
  const onScroll = useCallback(
    (position: number) => startTransition(() => setStep(Math.floor(position / STEP))),
    [],
  );
  return {
    start: step * STEP - OVERSCAN,
    end: (step + 1) * STEP + viewportLength + OVERSCAN,
    onScroll,
  };
}
