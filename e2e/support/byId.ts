import type { Page } from 'playwright-core';

/** The element on the top screen. The screens below it stay mounted and can share its test id. */
export const byId = (app: Page, testID: string) =>
  app.getByTestId(testID).filter({ visible: true }).last();
