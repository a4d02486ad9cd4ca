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
