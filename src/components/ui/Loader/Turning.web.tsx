import { useEffect, useRef } from 'react';
import type { TurningProps } from './Turning';

const ONE_TURN = 1500;

/** Turned by the browser: the app's script has no work with it, however many there are. */
export function Turning({ isStill, children }: TurningProps) {
  const frame = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (isStill) return;
    const turn = frame.current?.animate(
      { transform: ['rotate(0deg)', 'rotate(360deg)'] },
      { duration: ONE_TURN, iterations: Number.POSITIVE_INFINITY },
    );
    return () => turn?.cancel();
  }, [isStill]);

  return <div ref={frame}>{children}</div>;
}
