/*
 * Holds the speed, zoom and annotation settings of one view, starting from choices carried over
 * from an earlier viewing where there are some.
 */
import { useMemo, useState } from 'react';
import type { ViewingChoices } from '@/services/player';

const DEFAULTS = { rate: 1, isZoomed: false, showsAnnotations: true };

/** What the user has chosen for the playing video, apart from its tracks. */
export function useSpeedAndZoom(choices?: Partial<ViewingChoices>) {
  // Runs on the first render only, so a later change of `choices` does not reset what the user
  // picked.
  const [values, setValues] = useState(() => {
    const { rate, isZoomed, showsAnnotations } = { ...DEFAULTS, ...choices };
    return { rate, isZoomed, showsAnnotations };
  });
  return useMemo(
    () => ({
      ...values,
      change: (change: Partial<typeof DEFAULTS>) => setValues(old => ({ ...old, ...change })),
    }),
    [values],
  );
}

export type ChosenView = ReturnType<typeof useSpeedAndZoom>;
