/*
 * Checks push links, push registration and the order of permissions. The device page has its own
 * controls for notifications, prompts and app state around the app's frame, and openDevicePage
 * returns both sides. The registration tests open the app directly and read its requests instead.
 */
import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import { getBackendUrl } from '../support/backendUrl';
import { openApp } from '../support/openApp';
import { openPage } from '../support/openPage';
import { signIn } from '../support/signIn';

const LAUNCH = { timeout: 15_000 };

/**
 * The caller uses `page` for the controls of the device and `app` for what is on its screen.
 */
async function openDevicePage(journey: TestContext, query = '') {
  const page = await openPage(journey, `${await getBackendUrl()}/${query}`, {
    device: 'tablet',
  });
  return { page, app: page.frameLocator('#screen') };
}

test('a notification opens its link from the foreground, the background and a closed app', async journey => {
  const { page, app } = await openDevicePage(journey);
  await app.getByRole('tab', { name: 'HOME', selected: true }).waitFor(LAUNCH);
  await page.getByText('Push notification').click();

  // Each link leads to another tab than the one before: HOME, BROWSE, SEARCH, BROWSE. A tab left
  // selected by the previous round can therefore not satisfy the wait.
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

// The same test is registered once for each value of the flag.
for (const enableNewAuthflow of [true, false]) {
  test(`the push registration follows the user (flow sign-in: ${enableNewAuthflow})`, async journey => {
    const app = await openApp(journey, {
      query: `?lab.enableNewAuthflow=${enableNewAuthflow}`,
    });
    // Listens from the moment it is called and tells a guest by the presence of
    // `guestUserRefreshToken` in the body. To catch the registration caused by an action, call it
    // before the action and await the result afterwards.
    const isNextRegistrationForGuest = async () =>
      'guestUserRefreshToken' in
      (await app.waitForRequest(/\/device\/FIREBASE\//, LAUNCH)).postDataJSON();
    assert.equal(await isNextRegistrationForGuest(), true);

    const afterSignIn = isNextRegistrationForGuest();
    await signIn(app);
    assert.equal(await afterSignIn, false);

    // The menu button shows that the signed-in app is up, so listening for the next registration
    // starts after the sign-in.
    await app.getByRole('button', { name: 'Menu' }).waitFor(LAUNCH);
    const afterLogOut = isNextRegistrationForGuest();
    await app.evaluate("location.hash = 'ostrel://logout'");
    assert.equal(await afterLogOut, true);
  });
}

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

  // Listening starts before the permission is given, as the answer to the prompt triggers the
  // registration.
  const registration = page.waitForResponse(/\/device\/FIREBASE\//, LAUNCH);
  await allow(/notifications/);
  assert.equal((await registration).status(), 200);

  // The app goes to the background and is opened again before the tracking prompt is answered.
  await page.getByRole('radio', { name: 'Background' }).check();
  await page.getByRole('button', { name: 'Open app' }).click();
  await allow(/track/);
  const accept = app.getByRole('button', { name: 'Accept' });
  await accept.waitFor();
  // `count` reads the list at once without waiting. The visible banner marks the moment: tracking
  // is allowed by now, the consent is not yet given, and no event may have been sent.
  assert.equal(await events.count(), 0);

  await accept.click();
  await events.filter({ hasText: 'setUserId' }).waitFor();
  await app.getByRole('tab', { name: 'BROWSE' }).click();
  await events.filter({ hasText: '{"screen_name":"browse"}' }).waitFor();

  await app.getByRole('button', { name: 'Menu' }).click();
  await app.getByRole('button', { name: 'PRIVACY SETTINGS' }).click();
  await app.getByText('Analytics is on.').waitFor();
});
