/*
 * Follows a live match from its line-up to the video, jumps to two goals on the full-screen
 * timeline and returns to live. The positions collected on the way are compared with each other
 * and with the live position noted before the first jump. The backend's clock is moved by hand, so
 * the distance between goals can be worked out from their minutes.
 */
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
  await backend.hidePromotion();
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

  // The first request of a subscription has the time token 0, and only fetches a real one.
  const subscribed = app.waitForRequest(/football_annotations_1801.*[?&]tt=[1-9]/, START);
  await app.getByRole('button', { name: 'Watch Now' }).last().click();
  await Promise.all([waitUntilPlaying(app), subscribed]);
  await backend.playMinutes(2);
  await pressControl(app, 'Enter full screen');
  await app.setViewportSize({ width: 844, height: 390 });
  await pressControl(app, 'Stats');
  await app.getByTestId('footballPanel').getByText('Possession').waitFor(START);

  const timeline = app.getByTestId('footballTimeline');
  const goals = timeline.getByRole('button', { name: /^Goal, / });
  // This goal was scored before the timeline opened.
  await timeline.getByRole('button', { name: /^Goal, 54'/ }).waitFor();
  // Presses a goal, then the caption in its tooltip, and returns the goal's minute with the
  // position that the player sought. Both come from the same label, so the caller can compare
  // match time with stream time.
  async function goToGoal(index: number) {
    const label = await goals.nth(index).getAttribute('aria-label');
    const caption = String(label).replace('Goal, ', '');
    await goals.nth(index).click();
    // The promise is wrapped in an object because evaluateHandle would wait for a bare one, and
    // the seek only comes after the click below. The listener has to be in place before that
    // click.
    const seek = await app.locator('video').evaluateHandle((video: HTMLVideoElement) => ({
      position: new Promise<number>(resolve =>
        video.addEventListener('seeking', () => resolve(video.currentTime), { once: true }),
      ),
    }));
    await app.getByTestId('tooltip').getByText(caption).click();
    await app.getByTestId('tooltip').waitFor({ state: 'detached' });
    const position = await seek.evaluate(({ position }) => position);
    // Passing the target by 0.2 seconds shows that playback goes on after the seek, and the upper
    // bound shows that it didn't land elsewhere.
    await waitForPosition(app, position + 0.2, position + 15);
    // Parsing stops at the first character that isn't a digit, so a caption starting with 54'
    // gives 54.
    return { minute: Number.parseInt(caption, 10), position };
  }

  const livePosition = await getPosition(app);
  const first = await goToGoal(0);
  const second = await goToGoal(1);
  // The backend's stream holds the 52 minutes played so far at 3 seconds each.
  const distance = second.position - first.position;
  // Goals in minutes 20 and 30, for example, must lie 3 * 10 = 30 seconds apart, give or take 2.
  assert.ok(Math.abs(distance - 3 * (second.minute - first.minute)) < 2, `${distance} s apart`);
  const behind = livePosition - first.position;
  // A goal in minute 20 would be 3 * (52 - 20) = 96 seconds behind. The tolerance is wide because
  // the player's live position isn't exactly the end of the stream.
  assert.ok(Math.abs(behind - 3 * (52 - first.minute)) < 40, `${behind} s behind live`);

  await timeline.getByRole('button', { name: 'Player controls' }).click();
  await timeline.getByRole('button', { name: 'Go Live' }).click();
  // Live moves on during the test, so there is no upper limit, and 10 seconds of delay are
  // accepted.
  await waitForPosition(app, livePosition - 10, Number.MAX_VALUE);
  await timeline.getByRole('button', { name: 'Live', exact: true }).waitFor();
  await timeline.getByRole('button', { name: 'Close stats' }).click();
  await timeline.waitFor({ state: 'detached' });
});
