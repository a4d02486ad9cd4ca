/*
 * Casts a video from the app to a simulated TV, controls it from there, restarts the app and
 * brings the video back. The app runs in the `#screen` iframe, while the TV and the device
 * controls belong to the surrounding page, so `app` and `page` locators are not interchangeable.
 * The TV's position is noted while paused and compared with the local video at the end.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { backend } from '../support/backend';
import { getBackendUrl } from '../support/backendUrl';
import { openPage } from '../support/openPage';

const START = { timeout: 15_000 };

test('a video moves to the TV, is controlled across a restart, and comes back', async journey => {
  await backend.reset();
  await backend.hidePromotion();
  const page = await openPage(journey, `${await getBackendUrl()}/?realm=vlk.sandbox`, {
    device: 'tablet',
  });
  const app = page.frameLocator('#screen');
  // Screens can be stacked with buttons of the same name, so this takes the last visible one.
  // `exact` affects only string names.
  const button = (name: string | RegExp) =>
    app.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
  const tv = page.locator('#tv video');
  const getPosition = (video: typeof tv) =>
    video.evaluate((it: HTMLVideoElement) => it.currentTime);
  const waitForTv = (state: string) =>
    page.getByText(`Chapters and languages: ${state}`).waitFor(START);

  async function openVideo() {
    await page.locator('#link').fill('video/9001');
    await page.getByRole('button', { name: 'Open in the running app' }).click();
  }
  async function pickInCastDialog(name: string) {
    await button('Chromecast').click(START);
    await page.getByRole('dialog', { name: 'Cast to' }).getByRole('button', { name }).click();
  }

  await app.getByRole('tab', { name: 'HOME' }).waitFor(START);
  await page.getByText('Links and SharePlay').click();
  await page.getByRole('checkbox', { name: 'TV nearby' }).check();
  await openVideo();
  await app.locator('video').first().waitFor(START);
  await pickInCastDialog('Living room TV');
  await waitForTv('playing');
  await app.getByText('Connected to Chromecast').waitFor();

  await button(/^Now Playing/).click();
  await button('Pause').click();
  await waitForTv('paused');
  await button('Forward 30 seconds').click();
  await button('Settings').click();
  await button('Subtitles').click();
  await app.getByRole('radio', { name: 'Es' }).click();
  await app.getByRole('radio', { name: 'Es', checked: true }).waitFor();
  // Runs in the outer page, so it finds the TV's video and not the app's. A track counts only when
  // it is showing and its cues have loaded.
  await page.waitForFunction(() =>
    [...(document.querySelector('video')?.textTracks ?? [])].some(
      it => it.mode === 'showing' && it.cues?.length,
    ),
  );
  const position = await getPosition(tv);
  // The skip alone adds 30 seconds, whatever had played before the pause.
  assert.ok(position >= 30);

  await page.getByRole('radio', { name: 'Closed' }).check();
  await page.getByRole('button', { name: 'Open app' }).click();
  // The reopened app has to find the running session again, and the Play button shows that it also
  // knows the video is paused.
  await button('Now Playing: Chapters and languages').waitFor(START);
  await button('Play').waitFor();

  await openVideo();
  await app.getByText('Connected to Chromecast').waitFor(START);
  await button(/^Now Playing/).click();
  await button('Disconnect').click();
  await page.getByText('Ready to cast').waitFor();
  // Polls until the value is truthy, so a missing video or a position of 0 keeps it waiting.
  const local = await page.waitForFunction(
    () => document.querySelector('iframe')?.contentDocument?.querySelector('video')?.currentTime,
    undefined,
    START,
  );
  // From 34 seconds on the TV, for example, the phone may resume anywhere between 29 and 39.
  assert.ok(Math.abs(Number(await local.jsonValue()) - position) < 5);
});
