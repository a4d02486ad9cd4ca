/** @jest-environment node */
import * as Sentry from '@sentry/browser';
import { settings } from '../../src/config/settings';

test('what the real client sends can be read', async () => {
  Sentry.init({ dsn: settings.crashReporterDsn, defaultIntegrations: false });
  Sentry.setTag('realm', 'vlk.ostrel');
  Sentry.captureMessage('handleFailedRefreshToken404', { extra: { url: '/token/refresh' } });
  await Sentry.flush(2000);

  const { origin } = new URL(settings.crashReporterDsn);
  const reports = await (await fetch(`${origin}/__dev/crash-reports`)).json();
  expect(reports).toContainEqual({
    type: 'event',
    payload: expect.objectContaining({
      message: 'handleFailedRefreshToken404',
      tags: { realm: 'vlk.ostrel' },
      extra: { url: '/token/refresh' },
    }),
  });
});
