import { useState } from 'react';
import { useOnMount } from '@/components/hooks/useOnMount';

/** Returns false until the request is sent, as the store still holds the previous screen's outcome. */
export function useFetchOnMount(fetch: () => void) {
  const [hasRequested, setHasRequested] = useState(false);
  useOnMount(() => {
    fetch();
    setHasRequested(true);
  });
  return hasRequested;
}
