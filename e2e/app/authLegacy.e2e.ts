/*
 * Covers email login with a detour to the password reset, and registration with a team, an address
 * and consent. Both tests end on the selected HOME tab, which shows that the user got into the
 * app. Fields are partly filled through the keyboard alone, so the tests also depend on the focus
 * moving to the right field.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { byId } from '../support/byId';
import { openApp } from '../support/openApp';

const LAUNCH = { timeout: 15_000 };

test('login keeps its values over a visit to the password reset', async journey => {
  const app = await openApp(journey, { query: '?realm=vlk.rusk' });
  await byId(app, 'NAVIGATE_TO_SIGN_IN_SCREEN').click(LAUNCH);
  await byId(app, 'LOGIN_OPTION_EMAIL').click();
  await byId(app, 'FORM_EMAIL').fill('robin@velk.example');
  await app.keyboard.press('Enter');
  await app.keyboard.type('Robin-1234');

  await byId(app, 'NAVIGATE_TO_FORGOT_PASSWORD_SCREEN').click();
  await byId(app, 'FORGOT_PASSWORD_TEXT').waitFor();
  await byId(app, 'BACK_BUTTON').click();
  // The reset screen has to be gone before the password field gets a key press.
  await app.getByTestId('FORGOT_PASSWORD_TEXT').waitFor({ state: 'detached' });
  // Nothing is filled in again, so the login succeeds only if both the email and the password were
  // kept.
  await byId(app, 'FORM_PASSWORD').press('Enter');
  await app.getByRole('tab', { name: 'HOME', selected: true }).waitFor(LAUNCH);
});

test('registration with a team, an address and consent signs the user in', async journey => {
  const query = '?realm=vlk.pravo&lab.enableNewAuthflow=false';
  const app = await openApp(journey, { query });
  // The league's teams fit on one page, and the sandbox's clubs need two.
  await app.route(/\/v4\/partition/, route =>
    route.continue({ headers: { ...route.request().headers(), realm: 'vlk.sandbox' } }),
  );
  await byId(app, 'NAVIGATE_TO_SIGN_UP_SCREEN').click(LAUNCH);
  // The second team is on the second page of options.
  await app.getByRole('checkbox', { name: 'Sable Coast' }).scrollIntoViewIfNeeded();
  await app.getByRole('checkbox', { name: 'Yarrow Hill' }).click();

  await byId(app, 'NEXT_BUTTON').click();
  await app.getByRole('alert').getByText('STATE IS REQUIRED').waitFor();
  await byId(app, 'FORM_ADMINISTRATIVELEVEL1').click();
  await app.getByRole('radio', { name: 'Alaska' }).click();
  await app.getByRole('button', { name: 'State: Alaska' }).waitFor();
  await byId(app, 'NEXT_BUTTON').click();
  // With the state chosen, the postal code is the next field to be completed, and the typing below
  // relies on it having the focus.
  await app.getByTestId('FORM_POSTALCODE').and(app.locator(':focus')).waitFor();
  await app.keyboard.type('99501');
  await app.keyboard.press('Enter');

  await byId(app, 'FORM_EMAIL').fill('ada@velk.example');
  await byId(app, 'FORM_PASSWORD').fill('Ada-1815');
  await app.getByText('AT LEAST 4 CHARACTERS').waitFor();
  await byId(app, 'FORM_PASSWORDCONFIRM').fill('Ada-1815');
  await byId(app, 'SUBMIT_BUTTON').click();
  await app.getByRole('switch', { name: /I accept/ }).click();
  // Set up before the click, or the request could be sent before anyone listens.
  const request = app.waitForRequest(/\/user\/$/);
  await byId(app, 'CONSENT_SUBMIT_BUTTON').click();

  // The comparison is strict: exactly one team is sent, by its id. Sable Coast was only scrolled
  // to, so it must not appear.
  assert.deepEqual((await request).postDataJSON().partitionData, { clb: ['yarrow-hill'] });
  await app.getByRole('tab', { name: 'HOME', selected: true }).waitFor(LAUNCH);
});
