import { useEffect, useState } from 'react';

/**
 * Sends a request on mount and whenever the callback changes. Returns true until then, because the
 * store's loading flag is not set yet and the empty state would flash.
 */
export function useRequest(send: () => void) {
  const [sent, setSent] = useState<() => void>();
  useEffect(() => {
    send();
    setSent(() => send);
  }, [send]);
  return sent !== send;
}
