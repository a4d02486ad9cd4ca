import { test } from 'node:test';
import { backend } from '../support/backend';
import { openApp } from '../support/openApp';
import { signIn } from '../support/signIn';

test('a programme of the guide tab opens its channel, which has the guide below it', async journey => {
  await backend.override({ path: '/promo-notification', body: { promoNotifications: [] } });
  const app = await openApp(journey, { query: '?realm=vlk.dunmorebl&language=en_US' });
  await signIn(app);
  await app.getByRole('tab').nth(3).click();
  // The timeline starts twelve hours ago, and the cells of the coming hours render after the scroll.
  const timeline = app.getByTestId('EPG_TIMELINE');
  await app.waitForFunction(node => Object(node).scrollLeft > 2800, await timeline.elementHandle());
  await timeline.getByRole('button').first().dispatchEvent('click');
  await app
    .getByRole('dialog')
    .getByRole('button', { name: /watch now/i })
    .click();

  await app.getByRole('tab', { name: 'PROGRAM GUIDE' }).waitFor();
  await app.getByRole('tab', { name: /^Dunmore/, selected: true }).waitFor();
});

test('an external guide loads its next page at the end of the list', async journey => {
  await backend.override({ path: '/promo-notification', body: { promoNotifications: [] } });
  const app = await openApp(journey, { query: '?realm=vlk.sandbox', expectedErrors: /\/gone\// });
  await app.getByRole('button', { name: 'Player', exact: true }).first().click({ timeout: 15_000 });
  await app.getByText('EVENTS', { exact: true }).scrollIntoViewIfNeeded();
  await app
    .getByRole('button', { name: /^With a schedule/ })
    .last()
    .click();

  await app.getByRole('tab', { name: 'Later' }).click();
  await app
    .getByRole('heading', { name: /^\d+\/\d+\/\d+$/ })
    .first()
    .hover();
  const nextPage = app.waitForResponse(/external-table\/epg.*lastSeen=/);
  await app.mouse.wheel(0, 5000);
  await nextPage;
});
