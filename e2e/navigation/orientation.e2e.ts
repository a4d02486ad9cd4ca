/*
 * Checks how the app follows turns and orientation locks in two settings: inside the frame of the
 * device page, which imitates a turning device, and alone in a window, where only shape and full
 * screen are available. In both, the harness reports turns into its log and the tests compare that
 * with the size or state of the page.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { getBackendUrl } from '../support/backendUrl';
import { openPage } from '../support/openPage';
import { harnessUrl, openHarness, page, takeEvents } from './harness';

/**
 * Runs inside the browser, so it may use nothing but globals. Setting the length to 0 empties the
 * shared array without replacing it.
 */
const logTurns = () => {
  harness.log.length = 0;
  harness.orientation.onDeviceOrientationChange(orientation => harness.log.push(orientation));
};

test('the device page reports turns, and follows the lock and the options of an overlay', async journey => {
  // Opens a plain address of the backend first, so that the route below is in place before the
  // device page loads its frame.
  const devicePage = await openPage(journey, `${await getBackendUrl()}/health`, {
    device: 'tablet',
  });
  const appUrl = await harnessUrl;
  // The harness takes the place of the app inside the frame.
  await devicePage.route(/\/app\/\?|\/_expo\//, async route => {
    const { pathname } = new URL(route.request().url());
    const isHtml = pathname === '/app/';
    // The page at /app/ is replaced by the harness page. Other matches, such as a script under
    // /_expo/, keep their path and are fetched from the harness server.
    const response = await route.fetch({ url: isHtml ? appUrl : new URL(pathname, appUrl).href });
    const prepare = isHtml ? '<script>parent.prepareApp(window)</script>' : '';
    // The call goes in right after the opening head tag, so it runs before the scripts of the app.
    const body = (await response.text()).replace('<head>', `<head>${prepare}`);
    await route.fulfill({ response, body });
  });
  await devicePage.goto(await getBackendUrl());
  const app = await (await devicePage.locator('#screen').elementHandle())?.contentFrame();
  assert.ok(app);
  // The frame may not have run its scripts yet, hence the optional access.
  await app.waitForFunction(() => globalThis.harness?.log.includes('launched'));
  const waitForLandscape = (expected: boolean) =>
    app.waitForFunction(isLandscape => innerWidth > innerHeight === isLandscape, expected);

  await app.evaluate(() => harness.orientation.lock('portrait'));
  await app.evaluate(logTurns);
  await devicePage.getByRole('checkbox', { name: 'Turned' }).check();
  // The turn is reported although the portrait lock keeps the screen upright. The device and the
  // screen are separate matters.
  assert.deepEqual(await app.evaluate(() => harness.log), ['LANDSCAPE-LEFT']);
  await waitForLandscape(false);
  await app.evaluate(() => harness.orientation.lock('landscapeLeft'));
  await waitForLandscape(true);
  await app.evaluate(() => harness.orientation.lock('portrait'));
  await waitForLandscape(false);

  await app.evaluate(
    layout => harness.navigation.showOverlay(layout),
    page('player', {}, { layout: { orientation: 'landscape' }, statusBar: { visible: false } }),
  );
  // The overlay's own orientation overrides the portrait lock while it is open. Dismissing it
  // brings back both the lock and the status bar.
  await waitForLandscape(true);
  await devicePage.locator('#status-bar').waitFor({ state: 'hidden' });
  await app.evaluate(() => harness.navigation.dismissOverlay('player'));
  await waitForLandscape(false);
  await devicePage.locator('#status-bar').waitFor();
});

test('without the device page, the shape of the window is the orientation', async journey => {
  const app = await openHarness(journey);
  await app.evaluate(logTurns);
  // A window of 800 by 400 is wider than it is high, so it counts as landscape.
  await app.setViewportSize({ width: 800, height: 400 });
  await app.waitForFunction(() => harness.log.length > 0);
  assert.deepEqual(await takeEvents(app), ['LANDSCAPE-LEFT']);
  assert.equal(await app.evaluate(() => harness.orientation.heldAs?.()), 'LANDSCAPE-LEFT');
});

test('without the device page, a landscape lock fills the screen until the next lock', async journey => {
  const app = await openHarness(journey);
  const waitForFullScreen = (expected: boolean) =>
    app.waitForFunction(value => (document.fullscreenElement !== null) === value, expected);
  // A window cannot be turned, so the lock shows in whether an element fills the screen.
  await app.evaluate(() => harness.orientation.lock('landscape'));
  await waitForFullScreen(true);
  await app.evaluate(() => harness.orientation.lock('portrait'));
  await waitForFullScreen(false);
});
