import type { PushNotificationManager } from '@/routing/PushNotificationManager';
import { SupportedFeatures } from '@/services/features';
import { lazyModule } from '@/utils/lazyModule';
import { runOptionalStep } from './runStep';

type Manager = typeof PushNotificationManager;

const chunk = lazyModule(() => import('@/routing/PushNotificationManager'));
let ready: Promise<Manager> | undefined;

async function loadManager() {
  const manager = (await chunk.loadInBackground()).PushNotificationManager;
  await runOptionalStep(manager.init);
  return manager;
}

export function initPush() {
  if (SupportedFeatures.config.enableFirebase) ready ??= loadManager();
}

/** Runs once the manager has loaded. No caller waits: a prompt or the vendor may never respond. */
export function withPush(operation: (manager: Manager) => unknown) {
  runOptionalStep(() => ready?.then(operation));
}
