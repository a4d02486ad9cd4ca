import isEqual from 'fast-deep-equal';
import { useState } from 'react';

/** Keeps the previous reference while the value is deeply equal to it. */
export function useDeepStable<Value>(value: Value) {
  const [kept, setKept] = useState(value);
  if (kept === value || isEqual(kept, value)) return kept;
  setKept(value);
  return value;
}
