/*
 * Walks through the account menus as a signed-in user: one test links a TV by PIN and then deletes
 * the account, the other picks a team and switches the language. Both reset the backend before
 * opening the app and signing in, since both change account data. Most steps are clicks or waits
 * that block until their element appears, so a missing screen fails the test by timeout.
 */
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { backend } from '../support/backend';
import { openApp } from '../support/openApp';
import { signIn } from '../support/signIn';

/**
 * A string name matches as a case-insensitive substring, and the click throws if several buttons
 * match, so the name must be unique on screen.
 */
const press = (app: Page, name: string) =>
  app.getByRole('button', { name }).click({ timeout: 15_000 });

async function openFromMenu(app: Page, name: string) {
  await app.getByTestId('SIDE_MENU_BUTTON').click({ timeout: 15_000 });
  // Scoped to the drawer, so a button of the same name on the screen behind it cannot match.
  await app.getByRole('navigation').getByRole('button', { name }).click();
}

test('a user signs a TV in, then deletes the account', async journey => {
  await backend.reset();
  const app = await openApp(journey, { expectedErrors: /\/pin\/redeem/ });
  const waitForFirstBox = () => app.locator('[aria-label="PIN 1 / 6"]:focus').waitFor();
  await signIn(app);

  await openFromMenu(app, 'ACCOUNT');
  await press(app, 'Sign in on TV');
  await waitForFirstBox();
  await app.keyboard.type('12345x');
  await app.getByRole('alert').getByText('The code is incorrect').waitFor();
  // Keyboard input goes to whatever has the focus, so the rejected code must have returned it to
  // the first box.
  await waitForFirstBox();
  // Inserted in one go without key presses, as a paste would be, and with a space that the six
  // boxes have to drop.
  await app.keyboard.insertText('123 456');
  await app.getByText('You are now signed in on your TV').waitFor();

  await openFromMenu(app, 'ACCOUNT');
  await press(app, 'Delete Account');
  await press(app, 'Next');
  await app.getByRole('switch', { name: 'I have canceled my subscription' }).click();
  await app.getByRole('switch', { name: 'I understand' }).click();
  await press(app, 'Confirm');
  await app.getByTestId('ACCOUNT_SCREEN').waitFor({ state: 'detached' });
  await press(app, 'Menu');
  await app.getByRole('button', { name: 'LOGIN' }).waitFor();
});

test('a user chooses a team after signing in, and changes the language', async journey => {
  await backend.reset();
  const app = await openApp(journey, { query: '?realm=vlk.pravo' });
  await signIn(app);

  await app.getByRole('checkbox', { name: 'Copperhill' }).click({ timeout: 15_000 });
  await app.getByRole('checkbox', { name: 'Vardin Kites' }).click();
  await press(app, 'Next');
  await press(app, 'Save');

  await openFromMenu(app, 'PREFERENCES');
  await press(app, 'Application');
  await app.getByRole('radio', { name: 'Spanish' }).click();
  await press(app, 'Yes');

  await app.getByRole('tab', { name: 'INICIO' }).waitFor({ timeout: 15_000 });
  await openFromMenu(app, 'CUENTA');
  await press(app, 'Perfil');
  await app.getByText('robin@velk.example').waitFor();
  await press(app, 'Team');
  // Still checked after the change of language, so the choice was saved.
  await app.getByRole('checkbox', { name: 'Vardin Kites', checked: true }).waitFor();
});
