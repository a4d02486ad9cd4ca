// The cost of the player's controls: `npm run bench scrubber`.
import { openGallery } from '../e2e/gallery/openGallery';
import { waitForControls } from '../e2e/support/playback';
import { reportFrames } from './browser';
import { countRenders } from './countRenders';
import { report } from './report';

const DRAG_STEPS = 300;
const SECONDS = 2;

const openPage = await openGallery();
const page = await openPage('player&size=844x390', async tab => {
  // tsx wraps functions in this helper, which the page lacks.
  await tab.addInitScript('globalThis.__name = value => value');
  await tab.addInitScript(countRenders);
});
const slider = page.getByRole('slider');
const getRenders = () => page.evaluate(() => Number(Reflect.get(globalThis, 'renders')));

async function countRendersPerSecond() {
  // The fade renders each of its frames in a browser.
  await page.waitForTimeout(500);
  const before = await getRenders();
  await page.waitForTimeout(SECONDS * 1000);
  return ((await getRenders()) - before) / SECONDS;
}

await slider.waitFor();
await waitForControls(page, false);
report('Renders per second of playback, controls hidden', { value: await countRendersPerSecond() });
await page.getByRole('button', { name: 'Player controls' }).click();
report('Renders per second of playback, controls shown', { value: await countRendersPerSecond() });

const track = await slider.boundingBox();
if (!track) throw new Error('The scrubber was not found');
const y = track.y + track.height / 2;
await page.mouse.move(track.x + 1, y);
await reportFrames(page, 'Dragging the scrubber', async () => {
  await page.mouse.down();
  // There and halfway back, through every chapter, while the video plays.
  await page.mouse.move(track.x + track.width, y, { steps: (2 * DRAG_STEPS) / 3 });
  await page.mouse.move(track.x + track.width / 2, y, { steps: DRAG_STEPS / 3 });
  await page.mouse.up();
});
process.exit();
