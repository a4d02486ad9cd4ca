import type { Page } from 'playwright-core';

/**
 * Presses the browser's back button, and waits until the app has handled it. `goBack` returns before
 * that, so a second press could come before the app's guard entry and leave the page.
 */
export const pressBack = (app: Page) =>
  app.evaluate(
    () =>
      new Promise<void>(resolve => {
        addEventListener('popstate', () => resolve(), { once: true });
        history.back();
      }),
  );
