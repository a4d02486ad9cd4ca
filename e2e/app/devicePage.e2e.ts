import assert from 'node:assert/strict';
import { test } from 'node:test';
import { getBackendUrl } from '../support/backendUrl';
import { openPage } from '../support/openPage';

test('the device page rotates the device, and its back button stays within the app', async journey => {
  const page = await openPage(journey, await getBackendUrl(), {
    device: 'tablet',
    expectedErrors: /\/gone\//,
  });
  const app = page.frameLocator('#screen');
  const home = app.getByRole('tab', { name: 'HOME', selected: true });
  await home.waitFor({ timeout: 15_000 });

  const isWide = () => page.locator('#screen').evaluate(it => it.clientWidth > it.clientHeight);
  assert.equal(await isWide(), false);
  await page.getByRole('checkbox', { name: 'Turned' }).check();
  assert.equal(await isWide(), true);
  assert.match(page.url(), /realm=vlk.ostrel&device=phone&os=android&turned=1$/);

  await app.getByRole('tab', { name: 'BROWSE' }).click();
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
      expectedErrors: /\/gone\//,
    },
  );
  const app = page.frameLocator('#screen');
  await app.getByText('NO INTERNET CONNECTION DETECTED').first().waitFor({ timeout: 15_000 });
  await page.getByRole('checkbox', { name: 'Offline' }).uncheck();
  await app.getByRole('tab', { name: 'ACCUEIL' }).waitFor({ timeout: 15_000 });
});
