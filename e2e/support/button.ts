/*
 * Finds buttons by accessible name, which a string must match whole.
 */
import type { Frame, Page } from 'playwright-core';

export const button = (app: Page | Frame, name: string | RegExp) =>
  app.getByRole('button', { name, exact: true });
