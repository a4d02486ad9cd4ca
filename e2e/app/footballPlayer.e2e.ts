import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import { backend } from '../support/backend';
import { openApp } from '../support/openApp';
import {
  getPosition,
  pressControl,
  START,
  waitForPosition,
  waitUntilPlaying,
} from '../support/playback';
import { signIn } from '../support/signIn';

beforeEach(() => backend.reset());

test('a fan opens a match, sees its line-up, and goes to a goal and back to live', async journey => {
  await backend.override({ path: '/promo-notification', status: 204 });
  const app = await openApp(journey, { query: '?realm=vlk.tarn' });
  await signIn(app);
  await app.getByRole('tab', { name: /matches/i }).click(START);
  await app
    .getByRole('button', { name: /Kelder Harbour/ })
    .first()
    .click(START);
  await app.getByRole('tab', { name: 'LINE-UP' }).click(START);
  await app
    .getByRole('img', { name: /^\d+ .*, Goal/ })
    .first()
    .waitFor();

  await app.getByRole('button', { name: 'Watch Now' }).last().click();
  await waitUntilPlaying(app);
  await pressControl(app, 'Enter full screen');
  await app.setViewportSize({ width: 844, height: 390 });
  await pressControl(app, 'Stats');
  await app.getByTestId('footballPanel').getByText('Possession').waitFor(START);

  const timeline = app.getByTestId('footballTimeline');
  const goal = timeline.getByRole('button', { name: /^Goal, / }).first();
  const minute = Number(/\d+/.exec((await goal.getAttribute('aria-label')) ?? '')?.[0]);
  const livePosition = await getPosition(app);
  await goal.click();
  await app.getByTestId('tooltip').getByText(`${minute}' `).click();
  // The backend replays the 52 minutes so far at 3 seconds each.
  const goalPosition = livePosition - 3 * (52 - minute);
  await waitForPosition(app, goalPosition - 40, goalPosition + 15);
  assert.ok((await getPosition(app)) < livePosition - 60);

  await app.getByTestId('tooltip').waitFor({ state: 'detached' });
  await timeline.getByRole('button', { name: 'Player controls' }).click();
  await timeline.getByRole('button', { name: 'Go Live' }).click();
  await waitForPosition(app, livePosition - 10, Number.MAX_VALUE);
  await timeline.getByRole('button', { name: 'Close stats' }).click();
  await timeline.waitFor({ state: 'detached' });
});
