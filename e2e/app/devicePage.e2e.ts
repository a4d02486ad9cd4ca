/*
 * Tests the page that simulates a device around the app: turning and the back button, an offline
 * start, and overrides of build switches and lab options. Controls are used on `page`, and their
 * effect is read inside the `#screen` iframe or from the page's URL, which records the chosen
 * settings.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { getBackendUrl } from '../support/backendUrl';
import { openPage } from '../support/openPage';

test('a turned phone stays locked to portrait, and its back button stays within the app', async journey => {
  const page = await openPage(journey, await getBackendUrl(), {
    device: 'tablet',
  });
  const app = page.frameLocator('#screen');
  const home = app.getByRole('tab', { name: 'HOME', selected: true });
  await home.waitFor({ timeout: 15_000 });

  // Measures the iframe, so it tells how the app is laid out and not how the outer window is
  // shaped.
  const isWide = () => page.locator('#screen').evaluate(it => it.clientWidth > it.clientHeight);
  assert.equal(await isWide(), false);
  await page.getByRole('checkbox', { name: 'Turned' }).check();
  await page.getByText('The app is locked to portrait.').waitFor();
  assert.equal(await isWide(), false);
  assert.match(page.url(), /realm=vlk.ostrel&device=phone&os=android&turned=1$/);

  await app.getByRole('tab', { name: 'BROWSE' }).click();
  // One press is enough to return from BROWSE; the others must leave the app on HOME.
  for (let presses = 0; presses < 3; presses++) {
    await page.getByRole('button', { name: 'Back', exact: true }).click();
    await page.waitForTimeout(200);
  }
  await home.waitFor();
});

test('the device language applies when the network comes after an offline start', async journey => {
  const page = await openPage(
    journey,
    `${await getBackendUrl()}/?realm=vlk.corvel&language=fr_FR&offline=1`,
    {
      device: 'tablet',
    },
  );
  const app = page.frameLocator('#screen');
  // The app has to get through its start without a network first, so that the language can only
  // arrive afterwards.
  await app.getByTestId('WELCOME_BUTTON').waitFor({ timeout: 15_000 });
  await page.getByRole('checkbox', { name: 'Offline' }).uncheck();
  await app.getByRole('tab', { name: 'ACCUEIL' }).waitFor({ timeout: 15_000 });
});

test('the device page overrides switches and lab options until they are reset', async journey => {
  const page = await openPage(journey, `${await getBackendUrl()}/?lab.enableLabs=true`, {
    device: 'tablet',
  });
  const app = page.frameLocator('#screen');
  const restartWith = async (change: () => Promise<unknown>) => {
    // `frames()[0]` is the page itself and the next one is the app. Its navigation is awaited from
    // before the change, or a quick restart would be missed.
    await Promise.all([page.frames()[1]?.waitForNavigation(), change()]);
  };
  const getOptionalMenuItems = async () => {
    await app.getByRole('button', { name: 'Menu' }).click({ timeout: 15_000 });
    const drawer = app.getByRole('navigation');
    // `allInnerTexts` returns at once, so an item that is always there is awaited first; otherwise
    // a drawer still opening would look empty.
    await drawer.getByRole('button', { name: 'PREFERENCES' }).waitFor();
    return drawer.getByRole('button', { name: /admin|scorefold/i }).allInnerTexts();
  };

  // ADMIN comes from the lab option in the URL above.
  assert.deepEqual(await getOptionalMenuItems(), ['ADMIN']);
  await page.getByText('Build switches').click();
  await restartWith(() => page.getByLabel('UNITY_SCOREFOLD_ENABLED').selectOption('On'));
  assert.match(page.url(), /build.UNITY_SCOREFOLD_ENABLED=true&lab.enableLabs=true/);
  assert.deepEqual(await getOptionalMenuItems(), ['SCOREFOLD', 'ADMIN']);

  await restartWith(() => page.getByRole('button', { name: 'Reset to defaults' }).click());
  // The reset also drops the lab option the page was opened with, so ADMIN disappears together
  // with SCOREFOLD.
  assert.deepEqual(await getOptionalMenuItems(), []);
});
