import { onBack, pressBack } from './handlers';
import type { BackPort } from './types';

// The browser goes back through addresses, and the app has only one. A second history entry with
// the same address lies over the first: going back from it is a press, and when somebody has dealt
// with the press the entry is laid there again.
const FLOOR = 'velk-floor';
const GUARD = 'velk-guard';

function layGuard() {
  if (history.state !== GUARD) history.pushState(GUARD, '');
}

function leave() {
  // Behind an app in a frame lies the page around it, which is not the app's to turn.
  if (parent !== window) return layGuard();
  history.back();
  // Where the browser has nothing to go back to, the app stays, and needs its guard again.
  addEventListener('pointerdown', layGuard, { once: true });
  addEventListener('keydown', layGuard, { once: true });
}

if (history.state !== GUARD) {
  history.replaceState(FLOOR, '');
  layGuard();
}

addEventListener('popstate', ({ state }) => {
  // An entry that is not ours comes from a new hash in the address, which is no press.
  if (state !== FLOOR && state !== GUARD) history.replaceState(GUARD, '');
  else if (pressBack()) layGuard();
  else leave();
});

// Escape is a press too, which never leaves the app. Alerts have the browser's own way out.
addEventListener('keydown', ({ key, target, isComposing, repeat, defaultPrevented }) => {
  if (key !== 'Escape' || isComposing || repeat || defaultPrevented) return;
  if (!(target instanceof HTMLElement) || target.closest('dialog')) return;
  // Who is writing wants to end that first.
  if (target.matches('input, textarea')) target.blur();
  else pressBack();
});

export const back: BackPort = { onBack };
