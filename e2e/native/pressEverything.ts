import { type Control, fillForms, findControls } from './controls';
import type { App } from './launchApp';

/** For each pressed control, the ids of those that could be pressed after it. The latest is last. */
type History = Map<string, Set<string>>;

interface Way {
  start: Control;
  /** The id of the second control. */
  via?: string;
}

/** After so many presses without a new control, the rest is out of reach. */
const MAX_FRUITLESS_ROUNDS = 30;
const LAUNCH_SECONDS = 60;
const ENDS_SESSION = /log ?out|delete account/i;

/**
 * Presses every control that the app leads to, and returns the screens that they were on. Throws at
 * the first error.
 */
export async function pressEverything(app: App) {
  const history: History = new Map();
  const screens = new Set<string>();

  async function explore(isAllowed: (id: string) => boolean) {
    let controls = await waitForControls(app);
    for (let fruitless = 0; fruitless < MAX_FRUITLESS_ROUNDS; fruitless++) {
      const way = findWayToNew(controls, history, isAllowed) ?? findOldest(controls, history);
      if (!way) return;
      const { start, via } = way;
      if (!history.has(start.id)) fruitless = 0;
      screens.add(start.screen);
      start.press();
      try {
        await app.settle();
        await fillForms(app);
        controls = await waitForControls(app);
      } catch (cause) {
        throw new Error(`After pressing ${start.id}`, { cause });
      }

      const reached = history.get(start.id) ?? new Set();
      // A back button, for example, does not always lead to the same screen.
      if (via) reached.delete(via);
      for (const { id } of controls) reached.add(id);
      history.delete(start.id);
      history.set(start.id, reached);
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

/** Finds the shortest known way to a control that has not been pressed. */
function findWayToNew(controls: Control[], history: History, isAllowed: (id: string) => boolean) {
  const ways = new Map(controls.map((start): [string, Way] => [start.id, { start }]));
  // The loop also visits what it adds.
  for (const [id, way] of ways) {
    if (!isAllowed(id)) continue;
    const reached = history.get(id);
    if (!reached) return way;
    for (const next of reached) {
      if (!ways.has(next)) ways.set(next, { start: way.start, via: way.via ?? next });
    }
  }
}

/** Where no way is known, the control that was pressed the longest ago may lead elsewhere by now. */
function findOldest(controls: Control[], history: History): Way | undefined {
  for (const id of history.keys()) {
    const start = controls.find(control => control.id === id);
    if (start) return { start };
  }
}
