// A picture of each page: `npx tsx e2e/gallery/show.mts buttons "splashInProgress&errors=1"`.
// "cards&device=tablet&size=1180x820" is drawn in a window of that size.
// A command given in `RUN` is run first: RUN="commands.showToast('Saved')" … show.mts shell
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
  const picture = join(tmpdir(), `gallery-${page.replaceAll(/\W+/g, '-')}.png`);
  await tab.screenshot({ path: picture });
  console.log(picture);
}
process.exit();
