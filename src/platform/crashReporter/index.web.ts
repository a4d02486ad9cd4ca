import { hideSecrets } from './hideSecrets';
import type { CrashReporterPort } from './types';

type Client = typeof import('./browserClient');

let hand: (client: Client) => void;
const started = new Promise<Client>(resolve => {
  hand = resolve;
});

/** The client loads after the first page; what is reported before waits for it here. */
const report = (send: (client: Client) => void) => void started.then(send);

const onError = ({ error }: ErrorEvent) => crashReporter.captureException(error);
const onRejection = ({ reason }: PromiseRejectionEvent) => crashReporter.captureException(reason);

export const crashReporter: CrashReporterPort = {
  async init({ enableAutoSessionTracking, ...options }) {
    addEventListener('error', onError);
    addEventListener('unhandledrejection', onRejection);
    const client = await import('./browserClient');
    client.init({
      ...options,
      integrations: defaults =>
        defaults.filter(({ name }) => enableAutoSessionTracking || name !== 'BrowserSession'),
      beforeSend: hideSecrets,
      beforeBreadcrumb: hideSecrets,
    });
    removeEventListener('error', onError);
    removeEventListener('unhandledrejection', onRejection);
    hand(client);
  },
  setTag: (name, value) => report(client => client.setTag(name, value)),
  setUser: user => report(client => client.setUser(user)),
  addBreadcrumb: breadcrumb => report(client => client.addBreadcrumb(breadcrumb)),
  captureMessage: (message, context) => report(client => client.captureMessage(message, context)),
  captureException: (error, context) => report(client => client.captureException(error, context)),
};
