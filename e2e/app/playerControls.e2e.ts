/*
 * Works the player's controls with mouse, touch and keyboard, and breaks the network, the beacon
 * and a subtitle file under it. Each test gets its film from openFilm, paused at the start, and
 * presses Play when it needs a moving picture. Positions are checked as ranges while the video
 * runs, since time passes between an action and its check.
 */
import assert from 'node:assert/strict';
import { beforeEach, type TestContext, test } from 'node:test';
import { backend } from '../support/backend';
import {
  control,
  openPlayerSection,
  START,
  waitForControls,
  waitForPosition,
  waitUntilPlaying,
} from '../support/playback';

const BEACON = '**/beacon/prod';

beforeEach(() => backend.reset());

/** Opens a film in a browser that refuses to autoplay it, so that the controls stay. */
async function openFilm(journey: TestContext) {
  // The pattern covers the failures provoked in all the tests below, as they share this function.
  const expectedErrors = /\/beacon\/|fr\.vtt|ERR_INTERNET_DISCONNECTED/;
  const app = await openPlayerSection(journey, expectedErrors);
  // The replacement serves one call: it puts the real `play` back, then rejects as a browser does
  // without a user gesture. The later press on Play therefore works. It has to be in place before
  // the film opens.
  await app.evaluate(() => {
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = () => {
      HTMLMediaElement.prototype.play = play;
      return Promise.reject(new DOMException('No user gesture', 'NotAllowedError'));
    };
  });
  await app
    .getByRole('button', { name: /^Chapters and languages/ })
    .first()
    .click();
  await control(app, 'Play').waitFor(START);
  return app;
}

test('the scrubber and the settings drive the video, and the controls fade', async journey => {
  const app = await openFilm(journey);
  const choose = async (page: RegExp, option: string | RegExp) => {
    await control(app, 'Settings').click();
    await control(app, page).click();
    await app.getByRole('radio', { name: option }).click();
  };

  const slider = app.getByRole('slider');
  // The mouse works in page coordinates, so the drag needs the measured place and width of the
  // track.
  const track = await slider.boundingBox();
  assert.ok(track);
  await slider.hover();
  await app.mouse.down();
  // This point is 25/64 of the way along. On a film of about 64 seconds that is second 25, hence
  // the range of 24 to 26 below.
  await app.mouse.move(track.x + (track.width * 25) / 64, track.y, { steps: 3 });
  // The text has to appear during the drag, so it is awaited before the mouse button is released.
  await app.getByText('The ridge', { exact: true }).waitFor();
  await app.mouse.up();
  await waitForPosition(app, 24, 26);

  await choose(/Subtitles/, 'English');
  const cue = app.getByText('You could hear the snow settle');
  await cue.waitFor();
  // The side panel is as wide as a turned phone needs it, and the subtitles keep beside it.
  await control(app, 'Enter full screen').click();
  await control(app, 'Information').click();
  const panel = app.getByTestId('videoSidebar').getByRole('dialog');
  assert.equal(Math.round((await panel.boundingBox())?.width ?? 0), 390);
  await app.setViewportSize({ width: 844, height: 390 });
  // Boxes measured before the page has taken on the new size would belong to the old layout.
  await app.waitForFunction(() => innerWidth === 844);
  const [panelBox, cueBox] = [await panel.boundingBox(), await cue.boundingBox()];
  // The right edge of the cue may touch the left edge of the panel but not pass it.
  assert.ok(panelBox && cueBox && cueBox.x + cueBox.width <= panelBox.x);
  await panel.getByRole('button', { name: 'Close' }).click();
  await control(app, 'Exit full screen').click();
  await app.setViewportSize({ width: 390, height: 844 });

  await choose(/Playback Speed/, /1\.5×/);
  await app.waitForFunction(() => document.querySelector('video')?.playbackRate === 1.5);
  // Once the focus is back on the settings button, it can no longer be taken from the slider
  // between the key presses below.
  await app.waitForFunction(() => document.activeElement?.ariaLabel === 'Settings');
  // One press goes back ten seconds, from about 25 to 15. The film is still paused, so Home can be
  // checked for exactly 0.
  await slider.press('ArrowLeft');
  await waitForPosition(app, 14, 16);
  await slider.press('Home');
  await waitForPosition(app, 0, 0);

  await control(app, 'Play').click();
  await waitForPosition(app, 1, 64);
  // The controls stay while the mouse is on them.
  await app.mouse.move(0, 800);
  await waitForControls(app, false);
  await control(app, 'Player controls').tap();
  await waitForControls(app, true);
  await waitForControls(app, false);
  await app.mouse.move(track.x, track.y - 80);
  await waitForControls(app, true);

  // A key, even a held one, does not press a faded control that was clicked before, but shows it.
  await control(app, 'Add to Favorites').click();
  await app.mouse.move(0, 800);
  await waitForControls(app, false);
  await app.keyboard.down('Enter');
  await waitForControls(app, true);
  // A second `down` without an `up` in between counts as the repeat of a held key.
  await app.keyboard.down('Enter');
  await app.keyboard.up('Enter');
  // Had either key event pressed the button, its name would be back to the one for adding.
  assert.ok(await control(app, 'Remove from Favorites').isVisible());
});

test('playback continues where it was after a loss of network and after a refusal', async journey => {
  const app = await openFilm(journey);
  // Two steps of ten seconds lead to 20 while the film is paused, so reaching 20.5 below shows
  // that it plays.
  await control(app, 'Forward 10 seconds').click();
  await control(app, 'Forward 10 seconds').click();
  await control(app, 'Play').click();
  await waitForPosition(app, 20.5, 40);

  await app.context().setOffline(true);
  await app.getByTestId('playerView').waitFor({ state: 'detached' });
  // The refusal is set up while the app is still offline, so the first beacon after the
  // reconnection already gets it.
  await app.route(BEACON, route => route.fulfill({ status: 409 }));
  await app.context().setOffline(false);
  await app.getByText('You are already watching on another device').waitFor(START);
  assert.equal(await app.locator('video').count(), 0);

  await app.unroute(BEACON);
  await control(app, 'Tap to retry').click();
  const position = await waitUntilPlaying(app);
  // A restart from the beginning would give a position near 0.
  assert.ok(position >= 20, `Playback continued at ${position}`);
});

test('the video plays on when its in-stream subtitles fail', async journey => {
  const app = await openFilm(journey);
  // The failure is set up before the track is chosen, since choosing it is what requests the file.
  await app.route(/fr\.vtt/, route => route.fulfill({ status: 500 }));
  await control(app, 'Settings').click();
  await control(app, /Subtitles/).click();
  await Promise.all([
    app.waitForResponse(/fr\.vtt/),
    app.getByRole('radio', { name: /^Fr/ }).click(),
  ]);
  await control(app, 'Play').click();
  await waitForPosition(app, 2, 60);
});
