import type { Locator, Page } from 'playwright-core';
import { Screens } from '@/config/screens';
import type { Step } from './steps';

export interface Visit<Name extends Screens = Screens> {
  screen: Name;
  /** A text, accessible name or element that the screen has only once it has loaded. */
  content: string | RegExp | ((app: Page) => Locator);
  /** Leads here from the previous visit. */
  steps: Step[];
}

export const visit = <Name extends Screens>(
  screen: Name,
  content: Visit['content'],
  ...steps: Step[]
): Visit<Name> => ({ screen, content, steps });

/** The content of a screen that shows a web page. */
export const webPage = (path: string) => (app: Page) => app.locator(`iframe[src*="${path}"]`);

export const logo = (app: Page) => app.locator('img[src*="logo"]');

export interface Tour {
  /** The app's query string. */
  query: string;
  /** From the launch to the tabs, or as far as the tour goes. */
  arrival: Visit[];
  /** From the tabs back to the tabs, so that it can be repeated. */
  round: Visit[];
}

/** These are rendered inside another screen, and never navigated to. */
const HOSTS: Partial<Record<Screens, Screens>> = {
  [Screens.VIDEO]: Screens.VIDEO_OVERLAY,
  [Screens.DAYSHEET]: Screens.VIDEO_OVERLAY,
};

const STEP_TIMEOUT = 30_000;

/** Takes the steps, and waits until this very screen shows its content. */
export async function makeVisit(app: Page, { screen, content, steps }: Visit) {
  app.setDefaultTimeout(STEP_TIMEOUT);
  for (const step of steps) await step(app);

  const matches =
    typeof content === 'function'
      ? content(app)
      : app.getByText(content).or(app.getByLabel(content));
  const deadline = Date.now() + STEP_TIMEOUT;
  for (;;) {
    const screens = await getOwningScreens(matches);
    if (screens.includes(HOSTS[screen] ?? screen)) return;
    if (Date.now() > deadline) {
      throw new Error(`${screen} does not show ${matches}. Shown by: [${[...new Set(screens)]}]`);
    }
    await app.waitForTimeout(50);
  }
}

/** The DOM does not name screens, so each element's is read from the `ComponentView` above it. */
const getOwningScreens = (matches: Locator) =>
  matches.evaluateAll(elements =>
    elements
      .filter(it => !it.closest('[inert]') && it.checkVisibility({ visibilityProperty: true }))
      .map(element => {
        const key = Object.keys(element).find(name => name.startsWith('__reactFiber$')) ?? '';
        let fiber = Reflect.get(element, key);
        while (fiber && !fiber.memoizedProps?.node?.name) fiber = fiber.return;
        return String(fiber?.memoizedProps.node.name);
      }),
  );
