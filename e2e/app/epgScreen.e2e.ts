import { test } from 'node:test';
import { backend } from '../support/backend';
import { openApp } from '../support/openApp';
import { signIn } from '../support/signIn';

test('a programme of the guide tab opens its channel, which has the guide below it', async journey => {
  await backend.hidePromotion();
  const app = await openApp(journey, { query: '?realm=vlk.dunmorebl&language=en_US' });
  await signIn(app);
  await app.getByRole('tab').nth(3).click();
  const nowLine = await app.getByTestId('EPG_LIVE_INDICATOR').elementHandle();
  // Once the guide has scrolled to now, the cells under the line are on air.
  const liveCell = await app.waitForFunction(line => {
    const { x } = Object(line).getBoundingClientRect();
    const cells = document.querySelectorAll('[data-testid="EPG_TIMELINE"] [role="button"]');
    return [...cells].find(cell => {
      const { left, right } = cell.getBoundingClientRect();
      return x < window.innerWidth && left < x && x < right + 4;
    });
  }, nowLine);
  await liveCell.asElement()?.dispatchEvent('click');
  await app
    .getByRole('dialog')
    .getByRole('button', { name: /watch now/i })
    .click();

  await app.getByRole('tab', { name: 'PROGRAM GUIDE' }).waitFor();
  await app.getByRole('tab', { name: /^Dunmore/, selected: true }).waitFor();
});

test('an external guide loads its next page at the end of the list', async journey => {
  await backend.hidePromotion();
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
