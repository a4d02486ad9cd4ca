import type { Page } from 'playwright-core';
import { measureMemory, percentile95, reportLongTasks } from './browser';
import { report } from './report';

/** A message whose `marker` appears as text on the page. */
export type Probe = (marker: number) => { channel: string; message: object };

const MESSAGES_PER_SECOND = 50;
const SECONDS = 60;
const PROBE_INTERVAL = 250;
const FIRST_MARKER = 900_000;

/** Sends a command to the local backend. */
export const control = (origin: string, path: string, body: object) =>
  fetch(`${origin}/__dev/${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });

const publishProbe = (origin: string, probe: Probe, marker: number) => {
  const { channel, message } = probe(marker);
  return control(origin, 'publish', { channel, message: JSON.stringify({ message }) });
};

/** Records the long tasks, and when each marker was painted. */
const startRecording = (page: Page) =>
  page.evaluateHandle(firstMarker => {
    const record = { longTasks: [] as number[], paintedAt: {} as Record<number, number> };
    new PerformanceObserver(list => {
      record.longTasks.push(...list.getEntries().map(task => task.duration));
    }).observe({ type: 'longtask' });
    new MutationObserver(changes => {
      for (const marker of changes.map(({ target }) => Number(target.textContent))) {
        if (!(marker >= firstMarker)) continue;
        // A task that is queued in an animation frame runs after that frame's paint.
        requestAnimationFrame(() => setTimeout(() => (record.paintedAt[marker] ??= Date.now())));
      }
    }).observe(document.body, { characterData: true, childList: true, subtree: true });
    return record;
  }, FIRST_MARKER);

/** Reports how a sport's open page copes with the simulator's load. */
export async function reportLiveLoad(page: Page, origin: string, probe: Probe, name: string) {
  const session = await page.context().newCDPSession(page);
  await control(origin, 'simulator', { messagesPerSecond: MESSAGES_PER_SECOND });
  await page.waitForTimeout(5000);
  const memoryBefore = await measureMemory(session);
  const recording = await startRecording(page);

  const sentAt: number[] = [];
  for (const end = Date.now() + SECONDS * 1000; Date.now() < end; ) {
    sentAt.push(Date.now());
    await publishProbe(origin, probe, FIRST_MARKER + sentAt.length - 1);
    await page.waitForTimeout(PROBE_INTERVAL);
  }
  const { longTasks, paintedAt } = await recording.jsonValue();
  const memoryAfter = await measureMemory(session);
  await control(origin, 'simulator', { messagesPerSecond: 0 });

  // A probe is not painted when a later message replaces its value within the same frame.
  const delays = Object.entries(paintedAt).map(
    ([marker, time]) => time - Number(sentAt[Number(marker) - FIRST_MARKER]),
  );
  const load = `${name}, ${MESSAGES_PER_SECOND} messages a second`;
  reportLongTasks(load, longTasks);
  report(`${load}: message to paint`, {
    value: percentile95(delays),
    unit: 'ms',
    atMost: 100,
    detail: `95th percentile, ${delays.length} of ${sentAt.length} probes painted`,
  });
  report(`${load}: heap growth in ${SECONDS} s`, {
    value: memoryAfter - memoryBefore,
    unit: 'MB',
    detail: `from ${memoryBefore.toFixed(1)} MB`,
  });
}

/** Reports how many components one message renders. The page needs the `countRenders` script. */
export async function reportRenders(page: Page, origin: string, probe: Probe, change: string) {
  const getRenders = () => page.evaluate(() => Number(Reflect.get(globalThis, 'renders')));
  const counts: number[] = [];
  for (const marker of [7001, 7002, 7003, 7004, 7005]) {
    const before = await getRenders();
    await publishProbe(origin, probe, marker);
    await page.getByText(String(marker)).waitFor();
    counts.push((await getRenders()) - before);
  }
  // The player's own renders can only add to a count, so the lowest one is the message's.
  report(`Components rendered when ${change}`, { value: Math.min(...counts) });
}
