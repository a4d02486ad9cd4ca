/*
 * Exercises three uses of the guide: opening a channel from a live programme, following time
 * across midnight, and paging an external schedule. The first finds its programme by the position
 * of the now line, since the schedule depends on the time of the run. The second runs on a
 * controlled clock, so its days and distances can be checked exactly. The third watches the
 * network for the request that scrolling causes.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator } from 'playwright-core';
import { backend } from '../support/backend';
import { openApp } from '../support/openApp';
import { signIn } from '../support/signIn';
import { swipe } from '../support/swipe';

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
  // The event goes straight to the cell, so Playwright neither scrolls the guide nor minds the
  // line that lies over it.
  await liveCell.asElement()?.dispatchEvent('click');
  const watchButton = app.getByRole('dialog').getByRole('button', { name: /watch now/i });
  await watchButton.waitFor();

  // Where there is no room for the description above the button, it scrolls.
  await app.setViewportSize({ width: 390, height: 260 });
  await watchButton.hover();
  // A point 10 pixels above the button, in the middle of the 390-pixel window, lies on the
  // description, which is where the wheel has to turn.
  const { y = 0 } = (await watchButton.boundingBox()) ?? {};
  await app.mouse.move(195, y - 10);
  await app.mouse.wheel(0, 500);
  await app.waitForFunction(() =>
    [...document.querySelectorAll('[role="dialog"] *')].some(node => node.scrollTop > 0),
  );
  await watchButton.click();

  // In a window of this shape, the player opens in full screen.
  await app.setViewportSize({ width: 390, height: 844 });
  await app.getByRole('tab', { name: 'PROGRAM GUIDE' }).waitFor();
  await app.getByRole('tab', { name: /^Dunmore/, selected: true }).waitFor();
});

test('the guide follows a finger over midnight, and the clock through the night', async journey => {
  await backend.hidePromotion();
  const app = await openApp(journey, {
    query: '?realm=vlk.dunmorebl&language=en_US',
    time: new Date(2030, 0, 10, 23, 40).getTime(),
  });
  const timeline = app.getByTestId('EPG_TIMELINE');
  const day = (name: string) => app.getByRole('heading', { name });
  const getPosition = () => timeline.evaluate(node => node.scrollLeft);
  // An element without a box gives NaN. Comparisons with NaN are false, so the check of the
  // minutes below would fail instead of passing by accident.
  const getX = async (target: Locator) => (await target.boundingBox())?.x ?? Number.NaN;
  await signIn(app);
  await app.getByRole('tab').nth(3).click();
  await timeline.waitFor();

  // At the 4 pixels a minute used below, 220 pixels are 55 minutes, enough to carry the guide from
  // 23:40 into the next day. The second swipe takes it back.
  await swipe(app, [350, 500], [-220, -60]);
  await day('FRI, 11TH JAN').waitFor();
  await swipe(app, [150, 500], [220, 0]);
  await day('THU, 10TH JAN').waitFor();
  assert.equal(await app.getByRole('dialog').count(), 0, 'A swipe presses no programme');

  // The format is minutes and seconds, so this is 25 minutes and not 25 hours. The clock moves
  // from 23:40 to 00:05.
  await app.clock.fastForward('25:00');
  await day('FRI, 11TH JAN').waitFor();
  const nowLine = await getX(app.getByTestId('EPG_LIVE_INDICATOR'));
  // The label's parent is measured, and both positions are relative to the window, so the scroll
  // position cancels out in the difference.
  const midnight = await getX(timeline.getByText('12:00 AM', { exact: true }).locator('..'));
  const minutes = (nowLine - midnight) / 4;
  // The clock stands at 00:05 or a little later, and the upper bound leaves almost two minutes for
  // the time that the test itself takes.
  assert.ok(minutes >= 5 && minutes < 7, `The now line is ${minutes} minutes after midnight`);

  // At noon, yesterday leaves the twelve hours of catch-up, and the day selector with it.
  const position = await getPosition();
  await app.clock.fastForward('12:00:00');
  await app.getByText('THU, 10TH JAN').waitFor({ state: 'detached' });
  // The pause gives a late scroll time to happen, so that the comparison after it can notice one.
  await app.evaluate(() => new Promise(resolve => setTimeout(resolve, 500)));
  assert.equal(await getPosition(), position);
});

test('an external guide loads its next page at the end of the list', async journey => {
  await backend.hidePromotion();
  const app = await openApp(journey, { query: '?realm=vlk.sandbox' });
  await app.getByRole('button', { name: 'Player', exact: true }).first().click({ timeout: 15_000 });
  await app.getByText('EVENTS', { exact: true }).scrollIntoViewIfNeeded();
  await app
    .getByRole('button', { name: /^With a schedule/ })
    .last()
    .click();

  await app.getByRole('tab', { name: 'Later' }).click();
  // A heading in the form of a numeric date belongs to the list, so hovering over it puts the
  // mouse where the wheel must turn.
  await app
    .getByRole('heading', { name: /^\d+\/\d+\/\d+$/ })
    .first()
    .hover();
  // The lastSeen parameter sets the request for a further page apart from the first one, and the
  // wait starts before the scroll that triggers it.
  const nextPage = app.waitForResponse(/external-table\/epg.*lastSeen=/);
  await app.mouse.wheel(0, 5000);
  await nextPage;
});
