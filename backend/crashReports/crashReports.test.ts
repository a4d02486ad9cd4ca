/** @jest-environment node */
import { gzipSync } from 'node:zlib';
import * as Sentry from '@sentry/browser';
import { settings } from '@/config/settings';

/**
 * The reports are read back from the same origin that the client sends them to.
 */
const { origin } = new URL(settings.crashReporterDsn);
const getReports = async () => (await fetch(`${origin}/__dev/crash-reports`)).json();

test('reports from the real client are parsed and stored', async () => {
  Sentry.init({ dsn: settings.crashReporterDsn, defaultIntegrations: false });
  Sentry.setTag('realm', 'vlk.ostrel');
  Sentry.captureMessage('handleFailedRefreshToken404', { extra: { url: '/token/refresh' } });
  // The client sends in the background, so the test waits up to two seconds for delivery before it
  // reads the reports.
  await Sentry.flush(2000);

  expect(await getReports()).toContainEqual({
    type: 'event',
    payload: expect.objectContaining({
      message: 'handleFailedRefreshToken404',
      tags: { realm: 'vlk.ostrel' },
      extra: { url: '/token/refresh' },
    }),
  });
});

test('gzipped reports from devices are accepted', async () => {
  // The first line is the envelope's own header, which is dropped. The next two are one item's
  // header and payload, and the final newline adds no item.
  const body = gzipSync('{}\n{"type":"session"}\n{"status":"ok"}\n');
  const headers = { 'Content-Encoding': 'gzip' };
  const url = `${origin}/crash-reports/api/1/envelope/`;
  await (await fetch(url, { method: 'POST', headers, body })).text();
  expect(await getReports()).toContainEqual({ type: 'session', payload: { status: 'ok' } });
});
