import { useMemo, useState } from 'react';

const DEFAULTS = { rate: 1, isZoomed: false, showsAnnotations: true };

/** What the user has chosen for the playing video, apart from its tracks. */
export function usePreferences() {
  const [values, setValues] = useState(DEFAULTS);
  return useMemo(
    () => ({
      ...values,
      change: (change: Partial<typeof DEFAULTS>) => setValues(old => ({ ...old, ...change })),
    }),
    [values],
  );
}

export type Preferences = ReturnType<typeof usePreferences>;
