import { type Control, countScreens, fillForms, findControls } from './controls';
import type { App } from './launchApp';

interface Outcome {
  /** The ids of the controls that could be pressed next. */
  reached: string[];
  /** Whether it has ever closed a screen. */
  isWayBack: boolean;
}

/** After so many presses without a new control, the rest is out of reach. */
const MAX_FRUITLESS_PRESSES = 50;
const LAUNCH_SECONDS = 60;
const ENDS_SESSION = /log ?out|deleteAccount button confirm/i;

/**
 * Presses every control that the app leads to, and returns the screens that they were on. Throws at
 * the first error. Nothing is scrolled or dragged, and of cards of one kind, one is pressed.
 */
export async function pressEverything(app: App) {
  /** What each pressed control did. The latest is last. */
  const history = new Map<string, Outcome>();
  const screens = new Set<string>();

  async function explore(isAllowed: (id: string) => boolean) {
    let controls = await waitForControls(app);
    for (let fruitless = 0; fruitless < MAX_FRUITLESS_PRESSES; fruitless++) {
      const allowed = controls.filter(({ id }) => isAllowed(id));
      const control = findWayToNew(allowed, history) ?? findWayBack(allowed, history);
      if (!control) return;
      const { id, screen } = control;
      if (!history.has(id)) fruitless = 0;
      screens.add(screen);
      const openScreens = countScreens(app);
      control.press();
      try {
        await app.settle();
        await fillForms(app);
        controls = await waitForControls(app);
      } catch (cause) {
        throw new Error(`After pressing ${id}`, { cause });
      }

      const wasWayBack = history.get(id)?.isWayBack;
      history.delete(id);
      history.set(id, {
        reached: controls.map(reached => reached.id).filter(isAllowed),
        isWayBack: wasWayBack || countScreens(app) < openScreens,
      });
    }
  }

  await explore(id => !ENDS_SESSION.test(id));
  await explore(() => true);
  return screens;
}

/** While the app launches or changes users, there is nothing to press. */
async function waitForControls(app: App) {
  for (let seconds = 0; seconds < LAUNCH_SECONDS; seconds++) {
    const controls = findControls(app);
    if (controls.length > 0) return controls;
    await app.settle();
  }
  throw new Error('The screen has nothing to press');
}

/** Returns the first step of the shortest known way to a control that has not been pressed. */
function findWayToNew(controls: Control[], history: Map<string, Outcome>) {
  const firstSteps = new Map(controls.map(control => [control.id, control]));
  // The loop also visits what it adds.
  for (const [id, control] of firstSteps) {
    const outcome = history.get(id);
    if (!outcome) return control;
    // Where a way back leads depends on the way there.
    for (const next of outcome.isWayBack ? [] : outcome.reached) {
      if (!firstSteps.has(next)) firstSteps.set(next, control);
    }
  }
}

/**
 * Returns a control that leaves the screen. On the first screen of a tab, returns the control that
 * was pressed the longest ago, because it may lead elsewhere by now.
 */
function findWayBack(controls: Control[], history: Map<string, Outcome>) {
  const known = [...history].flatMap(([id, { isWayBack }]) => {
    const control = controls.find(candidate => candidate.id === id);
    return control ? { control, isWayBack } : [];
  });
  return (known.find(({ isWayBack }) => isWayBack) ?? known[0])?.control;
}
