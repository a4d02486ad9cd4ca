/*
 * Follows one viewer through the player section: from an event that is still counting down to a
 * later event, whose calendar file is downloaded and read, and on to a live event whose chat has
 * to load. The steps share one page, so each starts where the one before it ended.
 */
import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { test } from 'node:test';
import { openPlayerSection } from '../support/playback';

test('from a countdown, a related event is added to the calendar and a live one has a chat', async journey => {
  const app = await openPlayerSection(journey);
  // Takes the last match, because a name can occur more than once on the page and a click needs a
  // single target.
  const press = (name: string | RegExp) => app.getByRole('button', { name }).last().click();

  await app.getByText('EVENTS', { exact: true }).scrollIntoViewIfNeeded();
  await press(/^Live in a minute/);
  await app.getByRole('timer').waitFor();

  await press(/^The day after tomorrow/);
  await app.getByRole('heading', { name: 'The day after tomorrow' }).waitFor();
  await press('Add to Calendar');
  // The wait for the download starts before the click, so a download that begins at once is not
  // missed.
  const [download] = await Promise.all([app.waitForEvent('download'), press('Add event')]);
  assert.match(
    await readFile(await download.path(), 'utf8'),
    /DTEND:\d{8}T\d{6}Z\r\nSUMMARY:The day after tomorrow\r\nLOCATION:Kaldre village square/,
  );
  await press('Add to Calendar');
  await press('Delete event');

  await press(/^Live after an ad/);
  await app.getByRole('tab', { name: 'CHAT' }).click();
  await app.frameLocator('iframe[src*="/xeo/"]').getByText('Welcome, everyone').waitFor();
});
