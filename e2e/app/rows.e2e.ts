/*
 * Swipes through the heroes and scrolls one row of cards to its end, in a left-to-right and a
 * right-to-left layout. Both tests run once for each layout and take their labels and direction
 * from its record. The helpers work with the mouse on a screen 390 wide, and wheelTo keeps turning
 * the wheel because its target may not be rendered yet.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator, Page, Route } from 'playwright-core';
import { openApp } from '../support/openApp';

/**
 * `tab` is a position in document order. `forward` is the sign of a horizontal scroll towards
 * later cards: 1 goes right, and -1 in the other record goes left.
 */
const leftToRight = {
  query: '?realm=vlk.ostrel',
  tab: 0,
  forward: 1,
  heroes: ['Watch now', 'All series', 'See the schedule'],
  row: 'NEW THIS WEEK',
  lastCard: /^Over the Glass Pass/,
  retry: 'Retry',
};
const rightToLeft = {
  query: '?realm=vlk.corvel&language=ar_AE',
  tab: 1,
  forward: -1,
  heroes: ['كل المسلسلات', 'شاهد الآن'],
  row: 'الأفلام',
  lastCard: /^عبر ممر الزجاج/,
  retry: 'إعادة المحاولة',
};

/**
 * The drag is centred on the screen: a distance of -180 runs from 285 to 105, and 180 runs from
 * 105 to 285.
 */
async function drag(page: Page, y: number, distance: number) {
  const middle = 195;
  await page.mouse.move(middle - distance / 2, y);
  await page.mouse.down();
  await page.mouse.move(middle + distance / 2, y, { steps: 5 });
  await page.mouse.up();
}

/** Scrolls with the wheel until the target is fully on screen. */
async function wheelTo(page: Page, target: Locator, x: number, y: number) {
  const isInView = async () => {
    // `boundingBox` waits for a missing element, so the visibility, which is answered at once, is
    // asked first.
    const box = (await target.isVisible()) && (await target.boundingBox());
    return box && box.x >= 0 && box.x + box.width <= 390 && box.y > 100 && box.y < 600;
  };
  // Gives up after 150 turns. The pause leaves time for scrolling and rendering before the next
  // look.
  for (let turn = 0; turn < 150 && !(await isInView()); turn++) {
    await page.mouse.wheel(x, y);
    await page.waitForTimeout(100);
  }
  assert.ok(await isInView());
}

for (const { query, tab, forward, heroes, row, lastCard, retry } of [leftToRight, rightToLeft]) {
  test(`heroes swipe, and a row scrolls to its last card: ${query}`, async journey => {
    const app = await openApp(journey, { query });
    await app.getByRole('tab').nth(tab).click({ timeout: 15_000 });

    for (const button of heroes) {
      const hero = app.getByRole('button', { name: button, exact: true });
      await hero.and(app.locator(':visible')).first().waitFor();
      // An element beside the screen still counts as visible, so this waits until the hero has
      // slid in completely.
      await app.waitForFunction(
        node => {
          const { left, right } = (node as Element).getBoundingClientRect();
          return left >= 0 && right <= innerWidth;
        },
        await hero.first().elementHandle(),
      );
      // The finger moves against the reading direction: left for `forward` 1, right for -1.
      await drag(app, 300, -180 * forward);
    }

    const title = app.getByRole('heading', { name: row });
    await wheelTo(app, title, 0, 200);
    await title.evaluate(node => node.scrollIntoView({ block: 'center' }));
    const box = await title.boundingBox();
    // A point 120 below the top of the title lies over the cards, so the horizontal wheel reaches
    // this row.
    await app.mouse.move(195, (box?.y ?? 0) + 120);
    await wheelTo(app, app.getByRole('button', { name: lastCard }).last(), 300 * forward, 0);
  });

  test(`the spinner and then Retry fit at the end of a row: ${query}`, async journey => {
    const app = await openApp(journey, { query, expectedErrors: /400/ });
    // The handler only hands over the route and answers nothing, so the request hangs and the
    // spinner stays until the test fulfils it. It has to be set before the tab opens.
    const nextPage = new Promise<Route>(resolve => app.route(/\/bucket\//, resolve));
    await app.getByRole('tab').nth(tab).click({ timeout: 15_000 });
    const title = app.getByRole('heading', { name: row });
    await app.mouse.move(195, 400);
    await wheelTo(app, title, 0, 200);
    await title.evaluate(node => node.scrollIntoView({ block: 'center' }));
    await app.mouse.move(195, ((await title.boundingBox())?.y ?? 0) + 120);

    // Two levels above the title is the element that also holds the cards, which keeps other rows
    // out of the search.
    const cards = title.locator('../..');
    await wheelTo(app, cards.getByRole('progressbar').locator('> *'), 300 * forward, 0);
    await app.mouse.wheel(300 * forward, 0);
    await (await nextPage).fulfill({ status: 400, json: {} });
    const box = await cards.getByRole('button', { name: retry }).boundingBox();
    // Retry has to fit without further scrolling, although it takes the place of a spinner.
    assert.ok(box && box.x >= 0 && box.x + box.width <= 390);
  });
}
