import { onBack, pressBack } from './handlers';
import type { BackPort } from './types';

// The app has a single URL, so a guard entry is pushed on top of its base history entry. Leaving
// the guard counts as a back press, and a handled press pushes the guard again.
const BASE = 'velk-base';
const GUARD = 'velk-guard';

function pushGuard() {
  if (history.state !== GUARD) history.pushState(GUARD, '');
}

function exitApp() {
  // In an iframe, going back would navigate the host page.
  if (parent !== window) return pushGuard();
  history.back();
  // Without earlier history the app stays open and needs its guard entry again.
  addEventListener('pointerdown', pushGuard, { once: true });
  addEventListener('keydown', pushGuard, { once: true });
}

if (history.state !== GUARD) {
  const { pathname, search, hash } = location;
  // The hash is a link. On the base entry, each back press would open it again.
  history.replaceState(BASE, '', pathname + search);
  history.pushState(GUARD, '', hash || undefined);
}

addEventListener('popstate', ({ state }) => {
  // A foreign entry is the result of a hash change, not of a back press.
  if (state !== BASE && state !== GUARD) history.replaceState(GUARD, '');
  else if (pressBack()) pushGuard();
  else exitApp();
});

// Escape is a back press that never exits the app. Alerts handle Escape themselves.
addEventListener('keydown', ({ key, target, isComposing, repeat, defaultPrevented }) => {
  if (key !== 'Escape' || isComposing || repeat || defaultPrevented) return;
  if (!(target instanceof HTMLElement) || target.closest('dialog')) return;
  // In a text field, Escape only ends editing.
  if (target.matches('input, textarea')) target.blur();
  else pressBack();
});

export const back: BackPort = { onBack };
