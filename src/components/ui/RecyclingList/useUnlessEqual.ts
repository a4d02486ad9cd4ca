import isEqual from 'fast-deep-equal';
import { useState } from 'react';

/** The value as it was first given, until one comes that says something else. */
export function useUnlessEqual<Value>(value: Value) {
  const [kept, setKept] = useState(value);
  if (kept === value || isEqual(kept, value)) return kept;
  setKept(value);
  return value;
}
