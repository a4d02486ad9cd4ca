// The cost of scrolling through 1,000 cards: `npm run bench list`.
import { openGallery } from '../e2e/gallery/openGallery';
import { countRenders } from './countRenders';
import { report } from './report';

const openPage = await openGallery();
const page = await openPage('list', async tab => {
  // tsx wraps functions in this helper, which the page lacks.
  await tab.addInitScript('globalThis.__name = value => value');
  await tab.addInitScript(countRenders);
});
await page.getByRole('button').first().waitFor();
await page.waitForTimeout(1000);

const figures = await page.evaluate(async () => {
  const renders = () => Number(Reflect.get(globalThis, 'renders'));
  const scroller = [...document.querySelectorAll('*')].find(
    ({ scrollHeight, clientHeight }) => scrollHeight > 100 * clientHeight && clientHeight > 0,
  );
  if (!scroller) throw new Error('The list was not found');
  let longTasks = 0;
  new PerformanceObserver(list => {
    longTasks += list.getEntries().length;
  }).observe({ type: 'longtask' });

  const before = renders();
  // About as fast as a strong flick, all the way down.
  while (scroller.scrollTop + scroller.clientHeight < scroller.scrollHeight - 1) {
    scroller.scrollTop += 120;
    await new Promise(requestAnimationFrame);
  }
  await new Promise(resolve => setTimeout(resolve, 500));
  return { renders: renders() - before, longTasks };
});
report('Scrolling 1,000 cards: renders', { value: figures.renders });
report('Scrolling 1,000 cards: tasks over 50 ms', { value: figures.longTasks, atMost: 0 });
process.exit();
