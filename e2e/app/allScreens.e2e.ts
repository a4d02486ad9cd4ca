import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import type { Page } from 'playwright-core';
import { Screens } from '@/config/screens';
import { audit } from '../support/audit';
import { openApp } from '../support/openApp';
import { makeVisit, tours } from '../support/tours';

/** axe skips the colours of a sheet that is still below the window's edge. */
const waitForSheets = (app: Page) =>
  app.waitForFunction(() =>
    Array.from(document.querySelectorAll('[role=dialog]')).every(
      dialog => dialog.getBoundingClientRect().bottom <= innerHeight + 1,
    ),
  );

/** Text that is fading has too little contrast for a moment, so only lasting findings count. */
async function findLastingFaults(app: Page) {
  await waitForSheets(app);
  let faults = await audit(app);
  for (let retry = 0; retry < 4 && faults.length > 0; retry++) {
    if (faults.some(fault => fault.startsWith('missing label'))) break;
    await app.waitForTimeout(500);
    faults = await audit(app);
  }
  return faults;
}

// A tour spends much of its time waiting for splashes and streams, so two run side by side.
describe('every screen has its labels and is accessible', { concurrency: 2 }, () => {
  for (const [name, { query, arrival, round }] of Object.entries(tours)) {
    test(`the ${name} tour`, async journey => {
      const app = await openApp(journey, { query });
      const audited = new Set<string>();
      for (const visit of [...arrival, ...round]) {
        await makeVisit(app, visit);
        // A tour passes some screens again on its way back.
        const view = `${visit.screen} ${visit.content}`;
        if (audited.has(view)) continue;
        audited.add(view);
        const faults = await findLastingFaults(app);
        assert.ok(faults.length === 0, [`On ${visit.screen}:`, ...faults].join('\n'));
      }
    });
  }
});

test('the audit reports missing labels, unnamed controls and faint text', async journey => {
  const app = await openApp(journey, { query: '?realm=vlk.rusk' });
  await makeVisit(app, { screen: Screens.WELCOME, content: 'Rodeo and the open range', steps: [] });
  await app.setContent(`<html lang="en"><title>Faults</title>
    <p>__##gone##__</p>
    <button aria-label="Film, addToFavourites"></button>
    <div role="button" tabindex="0"></div>
    <button aria-label="Close"><p>Title</p><p>Description</p></button>
    <p style="color: #999">Faint</p>`);

  assert.deepEqual((await audit(app)).map(fault => fault.split(/: </)[0]).sort(), [
    'aria-command-name',
    'color-contrast',
    'label-content-name-mismatch',
    'missing label: Film, addToFavourites',
    'missing label: __##gone##__',
  ]);
});
