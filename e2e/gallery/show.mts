// Takes a screenshot of each page: `npx tsx e2e/gallery/show.mts buttons "splashInProgress&errors=1"`.
// "cards&device=tablet&size=1180x820" uses a viewport of that size.
// A script in `RUN` runs first: RUN="commands.showToast('Saved')" … show.mts shell
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { openGallery } from './openGallery';

const openPage = await openGallery();
for (const page of process.argv.slice(2)) {
  const tab = await openPage(page);
  await tab.waitForTimeout(1500);
  if (process.env.RUN) {
    await tab.evaluate(process.env.RUN);
    await tab.waitForTimeout(800);
  }
  const screenshot = join(tmpdir(), `gallery-${page.replaceAll(/\W+/g, '-')}.png`);
  await tab.screenshot({ path: screenshot });
  console.log(screenshot);
}
process.exit();
