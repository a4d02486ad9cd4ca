import type { Page } from 'playwright-core';

/** Leads from the sandbox's home to its section of long collections. */
export async function openCollections(app: Page) {
  const link = app.getByRole('button', { name: 'Long lists', exact: true });
  await app.getByRole('button', { name: 'Odd things' }).first().hover({ timeout: 15_000 });
  for (let turn = 0; turn < 100 && !(await link.isVisible()); turn++) {
    await app.mouse.wheel(0, 500);
    await app.waitForTimeout(100);
  }
  await link.click();
}
