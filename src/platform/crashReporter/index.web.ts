import { lazyModule } from '@/utils/lazyModule';
import { sleep } from '@/utils/sleep';
import { cleanBreadcrumb, hideSecrets } from './hideSecrets';
import type { CrashReporterPort } from './types';

type Client = typeof import('./browserClient');

const browserClient = lazyModule(() => import('./browserClient'));

/** The client is large, so it loads in idle time after this delay, or on the first error. */
const LOAD_DELAY = 20_000;
const firstError = Promise.withResolvers<void>();
const ready = Promise.withResolvers<Client>();

/** Idle periods are longer than a frame only while nothing scrolls or animates. */
const LONG_IDLE_PERIOD = 30;

async function untilIdle() {
  // Safari has no idle callback.
  if (typeof requestIdleCallback !== 'function') return;
  let period: IdleDeadline;
  do period = await new Promise(resolve => requestIdleCallback(resolve));
  while (period.timeRemaining() < LONG_IDLE_PERIOD);
}

const report = (send: (client: Client) => void) => void ready.promise.then(send);
const sendError = (send: (client: Client) => void) => {
  firstError.resolve();
  report(send);
};

const onError = ({ error }: ErrorEvent) => crashReporter.captureException(error);
const onRejection = ({ reason }: PromiseRejectionEvent) => crashReporter.captureException(reason);

export const crashReporter: CrashReporterPort = {
  async init({ enableAutoSessionTracking, ...options }) {
    addEventListener('error', onError);
    addEventListener('unhandledrejection', onRejection);
    await Promise.race([firstError.promise, sleep(LOAD_DELAY).then(untilIdle)]);

    const client = await browserClient.loadInBackground();
    // Wrapping every timer and listener is slow, and the global handlers see the same errors.
    const unused = ['BrowserApiErrors', !enableAutoSessionTracking && 'BrowserSession'];
    client.init({
      ...options,
      integrations: defaults => defaults.filter(({ name }) => !unused.includes(name)),
      beforeSend: hideSecrets,
      beforeBreadcrumb: cleanBreadcrumb,
    });
    removeEventListener('error', onError);
    removeEventListener('unhandledrejection', onRejection);
    ready.resolve(client);
  },
  setTag: (name, value) => report(client => client.setTag(name, value)),
  setUser: user => report(client => client.setUser(user)),
  addBreadcrumb: breadcrumb => report(client => client.addBreadcrumb(breadcrumb)),
  captureMessage: (message, context) =>
    sendError(client => client.captureMessage(message, context)),
  captureException: (error, context) =>
    sendError(client => client.captureException(error, context)),
};
