import type { Page } from 'playwright-core';

/** Signs in with a sample account, from the welcome screen or from a guest's side menu. */
export async function signIn(app: Page, name: 'Robin' | 'Sam' = 'Robin') {
  const menu = app.getByRole('button', { name: 'Menu' });
  const login = app.getByRole('button', { name: /LOGIN/ });
  await menu.or(login).first().waitFor({ timeout: 15_000 });
  if (await menu.isVisible()) await menu.click();
  await login.click();
  await submitCredentials(app, name);
}

/** Completes an open login form with a sample account. */
export async function submitCredentials(app: Page, name: 'Robin' | 'Sam' = 'Robin') {
  await app.getByRole('textbox', { name: /email/i }).fill(`${name.toLowerCase()}@velk.example`);
  const password = app.locator('input[type=password]');
  await password.fill(`${name}-1234`);
  await password.press('Enter');
  await password.waitFor({ state: 'detached', timeout: 15_000 });
}

/** Completes the step that follows the first sign-in to a realm with teams. */
export async function chooseTeam(app: Page) {
  await app.getByRole('checkbox').first().click({ timeout: 15_000 });
  for (const name of ['Next', 'Save']) await app.getByRole('button', { name }).last().click();
}
