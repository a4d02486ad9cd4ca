/*
 * Drives the gallery's list page with touch and mouse gestures, and checks when they refresh the
 * list and when they open a card. Touches go through a DevTools session, as raw events. Refreshes
 * are read from a global flag in the page, opened cards are counted from the requests they send.
 * The gestures build on each other, because each one starts from the scroll position that the last
 * one left.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { getBackendUrl } from '../support/backendUrl';
import { openPage } from '../support/openPage';
import { serveFolder } from '../support/serveFolder';

const folder = process.env.GALLERY_FOLDER ?? 'dist/e2e/gallery';

test('pull-to-refresh works only at the top of a list and opens no card', async journey => {
  const backend = await getBackendUrl();
  const galleryUrl = await serveFolder(folder, backend);
  const page = await openPage(journey, `${galleryUrl}?page=list&backend=${backend}`, {
    // The gallery's videos do not exist in the backend.
    expectedErrors: /\/vod\/0/,
  });
  const touches = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    touches.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{ x: 200, y }],
    });
  const swipe = async (from: number, to: number) => {
    await touch('touchStart', from);
    // Ten moves make it a drag and not a jump: from 600 to 300 they land on 570, 540 and so on
    // down to 300.
    for (let step = 1; step <= 10; step += 1) {
      await touch('touchMove', from + ((to - from) * step) / 10);
    }
    await touch('touchEnd');
  };
  // Reads and clears the flag in one go, so each assertion sees only the refreshes since the
  // previous call.
  const takeRefresh = () =>
    page.evaluate(() => {
      const hasRefreshed = Reflect.get(globalThis, 'hasRefreshed') === true;
      Reflect.set(globalThis, 'hasRefreshed', false);
      return hasRefreshed;
    });

  // Opening a card sends an access check, so those requests count the opened cards.
  let opened = 0;
  page.on('request', request => {
    if (request.url().includes('/vod/0')) opened += 1;
  });

  const first = page.getByRole('button', { name: 'Video 1,' });
  await first.waitFor();
  await swipe(600, 300);
  assert.equal(await takeRefresh(), false);
  await swipe(300, 700);
  assert.equal(await takeRefresh(), false, 'The list was not at the top when the swipe started');

  // Lets the scrolling come to rest, so that the next swipe starts at the top.
  await page.waitForTimeout(500);
  await swipe(300, 700);
  assert.equal(await takeRefresh(), true);

  const card = await first.boundingBox();
  assert.ok(card);
  await page.mouse.move(200, card.y + 5);
  await page.mouse.down();
  await page.mouse.move(200, card.y + card.height - 5, { steps: 5 });
  await page.mouse.up();
  assert.equal(await takeRefresh(), true);
  // Gives a card opened by mistake the time to send its request before the count is checked.
  await page.waitForTimeout(300);
  assert.equal(opened, 0);

  await Promise.all([page.waitForRequest(/\/vod\/0/), first.click()]);
});
