import { test } from 'node:test';
import { openApp } from '../support/openApp';

test('the drawer leads on, and offline the app says so', async journey => {
  const app = await openApp(journey, { expectedErrors: /ERR_INTERNET_DISCONNECTED|\/gone\// });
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
  await app.getByText('NO INTERNET CONNECTION DETECTED').first().waitFor();
  await openDrawer();
  await drawer.getByRole('button', { name: 'HISTORY' }).click();
  await app.getByRole('alertdialog', { name: 'Offline' }).getByRole('button').click();
});

test('a finger that comes in from the edge draws the drawer along', async journey => {
  const app = await openApp(journey, { expectedErrors: /\/gone\// });
  await app.getByRole('tab', { name: 'HOME', selected: true }).waitFor({ timeout: 15_000 });
  const hand = await app.context().newCDPSession(app);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...xs: number[]) =>
    hand.send('Input.dispatchTouchEvent', { type, touchPoints: xs.map(x => ({ x, y: 400 })) });

  await touch('touchStart', 4);
  for (let x = 24; x <= 264; x += 20) await touch('touchMove', x);
  await touch('touchEnd');
  await app.getByRole('navigation').waitFor();
});
