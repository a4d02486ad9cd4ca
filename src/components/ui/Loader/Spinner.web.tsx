import { useEffect, useRef } from 'react';
import type { SpinnerProps } from './Spinner';

const ROTATION_DURATION = 1500;

/** Uses the Web Animations API, so that spinners cost no JavaScript per frame. */
export function Spinner({ isPaused, children }: SpinnerProps) {
  const frame = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (isPaused) return;
    const rotation = frame.current?.animate(
      { transform: ['rotate(0deg)', 'rotate(360deg)'] },
      { duration: ROTATION_DURATION, iterations: Number.POSITIVE_INFINITY },
    );
    return () => rotation?.cancel();
  }, [isPaused]);

  return <div ref={frame}>{children}</div>;
}
