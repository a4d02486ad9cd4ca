import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import { getBackendUrl } from '../support/backendUrl';
import { openApp } from '../support/openApp';
import { openPage } from '../support/openPage';

const LAUNCH = { timeout: 15_000 };

async function openDevicePage(journey: TestContext, query = '') {
  const page = await openPage(journey, `${await getBackendUrl()}/${query}`, {
    device: 'tablet',
    expectedErrors: /\/gone\//,
  });
  return { page, app: page.frameLocator('#screen') };
}

test('a notification opens its link from the foreground, the background and a closed app', async journey => {
  const { page, app } = await openDevicePage(journey);
  await app.getByRole('tab', { name: 'HOME', selected: true }).waitFor(LAUNCH);
  await page.getByText('Push notification').click();

  for (const [state, link, tab] of [
    ['Foreground', 'browse', 'BROWSE'],
    ['Background', 'search', 'SEARCH'],
    ['Closed', 'browse', 'BROWSE'],
  ] as const) {
    await page.getByRole('radio', { name: state }).check();
    await page.getByLabel('Link to open').fill(`ostrel://${link}`);
    await page.getByRole('button', { name: 'Push', exact: true }).click();
    await page.getByRole('button', { name: /^New film/ }).click();
    await app.getByRole('tab', { name: tab, selected: true }).waitFor(LAUNCH);
  }
});

test('a guest who signs in with the legacy form is registered again, as that user', async journey => {
  const app = await openApp(journey, {
    query: '?lab.enableNewAuthflow=false',
    expectedErrors: /\/gone\//,
  });
  const getNextRegistration = async () =>
    (await app.waitForRequest(/\/device\/FIREBASE\//, LAUNCH)).postDataJSON();
  assert.ok((await getNextRegistration()).guestUserRefreshToken);

  await app.getByRole('button', { name: 'Menu' }).click(LAUNCH);
  await app.getByRole('button', { name: /LOGIN/ }).click();
  await app.getByTestId('FORM_EMAIL').fill('robin@velk.example');
  await app.getByTestId('FORM_PASSWORD').fill('Robin-1234');
  const registration = getNextRegistration();
  await app.keyboard.press('Enter');
  assert.equal((await registration).guestUserRefreshToken, undefined);
});

test('on iOS, analytics starts only after the tracking prompt and the consent banner', async journey => {
  const { page, app } = await openDevicePage(journey, '?os=ios&build.ONE_TRUST_ENABLED=true');
  await page.getByText('Permissions and consent').click();
  await page.getByText('Analytics events').click();
  await page.getByRole('button', { name: 'Reinstall the app' }).click();
  const events = page.getByRole('list', { name: 'Analytics events' }).getByRole('listitem');
  const allow = (name: RegExp) =>
    page
      .getByRole('alertdialog', { name })
      .getByRole('button', { name: 'Allow', exact: true })
      .click(LAUNCH);

  const registration = page.waitForResponse(/\/device\/FIREBASE\//, LAUNCH);
  await allow(/notifications/);
  assert.equal((await registration).status(), 200);

  await page.getByRole('radio', { name: 'Background' }).check();
  await page.getByRole('button', { name: 'Open app' }).click();
  await allow(/track/);
  const accept = app.getByRole('button', { name: 'Accept' });
  await accept.waitFor();
  assert.equal(await events.count(), 0);

  await accept.click();
  await events.filter({ hasText: 'setUserId' }).waitFor();
  await app.getByRole('tab', { name: 'BROWSE' }).click();
  await events.filter({ hasText: '{"screen_name":"browse"}' }).waitFor();

  await app.getByRole('button', { name: 'Menu' }).click();
  await app.getByRole('button', { name: 'PRIVACY SETTINGS' }).click();
  await app.getByText('Analytics is on.').waitFor();
});
