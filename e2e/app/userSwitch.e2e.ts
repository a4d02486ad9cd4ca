/*
 * Switches users and opens second tabs to check what is kept, dropped or shared between them. Tabs
 * made in one browser context share cookies and storage, so both belong to the same session. The
 * tests hold back chosen requests to force an order of events that would otherwise depend on luck,
 * and release them once the other side has reached the wanted point.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page, Route } from 'playwright-core';
import { openApp } from '../support/openApp';
import { START } from '../support/playback';
import { signIn } from '../support/signIn';

/**
 * Screens below the current one can hold a button of the same name, so the last visible match is
 * pressed.
 */
const press = (app: Page, name: string) =>
  app.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click(START);

async function openFromMenu(app: Page, name: string) {
  await press(app, 'Menu');
  await press(app, name);
}

test('the next user sees nothing of the last one, whose response arrives after the log-out', async journey => {
  const query = '?realm=vlk.brae&lab.D2G=true';
  const app = await openApp(journey, { query });
  const wifiOnly = app.getByRole('switch', { name: /wi-?fi/i });
  await signIn(app, 'Robin');
  await openFromMenu(app, 'PREFERENCES');
  const held: Route[] = [];
  // The request is stored without an answer and so stays open. With `times: 1` only this one is
  // held, and the preferences of the next user pass freely.
  await app.route('**/user/preferences', route => void held.push(route), { times: 1 });
  await wifiOnly.click();
  await press(app, 'Back');
  // The wait is set up before the log-out that causes the check-in.
  const guestCheckIn = app.waitForResponse('**/login/guest/checkin', START);
  await openFromMenu(app, 'LOGOUT');
  await guestCheckIn;
  assert.equal(held[0]?.request().method(), 'PUT');
  // Robin's change is let through only after the guest has checked in, so its response meets an
  // app without Robin.
  await held[0].continue();

  await app
    .getByTestId('SPLASH_SCREEN')
    .last()
    .waitFor({ state: 'detached', ...START });
  await signIn(app, 'Sam');
  await openFromMenu(app, 'PREFERENCES');
  // The switch that Robin clicked has to be off for Sam.
  assert.equal(await wifiOnly.isChecked(), false);
  await press(app, 'Back');
  await openFromMenu(app, 'ACCOUNT');
  await press(app, 'Profile');
  await app.getByText('sam@velk.example').waitFor();
});

test('a closed cookie notice returns for another user only', async journey => {
  const app = await openApp(journey, { query: '?realm=vlk.corvel' });
  const notice = app.getByText(/cookies/).filter({ visible: true });
  await notice.waitFor(START);
  await press(app, 'Close');
  await notice.waitFor({ state: 'detached' });
  await app.reload();
  await app.getByRole('button', { name: 'Menu' }).waitFor(START);
  // `count` does not wait, so the menu button is awaited first as a sign that the app is up again.
  assert.equal(await notice.count(), 0);
  await signIn(app);
  await notice.waitFor(START);
});

test('a log-out reaches the app in another tab', async journey => {
  const app = await openApp(journey);
  await signIn(app, 'Robin');
  await press(app, 'Menu');
  await app.getByRole('button', { name: 'LOGOUT' }).waitFor(START);

  const otherTab = await app.context().newPage();
  await otherTab.goto(app.url());
  await press(otherTab, 'Menu');
  // Listening has to start before the log-out, since the first tab reloads in response to it.
  await Promise.all([app.waitForEvent('load', START), press(otherTab, 'LOGOUT')]);
  await press(app, 'Menu');
  await app.getByRole('button', { name: 'LOGIN' }).waitFor();
});

test('two tabs whose token has expired renew it once', async journey => {
  const app = await openApp(journey, { expectedErrors: /401/ });
  await signIn(app, 'Robin');
  const otherTab = await app.context().newPage();
  await otherTab.goto(app.url());
  // Both tabs stop one step before the profile, so its request is sent when the test wants it.
  for (const tab of [app, otherTab]) await openFromMenu(tab, 'ACCOUNT');

  const context = app.context();
  let expired: string | undefined;
  await context.route('**/user/profile', (route, request) => {
    const { authorization } = request.headers();
    // The first request fixes which token counts as expired. Any request with that token gets a
    // 401, from whichever tab, and one with a new token goes through.
    expired ??= authorization;
    return authorization === expired ? route.fulfill({ status: 401, json: {} }) : route.continue();
  });
  const otherRejection = otherTab.waitForResponse('**/user/profile', START);
  let refreshCount = 0;
  // The renewal is held until the other tab has been rejected too, so both tabs need a new token
  // at the same time.
  await context.route('**/token/refresh', async route => {
    refreshCount += 1;
    await otherRejection;
    await route.continue();
  });

  const refresh = app.waitForRequest('**/token/refresh', START);
  await press(app, 'Profile');
  // The renewal of the first tab is under way before the second tab asks for the profile.
  await refresh;
  await press(otherTab, 'Profile');
  for (const tab of [app, otherTab]) await tab.getByText('robin@velk.example').waitFor(START);
  // A tab that renewed the token on its own would bring the count to 2.
  assert.equal(refreshCount, 1);
});
