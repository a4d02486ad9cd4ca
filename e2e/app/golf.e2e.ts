/*
 * Checks a golf leaderboard beside a live video and as a tab of its own. The first test reads the
 * leader's state, lets the backend play on, and expects the open scorecard and the leaderboard to
 * change without a reload. The second scrolls through the whole field and counts the requests this
 * took, which relies on the reset before each test.
 */
import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import { backend } from '../support/backend';
import { openApp } from '../support/openApp';
import { checkSidebar, START, waitUntilPlaying } from '../support/playback';
import { signIn } from '../support/signIn';

beforeEach(async () => {
  await backend.reset();
  await backend.hidePromotion();
});

test('a fan follows the leader hole by hole beside and below the live video', async journey => {
  const app = await openApp(journey, { query: '?realm=vlk.lintor' });
  await signIn(app);
  // The tab holds the same tournament under another key, and must not take the video's updates.
  await app.getByRole('tab', { name: /leader board/i }).click(START);
  await app.getByText('Eivind Thorsen').waitFor(START);
  await app.getByRole('tab', { name: /home/i }).click();
  await app
    .getByRole('button', { name: /Classic: round 3.*Live$/ })
    .first()
    .click(START);
  await waitUntilPlaying(app);

  await checkSidebar(app, 'Eivind Thorsen');

  // The leader has finished six holes at this point, which makes hole 7 the one to watch.
  await app.getByRole('button', { name: /^Pos 1, Eivind Thorsen.*Thru 6/ }).click();
  await app.getByRole('button', { name: 'Round 1', exact: true }).click();
  await app.getByRole('radio', { name: 'Round 3' }).click();
  // The exact name has no score in it, so the hole is still unplayed. After the backend has moved
  // on, the same button must carry a score.
  await app.getByRole('button', { name: 'Hole 7', exact: true }).waitFor();

  await backend.playMinutes(15);
  await app.getByRole('button', { name: /^Hole 7, Score \d/ }).waitFor();
  await app.getByRole('button', { name: /Eivind Thorsen.*Thru 7/ }).waitFor();
});

test('the leaderboard tab pages through the whole field, and shows win probabilities', async journey => {
  const app = await openApp(journey, { query: '?realm=vlk.lintor' });
  await signIn(app);
  await app.getByRole('tab', { name: /leader board/i }).click(START);
  const list = app.getByTestId('golfLeaderboard').last();
  await list.getByText('Thorsen').waitFor(START);
  // Each poll scrolls another 600 pixels and then looks for a player whose position is WD.
  // Scrolling inside the condition lets the list load page after page without knowing its height.
  await app.waitForFunction(
    element => {
      element?.scrollBy(0, 600);
      return element?.querySelector('[aria-label^="Pos WD"]');
    },
    await list.elementHandle(),
    START,
  );
  // One request more or fewer would mean that a page was fetched twice or left out.
  assert.equal((await backend.queries('/external-table/golf/leaderboard/current')).length, 7);

  await app.getByRole('tab', { name: 'WIN PROBABILITY' }).click();
  await app.getByRole('button', { name: /^Pos 1, Eivind Thorsen, Win [\d.]+%/ }).waitFor();
});
