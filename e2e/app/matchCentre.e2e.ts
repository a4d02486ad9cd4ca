/*
 * Reads fixtures, results and tables of a football realm, then opens a live match and moves it to
 * its end through the backend's simulator. Along the way it checks what the app requests: no
 * results before their tab opens, a further page on scrolling, and no full-size logos.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { backend } from '../support/backend';
import { getBackendUrl } from '../support/backendUrl';
import { openApp } from '../support/openApp';
import { START, waitUntilPlaying } from '../support/playback';
import { signIn } from '../support/signIn';

const RESULTS = '/external-table/football/stats/results';

test('a fan reads the results and the tables, then follows a live match', async journey => {
  const app = await openApp(journey, { query: '?realm=vlk.tarn' });
  const openTab = (name: string) => app.getByRole('tab', { name, exact: true }).click(START);
  // Gathers crest and logo requests under `original/` from here on; the list has to be still empty
  // at the end.
  const fullSizeLogos: string[] = [];
  app.on('request', request => {
    if (/original\/(crest|logo)/.test(request.url())) fullSizeLogos.push(request.url());
  });
  await signIn(app);

  await openTab('MATCHES');
  await app.getByRole('button', { name: /^Wexcombe Town, \(H\), P-P/ }).waitFor();
  // The draw has not named this opponent yet.
  await app.getByRole('button', { name: /^\(A\), .*Tarn Cup/ }).waitFor();
  assert.deepEqual(await backend.queries(RESULTS), []);
  await openTab('RESULTS');
  // Hovering waits for the first results and puts the mouse over the list, so that the wheel
  // scrolls it.
  await app.getByRole('button', { name: /^Kelder Harbour 2, Brannock City 1/ }).hover();
  // Only a request with `lastSeen` counts, which tells a further page from the first one.
  const nextPage = app.waitForResponse(/stats\/results.*lastSeen/);
  await app.mouse.wheel(0, 3000);
  await nextPage;

  await openTab('TABLE');
  await app.getByRole('button', { name: 'Next', exact: true }).click();
  await app.getByRole('img', { name: 'Tarn Cup' }).waitFor();

  await openTab('HOME');
  await app
    .getByRole('button', { name: /Kelder.*, Live$/ })
    .first()
    .click();
  await app.getByLabel("Kelder Harbour 2, Eastmere United 1, 52'").waitFor(START);
  await waitUntilPlaying(app);
  // From minute 52, another 60 minutes lead past the 90 of a match, so the label ends in FT.
  await fetch(`${await getBackendUrl()}/__dev/simulator`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ skipMinutes: 60 }),
  });
  await app.getByLabel('Kelder Harbour 4, Eastmere United 3, FT').waitFor();
  await app.getByRole('tab', { name: 'REPORT' }).waitFor();
  assert.deepEqual(fullSizeLogos, []);
});
