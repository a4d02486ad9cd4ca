import { type Browser, type CDPSession, chromium, type Page } from 'playwright-core';
import { findChromium } from '../scripts/chromium.mjs';
import { report } from './report';

/** The blank app uses the same test id. */
export const RENDERED_BY_REACT = '[data-testid="SPLASH_SCREEN"]';

export const launchBrowser = () =>
  chromium.launch({ executablePath: findChromium(), args: ['--no-sandbox'] });

/** This machine's speed, and one that is nearer to the phones that most people have. */
export const CPUS = [
  { slowdown: 1, suffix: '' },
  { slowdown: 4, suffix: ', CPU slowed 4×' },
] as const;

export async function slowDown(page: Page, rate: number) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate });
}

/** A phone-sized page with an empty cache and storage. */
export async function openPhone(browser: Browser) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  // tsx wraps functions in this helper, which the page lacks.
  await page.addInitScript('globalThis.__name = value => value');
  return page;
}

/** Milliseconds from navigation until the selector has been painted. */
export async function timeUntilRendered(
  browser: Browser,
  url: string,
  selector: string,
  slowdown = 1,
) {
  const page = await openPhone(browser);
  await slowDown(page, slowdown);
  await page.addInitScript(target => {
    const poll = () => {
      const element = document.querySelector(target);
      const isLoading = element instanceof HTMLImageElement && element.naturalWidth === 0;
      // The main layout is in the document before the splash reveals it.
      const isShown = element?.checkVisibility({ visibilityProperty: true });
      if (!isShown || isLoading) return requestAnimationFrame(poll);
      return requestAnimationFrame(() => Reflect.set(window, 'renderedAt', performance.now()));
    };
    poll();
  }, selector);
  await page.goto(url, { waitUntil: 'commit' });
  const rendered = await page.waitForFunction(() => Reflect.get(window, 'renderedAt'));
  const time = Number(await rendered.jsonValue());
  await page.context().close();
  return time;
}

export const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/** Reports how many frames take over 50 ms during an activity. */
export async function reportFrames(page: Page, activity: string, run: () => Promise<void>) {
  const recording = await page.evaluateHandle(() => {
    const state = { frames: [] as number[], isOn: true };
    let last = performance.now();
    const onFrame = () => {
      const now = performance.now();
      state.frames.push(now - last);
      last = now;
      if (state.isOn) requestAnimationFrame(onFrame);
    };
    requestAnimationFrame(onFrame);
    return state;
  });
  await run();
  const { frames } = await recording.evaluate(state => Object.assign(state, { isOn: false }));
  reportLongFrames(activity, frames);
}

export const reportLongFrames = (activity: string, frames: number[]) =>
  report(`${activity}: frames over 50 ms`, {
    value: frames.filter(duration => duration > 50).length,
    atMost: 0,
    detail: `of ${frames.length}, longest ${Math.max(...frames).toFixed(0)} ms`,
  });

/** Reports how many tasks take over 50 ms during an activity. */
export async function reportTasks(page: Page, activity: string, run: () => Promise<unknown>) {
  const recording = await page.evaluateHandle(() => {
    const tasks: number[] = [];
    new PerformanceObserver(list => {
      tasks.push(...list.getEntries().map(task => task.duration));
    }).observe({ type: 'longtask' });
    return tasks;
  });
  await run();
  reportLongTasks(activity, await recording.jsonValue());
}

export function reportLongTasks(activity: string, tasks: number[]) {
  report(`${activity}: tasks over 50 ms`, {
    value: tasks.length,
    atMost: 0,
    detail: tasks.length > 0 ? `longest ${Math.max(...tasks)} ms` : '',
  });
}

/**
 * The engine keeps the element whose layout was reported last, and with it the closed screen that it
 * was in. A resize reports others.
 */
export async function releaseClosedScreen(page: Page) {
  const size = page.viewportSize() ?? { width: 390, height: 844 };
  for (const height of [size.height - 1, size.height]) {
    await page.setViewportSize({ ...size, height });
    await page.waitForTimeout(500);
  }
}

/** The JavaScript heap in MB, after a garbage collection. */
export async function measureMemory(session: CDPSession) {
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  return usedSize / 1024 / 1024;
}

/** The heap in MB without compiled code, which grows while V8 optimises the functions that run often. */
export async function measureData(client: CDPSession) {
  const chunks: string[] = [];
  const addChunk = ({ chunk }: { chunk: string }) => chunks.push(chunk);
  client.on('HeapProfiler.addHeapSnapshotChunk', addChunk);
  await client.send('HeapProfiler.takeHeapSnapshot');
  client.off('HeapProfiler.addHeapSnapshotChunk', addChunk);

  const { snapshot, nodes } = JSON.parse(chunks.join(''));
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [type, size] = [fields.indexOf('type'), fields.indexOf('self_size')];
  let bytes = 0;
  for (let node = 0; node < nodes.length; node += fields.length) {
    if (!['code', 'native'].includes(types[type][nodes[node + type]])) bytes += nodes[node + size];
  }
  return bytes / 1024 / 1024;
}

export const percentile95 = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(0.95 * values.length)] ?? Number.NaN;

const TEXT = 'The quick brown fox jumps over the lazy dog';

/** Script and layout time per key, from the browser's own counters, so that deferred renders count too. */
export async function reportKeystrokes(page: Page, name: string, testID: string) {
  const client = await page.context().newCDPSession(page);
  await client.send('Performance.enable');
  const getBusyTime = async () =>
    (await client.send('Performance.getMetrics')).metrics
      .filter(({ name }) => /^(Script|Layout|RecalcStyle)Duration$/.test(name))
      .reduce((sum, { value }) => sum + 1000 * value, 0);

  await page.getByTestId(testID).click();
  const times: number[] = [];
  for (const key of [...TEXT, ...Array.from(TEXT, () => 'Backspace')]) {
    const before = await getBusyTime();
    await page.keyboard.press(key);
    await page.waitForTimeout(50);
    times.push((await getBusyTime()) - before);
  }
  report(`${name}: script and layout per keystroke`, {
    value: percentile95(times),
    unit: 'ms',
    atMost: 16,
    detail: '95th percentile',
  });
}
