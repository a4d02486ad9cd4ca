import { bundled } from './bundled';
import { reportFailure } from './reportFailure';
import { createGetters, type DynamicModulesPort, type VendorModules } from './types';

/** The launch waits no longer than this; a slower module is absent until it has loaded. */
const LOAD_TIMEOUT = 500;

const loaded: VendorModules = {};
let loading: Promise<void> | undefined;

function loadAll() {
  const loads = Object.entries(bundled).map(([name, load]) =>
    load().then(module => Object.assign(loaded, { [name]: module }), reportFailure),
  );
  return new Promise<void>(resolve => {
    const timer = setTimeout(resolve, LOAD_TIMEOUT);
    Promise.all(loads).then(() => {
      clearTimeout(timer);
      resolve();
    });
  });
}

export const DynamicModules: DynamicModulesPort = {
  init() {
    loading ??= loadAll();
    return loading;
  },
  ...createGetters(loaded),
};
