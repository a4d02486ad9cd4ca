/** @jest-environment node */
import { gzipSync } from 'node:zlib';
import * as Sentry from '@sentry/browser';
import { settings } from '@/config/settings';

const { origin } = new URL(settings.crashReporterDsn);
const keptReports = async () => (await fetch(`${origin}/__dev/crash-reports`)).json();

test('what the real client sends can be read', async () => {
  Sentry.init({ dsn: settings.crashReporterDsn, defaultIntegrations: false });
  Sentry.setTag('realm', 'vlk.ostrel');
  Sentry.captureMessage('handleFailedRefreshToken404', { extra: { url: '/token/refresh' } });
  await Sentry.flush(2000);

  expect(await keptReports()).toContainEqual({
    type: 'event',
    payload: expect.objectContaining({
      message: 'handleFailedRefreshToken404',
      tags: { realm: 'vlk.ostrel' },
      extra: { url: '/token/refresh' },
    }),
  });
});

test('devices send their reports packed', async () => {
  const body = gzipSync('{}\n{"type":"session"}\n{"status":"ok"}\n');
  const headers = { 'Content-Encoding': 'gzip' };
  const address = `${origin}/crash-reports/api/1/envelope/`;
  await (await fetch(address, { method: 'POST', headers, body })).text();
  expect(await keptReports()).toContainEqual({ type: 'session', payload: { status: 'ok' } });
});
