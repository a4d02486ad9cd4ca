import { useEffect, useState } from 'react';
import { ConsentManager } from '@/services/consent';

/**
 * The script that passes the user's consent to a page; undefined while it is being fetched. It is
 * empty when the provider fails, so that the page still loads and asks for consent itself.
 */
export function useConsentScript() {
  const [script, setScript] = useState(() =>
    ConsentManager.shouldWaitForWebViewInjectableParams() ? undefined : '',
  );
  useEffect(() => {
    if (script === undefined) ConsentManager.getWebViewInjectableParams().then(setScript);
  }, [script]);
  return script;
}
