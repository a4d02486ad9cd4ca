import type { TestContext } from 'node:test';
import type { Frame, Page } from 'playwright-core';
import { backend } from './backend';
import { openApp } from './openApp';

/** The bare app, or the frame of the device page. */
export type App = Page | Frame;

/** Launching the app and starting a stream take longer than other steps. */
export const START = { timeout: 15_000 };

/** Opens the sandbox's section with one item for each playback case. */
export async function openPlayerSection(journey: TestContext, expectedErrors?: RegExp) {
  await backend.hidePromotion();
  const app = await openApp(journey, { query: '?realm=vlk.sandbox', expectedErrors });
  await app.getByRole('button', { name: 'Player', exact: true }).first().click(START);
  return app;
}

export const control = (app: App, name: string | RegExp) =>
  app.getByTestId('playerView').getByRole('button', { name, exact: true });

/** The controls fade while the video plays, so they are pressed without the pointer. */
export async function pressControl(app: App, name: string | RegExp) {
  // One call finds and presses the control, so that it cannot fade in between.
  const press = (label: string | RegExp) =>
    control(app, label).evaluateAll(([button]) =>
      button?.dispatchEvent(new MouseEvent('click', { bubbles: true })),
    );
  const deadline = Date.now() + START.timeout;
  while (!(await press(name))) {
    if (Date.now() > deadline) throw new Error(`The player has no control "${name}"`);
    await press('Player controls');
    await control(app, name)
      .waitFor({ timeout: 2000 })
      .catch(() => {});
  }
}

/** Faded controls stay in the document for screen readers. */
export const waitForControls = (app: App, areShown: boolean) =>
  app.waitForFunction(
    expected => {
      const slider = document.querySelector('[data-testid=playerView] [role=slider]');
      return slider?.checkVisibility({ opacityProperty: true }) === expected;
    },
    areShown,
    START,
  );

/** Checks that the full-screen side panel shows `text` and closes, then returns to portrait. */
export async function checkSidebar(app: Page, text: string) {
  await pressControl(app, 'Enter full screen');
  await app.setViewportSize({ width: 844, height: 390 });
  await pressControl(app, 'Information');
  const sidebar = app.getByTestId('videoSidebar');
  await sidebar.getByText(text).waitFor();
  await sidebar.getByRole('button', { name: 'Close' }).click();
  await sidebar.getByText(text).waitFor({ state: 'detached' });
  await pressControl(app, 'Exit full screen');
  await app.setViewportSize({ width: 390, height: 844 });
}

export const getPosition = (app: App) =>
  app
    .locator('video')
    .first()
    .evaluate((video: HTMLVideoElement) => video.currentTime);

export const waitForPosition = (app: App, from: number, to: number) =>
  app.waitForFunction(
    range => {
      const time = Number(document.querySelector('video')?.currentTime);
      return time >= range.from && time <= range.to;
    },
    { from, to },
    START,
  );

/** Waits until the video has played on for a moment, and returns its position. */
export async function waitUntilPlaying(app: App) {
  const playing = await app.waitForFunction(
    () => {
      const video = document.querySelector('video');
      const { played } = video ?? {};
      const last = (played?.length ?? 0) - 1;
      const hasPlayed = played && last >= 0 && played.end(last) - played.start(last) > 0.2;
      return hasPlayed && !video?.paused && video?.currentTime;
    },
    undefined,
    START,
  );
  return Number(await playing.jsonValue());
}

export const waitUntilClosed = (app: App) =>
  app.waitForFunction(() => !document.querySelector('video'));
