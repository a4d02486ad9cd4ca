import { useEffect, useState } from 'react';
import { ConsentManager } from '@/services/consent';

const TIMEOUT_MS = 5000;

/**
 * The script that passes the user's consent to a page; undefined while it is being fetched. It is
 * empty after a failure or a timeout, so that the page still loads and asks for consent itself.
 */
export function useConsentScript() {
  const [script, setScript] = useState(() =>
    ConsentManager.shouldWaitForWebViewInjectableParams() ? undefined : '',
  );
  useEffect(() => {
    if (script !== undefined) return;
    // Only the first result is used: a late script would miss the page that is already loading.
    const settle = (outcome: string) => setScript(current => current ?? outcome);
    const timer = setTimeout(() => settle(''), TIMEOUT_MS);
    ConsentManager.getWebViewInjectableParams().then(settle);
    return () => clearTimeout(timer);
  }, [script]);
  return script;
}
