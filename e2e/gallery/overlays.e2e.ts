/*
 * Opens an action sheet over the running app shell and closes it by dragging, with Escape and by
 * choosing an option, then checks the toast that the choice brings up. The sheet is opened from
 * inside the page through the global `commands`, which the gallery sets once its shell is shown.
 * Every way of closing ends before the sheet is opened again, so that the `dialog` locator matches
 * one sheet at a time.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type * as sheets from '@/components/shell/ActionSheet';
import type * as navigation from '@/navigation';
import { getBackendUrl } from '../support/backendUrl';
import { openPage } from '../support/openPage';
import { serveFolder } from '../support/serveFolder';

declare global {
  // Types the global for the callbacks of `evaluate`, which are checked here but run in the
  // browser.
  var commands: typeof navigation & typeof sheets;
}

const folder = process.env.GALLERY_FOLDER ?? 'dist/e2e/gallery';

test('an action sheet can be dragged, reports the selection and restores focus; a toast blocks no taps', async journey => {
  const galleryUrl = await serveFolder(folder, await getBackendUrl());
  const page = await openPage(journey, `${galleryUrl}?page=shell`);
  const menuButton = page.getByRole('button', { name: 'Menu' });
  const sheet = page.getByRole('dialog');
  const openSheet = async () => {
    await page.evaluate(() =>
      commands.showActionSheet(commands.ActionSheetSelection, {
        actionSheetTitle: 'Season',
        options: ['First', 'Second', 'Third'].map((label, value) => ({ label, value })),
        onChange: ({ label }: { label: string }) => commands.showToast(`${label} it is`),
      }),
    );
    await sheet.getByText('Third').waitFor();
    // Waits for the opening animation to end.
    await page.waitForTimeout(300);
  };
  // Drags the sheet down by a share of its own height, starting 10 pixels below its top edge.
  const drag = async (share: number) => {
    const box = await sheet.boundingBox();
    assert.ok(box);
    await page.mouse.move(200, box.y + 10);
    await page.mouse.down();
    await page.mouse.move(200, box.y + 10 + box.height * share, { steps: 4 });
    await page.mouse.up();
  };

  // Gives the focus a place to return to. The long timeout covers the start of the app.
  await menuButton.focus({ timeout: 15_000 });
  await openSheet();
  assert.ok(await sheet.evaluate(it => it.contains(document.activeElement)));
  // A quarter of the height is too little to close the sheet. The second drag, of 0.4, closes it.
  await drag(0.25);
  await page.waitForTimeout(500);
  await drag(0.4);
  await sheet.waitFor({ state: 'detached' });

  await openSheet();
  await page.keyboard.press('Escape');
  await sheet.waitFor({ state: 'detached' });
  assert.ok(await menuButton.evaluate(it => it === document.activeElement));

  await openSheet();
  await sheet.getByRole('radio', { name: 'Second' }).click();
  const toast = page.getByText('Second it is');
  await toast.waitFor();
  assert.equal(await sheet.count(), 0);
  await page.getByRole('tab', { name: 'BROWSE' }).click();
  await page.getByRole('tab', { name: 'BROWSE', selected: true }).waitFor();
  await toast.waitFor({ state: 'detached' });
});
