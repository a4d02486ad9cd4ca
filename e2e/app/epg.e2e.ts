/*
 * Scrolls and drags the programme guide in a left-to-right and a right-to-left language, then
 * measures whether a cell lines up with its time mark and its channel. The helpers take plain
 * pixel distances, and the test mirrors the horizontal ones through a direction of 1 or -1. The
 * alignment is measured last, after the guide has moved both ways.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { openApp } from '../support/openApp';

async function getBox(target: Locator) {
  const box = await target.boundingBox();
  assert.ok(box, 'The element is not rendered');
  return box;
}

/**
 * In a right-to-left element scrollLeft runs from 0 into negative numbers, so the absolute value
 * lets both languages share one threshold.
 */
async function waitForScroll(timeline: Locator, distance: number) {
  const node = await timeline.elementHandle();
  await timeline
    .page()
    .waitForFunction(([it, x]) => Math.abs(Object(it).scrollLeft) >= Number(x), [node, distance]);
}

async function drag(page: Page, [x, y]: [number, number], [right, down]: [number, number]) {
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + right, y + down, { steps: 8 });
  // Without a pause, the release would glide by a distance that depends on the machine's speed.
  await page.evaluate(() => new Promise(resolve => setTimeout(resolve, 100)));
  await page.mouse.up();
}

for (const [language, direction] of [
  ['en_US', 1],
  ['ar_AE', -1],
] as const) {
  test(`the guide stays aligned under wheel and mouse drag in ${language}`, async journey => {
    const app = await openApp(journey, { query: `?realm=vlk.corvel&language=${language}` });
    const timeline = app.getByTestId('EPG_TIMELINE');
    await timeline.waitFor({ timeout: 15_000 });
    const { y } = await getBox(timeline);

    await app.mouse.move(200, y + 100);
    // A wheel turn of 1500 moves the English guide forward, and -1500 does the same for the Arabic
    // one.
    await app.mouse.wheel(1500 * direction, 0);
    await waitForScroll(timeline, 1500);
    const distance = await timeline.evaluate(node => Math.abs(node.scrollLeft));
    await drag(app, [200, y + 100], [-100 * direction, 0]);
    // The drag covers 100 pixels and 90 are required, which leaves some slack for the start of the
    // gesture.
    await waitForScroll(timeline, distance + 90);

    await drag(app, [200, y + 150], [0, -150]);
    assert.ok((await getBox(timeline)).y < y - 100, 'A vertical drag scrolls the page');
    // The x is 45 in English and 345 in Arabic, so the drag begins on the side where that language
    // has its channels. The two vertical drags add up to 250 pixels, of which at least 220 must
    // show.
    await drag(app, [195 - 150 * direction, y + 150], [0, -100]);
    assert.ok((await getBox(timeline)).y < y - 220, 'So does a drag on the channels');

    // A programme that starts on a half hour begins at that mark, in the row of its channel.
    const cells = timeline.getByRole('button', { name: /, Corvel News, / });
    const cell = await cells.last().elementHandle();
    assert.ok(cell);
    // The start time is the part of the label between the channel's name and the last " - ".
    const start = /, Corvel News, (.+) - /.exec((await cell.getAttribute('aria-label')) ?? '')?.[1];
    // The mark may begin with an invisible right-to-left character, which the label's time doesn't
    // need to have.
    const mark = timeline.getByText(new RegExp(`^\u200F?${start}$`));
    const logo = app.getByRole('button', { name: 'Corvel News', exact: true });
    // All three boxes are read in one call, so no scrolling can happen between the measurements.
    const offsets = await cell.evaluate(
      (node, [markNode, logoNode, edge]) => {
        const [own, marks, logos] = [node, markNode, logoNode].map(it =>
          Object(it).getBoundingClientRect(),
        );
        return [own[String(edge)] - marks[String(edge)], own.top - logos.top];
      },
      [await mark.elementHandle(), await logo.elementHandle(), direction > 0 ? 'left' : 'right'],
    );
    // The cell sits 2 pixels inside its slot. From the left edge that is +2, and from the right
    // edge, which is used for Arabic, it is -2. The distance from the top of the logo is 2 in
    // both.
    assert.deepEqual(offsets.map(Math.round), [2 * direction, 2]);
  });
}
