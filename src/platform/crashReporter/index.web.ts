import { lazyModule } from '@/utils/lazyModule';
import { hideSecrets } from './hideSecrets';
import type { CrashReporterPort } from './types';

type Client = typeof import('./browserClient');

const browserClient = lazyModule(() => import('./browserClient'));

/** The client is heavy: it loads after the first page, or with the first fault. */
const PAUSE = 3000;
const fault = Promise.withResolvers<void>();
const started = Promise.withResolvers<Client>();

const report = (send: (client: Client) => void) => void started.promise.then(send);
const reportFault = (send: (client: Client) => void) => {
  fault.resolve();
  report(send);
};

const onError = ({ error }: ErrorEvent) => crashReporter.captureException(error);
const onRejection = ({ reason }: PromiseRejectionEvent) => crashReporter.captureException(reason);

export const crashReporter: CrashReporterPort = {
  async init({ enableAutoSessionTracking, ...options }) {
    addEventListener('error', onError);
    addEventListener('unhandledrejection', onRejection);
    await Promise.race([fault.promise, new Promise(resolve => setTimeout(resolve, PAUSE))]);

    const client = await browserClient.loadInBackground();
    client.init({
      ...options,
      integrations: defaults =>
        defaults.filter(({ name }) => enableAutoSessionTracking || name !== 'BrowserSession'),
      beforeSend: hideSecrets,
      beforeBreadcrumb: hideSecrets,
    });
    removeEventListener('error', onError);
    removeEventListener('unhandledrejection', onRejection);
    started.resolve(client);
  },
  setTag: (name, value) => report(client => client.setTag(name, value)),
  setUser: user => report(client => client.setUser(user)),
  addBreadcrumb: breadcrumb => report(client => client.addBreadcrumb(breadcrumb)),
  captureMessage: (message, context) =>
    reportFault(client => client.captureMessage(message, context)),
  captureException: (error, context) =>
    reportFault(client => client.captureException(error, context)),
};
