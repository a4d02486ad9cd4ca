import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page, Route } from 'playwright-core';
import { openApp } from '../support/openApp';
import { START } from '../support/playback';
import { signIn } from '../support/signIn';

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
  await app.route('**/user/preferences', route => void held.push(route), { times: 1 });
  await wifiOnly.click();
  await press(app, 'Back');
  const guestCheckIn = app.waitForResponse('**/login/guest/checkin', START);
  await openFromMenu(app, 'LOGOUT');
  await guestCheckIn;
  assert.equal(held[0]?.request().method(), 'PUT');
  await held[0].continue();

  await app
    .getByTestId('SPLASH_SCREEN')
    .last()
    .waitFor({ state: 'detached', ...START });
  await signIn(app, 'Sam');
  await openFromMenu(app, 'PREFERENCES');
  assert.equal(await wifiOnly.isChecked(), false);
  await press(app, 'Back');
  await openFromMenu(app, 'ACCOUNT');
  await press(app, 'Profile');
  await app.getByText('sam@velk.example').waitFor();
});

test('a log-out reaches the app in another tab', async journey => {
  const app = await openApp(journey);
  await signIn(app, 'Robin');
  await press(app, 'Menu');
  await app.getByRole('button', { name: 'LOGOUT' }).waitFor(START);

  const otherTab = await app.context().newPage();
  await otherTab.goto(app.url());
  await press(otherTab, 'Menu');
  await Promise.all([app.waitForEvent('load', START), press(otherTab, 'LOGOUT')]);
  await press(app, 'Menu');
  await app.getByRole('button', { name: 'LOGIN' }).waitFor();
});
