/*
 * Covers signing in from a locked card, registering by form, and signing in through an OpenID page
 * shown in an iframe. The sandbox tests reach the login screen through one helper, while the last
 * test rewrites the realm settings so that OpenID is the only provider. Waits for network traffic
 * are set up before the click that causes it, because Playwright reports only what happens after
 * the wait begins.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { backend } from '../support/backend';
import { button } from '../support/button';
import { byId } from '../support/byId';
import { openApp } from '../support/openApp';

const LAUNCH = { timeout: 15_000 };

async function openSandboxSignIn(journey: Parameters<typeof openApp>[0]) {
  await backend.hidePromotion();
  const app = await openApp(journey, { query: '?realm=vlk.sandbox' });
  await button(app, 'Menu').click(LAUNCH);
  await byId(app, 'LOGIN_BUTTON').click();
  return app;
}

test('a card that needs sign-in leads through it and then opens by itself', async journey => {
  const app = await openApp(journey);
  await button(app, /^A Horse Called Thursday.*Sign in to watch/)
    .first()
    .click(LAUNCH);
  await byId(app, 'NAVIGATE_TO_SIGN_IN_SCREEN').click();

  await app.getByRole('heading', { name: 'LOGIN' }).waitFor();
  await byId(app, 'FORM_EMAIL').fill('robin@velk.example');
  // Enter moves the focus to the password, which is why the next text is typed without naming a
  // field.
  await app.keyboard.press('Enter');
  await app.keyboard.type('Robin-1234');
  await app.keyboard.press('Enter');

  await app.locator('video').first().waitFor(LAUNCH);
  await app
    .getByText(/^A Horse Called Thursday$/i)
    .last()
    .waitFor();
  // The video may not open on top of a login form that is still mounted.
  assert.equal(await app.getByTestId('FORM_EMAIL').count(), 0);
});

test('registration with every kind of field, consent and confirmation', async journey => {
  const app = await openSandboxSignIn(journey);
  const choose = async (testID: string, name: string) => {
    await byId(app, testID).click();
    await app.getByRole('radio', { name }).click();
    // The next step must not start while the sheet still covers the form.
    await app.getByRole('dialog').waitFor({ state: 'detached' });
  };
  await byId(app, 'SIGN_UP_BUTTON').click();
  // Submitting the empty form brings up the errors and moves the focus.
  await byId(app, 'NEXT_BUTTON').click();
  await app.getByRole('alert').getByText('DATE OF BIRTH IS REQUIRED').waitFor();

  // The first invalid field has the focus.
  await app.keyboard.type('Ada');
  assert.equal(await byId(app, 'FORM_FIRSTNAME').inputValue(), 'Ada');
  await byId(app, 'FORM_LASTNAME').fill('Vale');
  await byId(app, 'FORM_PHONENUMBER').fill('2025550123');
  await byId(app, 'FORM_POSTALCODE').fill('99501');
  await button(app, 'Date of Birth').click();
  await app.locator('input[type=date]').fill('1990-03-01');
  await button(app, 'Select').click();
  await choose('FORM_ADMINISTRATIVELEVEL1', 'Alaska');
  await byId(app, 'NEXT_BUTTON').click();

  await byId(app, 'FORM_EMAIL').fill('ada@velk.example');
  await byId(app, 'FORM_PASSWORD').fill('Ada-1815');
  await byId(app, 'FORM_PASSWORDCONFIRM').fill('Ada-1815');
  await byId(app, 'SUBMIT_BUTTON').click();
  await app.getByRole('switch', { name: /I accept/ }).click();
  // Only the promise is kept here; it is awaited after the consent button has sent the form.
  const request = app.waitForRequest(
    sent => sent.method() === 'POST' && sent.url().endsWith('/user'),
  );
  await byId(app, 'CONSENT_SUBMIT_BUTTON').click();

  const body = (await request).postData() ?? '';
  // The body holds converted values: the phone number 2025550123 gains the prefix +1, and Alaska
  // becomes AK. The quotes around AK keep it from matching inside a longer word.
  for (const value of ['1990-03-01', '+12025550123', '"AK"']) assert.ok(body.includes(value), body);
  await app.getByRole('heading', { name: 'CHECK YOUR INBOX' }).waitFor();
});

test('OpenID closes on a denial, and signs in on a code', async journey => {
  const app = await openSandboxSignIn(journey);
  // A frame locator is resolved anew at each use, so this one serves both the denied and the
  // accepted attempt.
  const identityPage = app.frameLocator('iframe[src*="/identity/"]');
  await button(app, 'Continue with Velk Identity').click();
  await identityPage.getByText('Deny access').click();
  // `owner` is the iframe element itself, so this waits for the whole identity page to close.
  await identityPage.owner().waitFor({ state: 'detached' });

  await button(app, 'Continue with Velk Identity').click();
  await identityPage.getByText('kim@velk.example').click();
  await byId(app, 'SKIP_ACCOUNT_LINK').click();
  await app.getByTestId('SKIP_ACCOUNT_LINK').waitFor({ state: 'detached' });
  await button(app, 'Menu').click(LAUNCH);
  await byId(app, 'LOGOUT_BUTTON').waitFor();
});

test('OpenID as the only provider starts over after a failure or a denial', async journey => {
  const provider = { name: 'OPENID_CONNECT', fields: [], openIdClientName: 'Velk Identity' };
  const changes = { authenticationProviders: [provider], fullGuestAccess: 'DISALLOWED' };
  await backend.hidePromotion();
  // Only the first request for the address fails, so Retry can succeed.
  await backend.override({ path: '/openid/Velk Identity/auth-uri', status: 500, times: 1 });
  const app = await openApp(journey, {
    query: '?realm=vlk.sandbox',
    expectedErrors: /auth-uri/,
  });
  // Passes the real settings through with two keys replaced. The app has already started with the
  // original ones, so it needs the reload below to pick these up.
  await app.route(/realm-settings/, async route => {
    const realm = await (await route.fetch()).json();
    await route.fulfill({ json: { ...realm, ...changes } });
  });
  await app.reload();
  await byId(app, 'WELCOME_BUTTON').click(LAUNCH);
  await button(app, /^OK$/i).click();
  await button(app, 'Retry').click();

  const identityPage = app.frameLocator('iframe[src*="/identity/"]');
  const deny = identityPage.getByText('Deny access');
  await deny.waitFor();
  // A denial must request a fresh address by itself. Waiting for that response also keeps the next
  // click from reaching the page that was just denied.
  await Promise.all([app.waitForResponse(/auth-uri/), deny.click()]);
  await identityPage.getByText('kim@velk.example').click();
  await button(app, 'Menu').waitFor(LAUNCH);
});
