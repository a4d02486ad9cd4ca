import { wire } from '@/app/wiring';
import { DependencyManager } from '@/services/dependencyManager';

/**
 * Binds the `lateBound` functions and builds the services, leaving store, storage and backend as they
 * are. `setupApp` and `renderInApp` call it; a test that uses neither calls it instead of `wire()`.
 */
export async function setupServices() {
  wire();
  await DependencyManager.setup();
}
