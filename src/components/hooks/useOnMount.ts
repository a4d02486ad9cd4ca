import { useEffect } from 'react';
import { useStableCallback } from './useStableCallback';

export function useOnMount(callback: () => void) {
  const run = useStableCallback(callback);
  useEffect(() => void run(), [run]);
}
