/*
 * Plays, interrupts and deletes downloads of one film, and counts what remains in IndexedDB after
 * that. Each test starts from a reset backend and a playing film, then cuts the network in its own
 * way: aborted routes, requests that are never answered, error responses or an offline context.
 * The button's label tells the state of the download, from Download through Cancel to Delete, so
 * the tests wait for labels rather than for events.
 */
import assert from 'node:assert/strict';
import { beforeEach, type TestContext, test } from 'node:test';
import type { Page } from 'playwright-core';
import { backend } from '../support/backend';
import { getBackendUrl } from '../support/backendUrl';
import { openApp } from '../support/openApp';
import { control, pressControl, START, waitUntilPlaying } from '../support/playback';

beforeEach(() => backend.reset());

const TITLE = 'The Long Light';
/**
 * A string name matches any part of a label, in any case, so "Download: ..." would also find the
 * Cancel and Delete buttons. The last match wins where several screens hold the same button.
 */
const button = (app: Page, name: string | RegExp) => app.getByRole('button', { name }).last();

/** Opens the film's details, which have its download button. */
async function openFilm(journey: TestContext, expectedErrors?: RegExp) {
  const app = await openApp(journey, { query: '?lab.D2G=true', expectedErrors });
  await app.getByRole('button', { name: 'Watch now' }).first().click(START);
  await waitUntilPlaying(app);
  return app;
}

/** The records in the player library's database, and the app's own files of downloads. */
const countStored = (app: Page) =>
  app.evaluate(async () => {
    // This helper sits inside the callback because the callback is sent to the page as text and
    // can't reach functions of the test.
    const result = <T>(request: IDBRequest<T>) =>
      new Promise<T>(resolve => request.addEventListener('success', () => resolve(request.result)));
    let count = 0;
    for (const { name = '' } of await indexedDB.databases()) {
      const database = await result(indexedDB.open(name));
      for (const store of Array.from(database.objectStoreNames)) {
        const keys = await result(database.transaction(store).objectStore(store).getAllKeys());
        count += keys.filter(key => /shaka/.test(name) || /^download-/.test(String(key))).length;
      }
      // An open connection could block the app from deleting or upgrading this database later.
      database.close();
    }
    return count;
  });

test('a download plays with subtitles after a restart without a network, resumes, and is deleted', async journey => {
  const app = await openFilm(journey, /ERR_INTERNET_DISCONNECTED/);
  await button(app, `Download: ${TITLE}`).click();
  await button(app, `Delete Download: ${TITLE}`).waitFor(START);

  // Requests under /app/ still pass, so the app itself can load again, and all other requests fail
  // as they would without a network. Setting the whole context offline would stop the reload too.
  await app.context().route(
    url => !url.pathname.startsWith('/app/'),
    route => route.abort('internetdisconnected'),
  );
  // Aborted routes leave navigator.onLine true. The script runs before the page's own code on each
  // load, so the app already starts with false after the reload.
  await app.addInitScript("Object.defineProperty(navigator, 'onLine', { get: () => false })");
  await app.reload();
  await button(app, 'Go to Downloads').click(START);
  // The width stays 0 until the image has loaded, and a blob: source means that the picture comes
  // from data held by the page rather than from an address on the network.
  await app.waitForFunction(
    () => document.querySelector<HTMLImageElement>('button img[src^="blob:"]')?.naturalWidth,
  );
  // The anchor keeps out "Delete Download: The Long Light", which contains the title but doesn't
  // start with it.
  await button(app, new RegExp(`^${TITLE}, `)).click();
  await waitUntilPlaying(app);
  // English is a side-loaded file, and French is part of the stream.
  for (const [name, cue] of [
    [/English/, 'Eleven times, only cloud.'],
    [/Français|French/, 'Onze fois, rien que des nuages.'],
  ] as const) {
    await pressControl(app, 'Settings');
    await control(app, /Subtitles/).click();
    await app.getByRole('radio', { name }).click();
    // Both languages are checked at the same point, so the second pass has to seek back to it.
    // This also leaves a position of at least 10 seconds for the resume check below.
    await app.locator('video').evaluate((video: HTMLVideoElement) => {
      video.currentTime = 10;
    });
    await app.getByText(cue).waitFor(START);
  }
  await pressControl(app, 'Back');
  await button(app, new RegExp(`^${TITLE}, `)).click();
  assert.ok((await waitUntilPlaying(app)) >= 10, 'The copy resumes');
  await pressControl(app, 'Back');

  // This proves that the count sees the stored film. Otherwise the 0 after the deletion could come
  // from a count that matches nothing.
  assert.ok((await countStored(app)) > 30);
  await button(app, `Delete Download: ${TITLE}`).click();
  await button(app, /^Remove$/i).click();
  await app.getByText('No Downloads').waitFor();
  assert.equal(await countStored(app), 0);
});

test('a download that the app was closed during starts again, and leaves nothing behind', async journey => {
  const app = await openFilm(journey);
  await pressControl(app, 'Pause');
  // The first segments are stored, and the others never arrive.
  let requests = 0;
  // Requests 1 to 13 continue. The 14th makes the counter 14, which resolves the promise and
  // leaves the route unanswered, so the download hangs with part of its segments stored.
  const stalled = new Promise<void>(resolve =>
    app.route(/\.m4s/, route => (++requests < 14 ? route.continue() : resolve())),
  );
  await button(app, `Download: ${TITLE}`).click();
  await stalled;
  await button(app, `Cancel Download: ${TITLE}`).waitFor();
  // Leaving the page ends the app in the middle of the download. The browser context stays the
  // same, so its databases survive for the next start.
  await app.goto('about:blank');
  // The restarted app needs its segments, so the stalling route has to go. The option silences
  // errors from handlers whose requests went away with the page.
  await app.unrouteAll({ behavior: 'ignoreErrors' });
  // This realm's own menu has no entry for downloads.
  const target = { title: 'Downloads', type: 'VIEW', view: 'Downloads' };
  await backend.override({
    path: '/menu-items',
    body: [{ title: 'Downloads', type: 'VIEW', externalDataTable: target }],
  });
  await app.goto(`${await getBackendUrl()}/app/?lab.D2G=true`);

  await button(app, 'Menu').click(START);
  await button(app, /^Downloads$/i).click();
  // Home's card has a button of the same name, which the downloads screen is about to cover.
  await app.getByTestId('HOME_SCREEN').waitFor({ state: 'hidden', ...START });
  // Nothing has pressed Download since the restart, so this label shows that the app finished the
  // interrupted download by itself.
  await button(app, `Delete Download: ${TITLE}`).click(START);
  await button(app, /^Remove$/i).click();
  await app.getByText('No Downloads').waitFor();
  assert.equal(await countStored(app), 0);
});

test('a failing segment frees the storage, and the next attempt outlasts a lost connection', async journey => {
  const app = await openFilm(journey, /\.m4s|ERR_INTERNET_DISCONNECTED/);
  await pressControl(app, 'Pause');
  let requests = 0;
  // The counter works as in the test above, but from the 14th request on the answer is a status of
  // 500, so the download fails instead of hanging.
  await app.route(/\.m4s/, route =>
    ++requests < 14 ? route.continue() : route.fulfill({ status: 500 }),
  );
  // The match is exact because this locator is also used to see the label return. A partial match
  // would accept the Cancel button while the download is still running.
  const download = app.getByRole('button', { name: `Download: ${TITLE}`, exact: true }).last();
  await download.click();
  // Cancel has to show up first. Without this wait, the next one could find the Download label
  // from before the attempt began.
  await button(app, `Cancel Download: ${TITLE}`).waitFor();
  await download.waitFor(START);
  assert.equal(await countStored(app), 0);

  await app.unrouteAll();
  // The first segment request is held, so the connection is certain to drop while a download is
  // under way.
  const stalled = new Promise<void>(resolve => app.route(/\.m4s/, () => resolve()));
  await download.click();
  await stalled;
  await app.context().setOffline(true);
  await app
    .getByText(/No internet connection/i)
    .last()
    .waitFor();
  // The route goes while the context is still offline, so requests made after the return of the
  // network aren't caught by it. The download must then finish without another press.
  await app.unrouteAll({ behavior: 'ignoreErrors' });
  await app.context().setOffline(false);
  await button(app, `Delete Download: ${TITLE}`).waitFor(START);
});
