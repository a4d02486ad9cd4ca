/*
 * Opens the drawer by button and by touch, and checks that it closes again on Escape and after a
 * choice. The first test keeps one app open throughout, so each step must leave the drawer hidden
 * for the next one.
 */
import { test } from 'node:test';
import { openApp } from '../support/openApp';

test('the drawer opens screens, and shows an alert when offline', async journey => {
  const app = await openApp(journey, { expectedErrors: /ERR_INTERNET_DISCONNECTED/ });
  const drawer = app.getByRole('navigation');
  const openDrawer = () => app.getByRole('button', { name: 'Menu' }).click();

  await app.getByRole('tab', { name: 'HOME', selected: true }).waitFor({ timeout: 15_000 });
  await openDrawer();
  await drawer.waitFor();
  await app.keyboard.press('Escape');
  await drawer.waitFor({ state: 'hidden' });

  await openDrawer();
  await drawer.getByRole('button', { name: 'PREFERENCES' }).click();
  await drawer.waitFor({ state: 'hidden' });
  await app.getByRole('button', { name: 'Back' }).first().click();

  await app.context().setOffline(true);
  // The app has to notice the lost connection before the drawer is used, or HISTORY could be
  // pressed while it still believes it is online.
  await app.getByText('NO INTERNET CONNECTION DETECTED').first().waitFor();
  await openDrawer();
  await drawer.getByRole('button', { name: 'HISTORY' }).click();
  await app.getByRole('alertdialog', { name: 'Offline' }).getByRole('button').click();
});

test('an edge swipe opens the drawer', async journey => {
  const app = await openApp(journey);
  await app.getByRole('tab', { name: 'HOME', selected: true }).waitFor({ timeout: 15_000 });
  // Playwright's mouse sends no touch events, so the swipe goes through the DevTools protocol,
  // which needs a Chromium browser.
  const cdp = await app.context().newCDPSession(app);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...xs: number[]) =>
    cdp.send('Input.dispatchTouchEvent', { type, touchPoints: xs.map(x => ({ x, y: 400 })) });

  await touch('touchStart', 4);
  // Thirteen moves of 20 pixels take the finger from x = 4 to x = 264.
  for (let x = 24; x <= 264; x += 20) await touch('touchMove', x);
  await touch('touchEnd');
  await app.getByRole('navigation').waitFor();
});
