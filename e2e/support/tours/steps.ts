import type { Page } from 'playwright-core';
import { pressControl } from '../playback';
import { pressBack } from '../pressBack';

/** Something that a user does. */
export type Step = (app: Page) => Promise<unknown>;
type Role = Parameters<Page['getByRole']>[0];

/** A string matches the whole name in any case, because realms and controls capitalise differently. */
const toPattern = (name: string | RegExp) =>
  typeof name === 'string' ? new RegExp(`^${name.replace(/[^\w ]/g, '\\$&')}$`, 'i') : name;

/** Screens below the top one stay mounted, but are inert. */
const REACHABLE = ':not([inert] *):visible';

const find = (app: Page, role: Role, name: string | RegExp) =>
  app
    .getByRole(role, { name: toPattern(name) })
    .and(app.locator(REACHABLE))
    .first();

const findById = (app: Page, testID: string) =>
  app.getByTestId(testID).and(app.locator(REACHABLE)).last();

export const tap =
  (name: string | RegExp, role: Role = 'button'): Step =>
  app =>
    find(app, role, name).click();

export const tapId =
  (testID: string): Step =>
  app =>
    findById(app, testID).click();

export const fill =
  (testID: string, value: string): Step =>
  app =>
    findById(app, testID).fill(value);

export const tab = (name: string | RegExp) => tap(name, 'tab');

export const menu =
  (name: string | RegExp): Step =>
  async app => {
    await tap('Menu')(app);
    await app
      .getByRole('navigation')
      .getByRole('button', { name: toPattern(name) })
      .click();
  };

/** Opens a deep link in the running app. */
export const link =
  (path: string): Step =>
  app =>
    app.evaluate(hash => {
      location.hash = hash;
    }, path);

/** The system's back button. */
export const back: Step = pressBack;

/** Resizes the window to the orientation that the app requests. */
export const turn: Step = app => {
  const { width = 0, height = 0 } = app.viewportSize() ?? {};
  return app.setViewportSize({ width: height, height: width });
};

/** Presses one of the player's controls, which may have faded. */
export const control =
  (name: string | RegExp): Step =>
  app =>
    pressControl(app, name);
