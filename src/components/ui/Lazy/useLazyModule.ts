import { useEffect, useState } from 'react';
import { crashReporter } from '@/platform/crashReporter';
import type { LazyModule } from '@/utils/lazyModule';

/** Loads a module for a component. After a failure it still arrives without `retry`, but later. */
export function useLazyModule<Module>(lazy: LazyModule<Module>) {
  const [module, setModule] = useState(lazy.current);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (module || hasFailed) return;
    lazy.loadInBackground().then(setModule);
    lazy.load().catch(error => {
      crashReporter.captureException(error);
      setHasFailed(true);
    });
  }, [lazy, module, hasFailed]);

  return { module, hasFailed, retry: () => setHasFailed(false) };
}
