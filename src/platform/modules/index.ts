import { crashReporter } from '@/platform/crashReporter';
import { sleep } from '@/utils/sleep';
import { bundled } from './bundled';
import { createGetters, type DynamicModulesPort, type VendorModules } from './types';

/** The launch waits no longer than this; a slower module is absent until it has loaded. */
const LOAD_TIMEOUT = 500;

const loaded: VendorModules = {};
let loading: Promise<void> | undefined;

async function loadAll() {
  const loads = bundled.map(vendor =>
    vendor.load().then(module => Object.assign(loaded, module), crashReporter.captureException),
  );
  await Promise.race([Promise.all(loads), sleep(LOAD_TIMEOUT)]);
}

export const DynamicModules: DynamicModulesPort = {
  init() {
    loading ??= loadAll();
    return loading;
  },
  ...createGetters(loaded),
};
