import type { View } from 'react-native';

// A browser drops the focus of what is hidden, removed or disabled. Keyboards and screen readers
// would then start over at the top of the page.

const PAGES = '[data-page]';
/** They take the focus themselves, so that a screen reader reads out their names. */
const PANELS = '[role=dialog], [role=alertdialog], [role=navigation]';
/** Without the text fields, which would open the keyboard of a phone. */
const CONTROLS = 'button, a, [tabindex="0"]';

/** What has the focus or had it last. */
let focused: HTMLElement | undefined;
/** Its place in each of the elements around it, up to its panel or page. */
let places: { parent: Element; index: number }[] = [];
/** What was hidden while it had the focus. It gets the focus back when it shows again. */
let hidden: HTMLElement[] = [];

const isReachable = (element: Element) =>
  element.isConnected &&
  !element.closest('[inert], [aria-hidden=true]') &&
  element.checkVisibility({ visibilityProperty: true });

const findReachable = (selector: string, view: ParentNode = document) =>
  [...view.querySelectorAll<HTMLElement>(selector)].filter(isReachable);

function getPlaces(element: Element) {
  const found: typeof places = [];
  let child = element;
  while (child.parentElement && !child.matches(`${PAGES}, ${PANELS}`)) {
    const parent = child.parentElement;
    found.push({ parent, index: [...parent.children].indexOf(child) });
    child = parent;
  }
  return found;
}

/** Returns the control that has replaced what had the focus, or else the nearest one. */
function findNeighbour() {
  for (const { parent, index } of places) {
    const controls = findReachable(CONTROLS, parent);
    const place = parent.children[index] ?? parent.lastElementChild;
    const isBefore = (control: Element) =>
      place?.compareDocumentPosition(control) === Node.DOCUMENT_POSITION_PRECEDING;
    const neighbour = controls.find(control => !isBefore(control)) ?? controls.at(-1);
    if (neighbour) return neighbour;
  }
  return undefined;
}

export const moveFocus = (view: View | null) => view?.focus();

/**
 * If what has the focus is gone, moves it to what had it before, to the open panel, to a control
 * nearby or to the first one of the page.
 */
export function returnFocus() {
  const { activeElement, body } = document;
  if (!focused || (activeElement !== focused && activeElement !== body)) return;
  // The user may be typing in the page around the app's frame.
  if (!document.hasFocus()) return;
  // A button that its own press disables keeps the focus. It still ignores further presses.
  if (focused instanceof HTMLButtonElement && focused.disabled) focused.disabled = false;
  else if (isReachable(focused)) return;

  const target =
    [...findReachable(PANELS), ...hidden, focused].findLast(isReachable) ??
    findNeighbour() ??
    findReachable(CONTROLS, findReachable(PAGES).at(-1))[0];
  if (target) target.focus({ preventScroll: true });
  // A page is inert while it opens, and may still load.
  else changes.observe(body, { subtree: true, childList: true, attributeFilter: ['inert'] });
}

const changes = new MutationObserver(returnFocus);

addEventListener('focusin', ({ target }) => {
  if (!(target instanceof HTMLElement)) return;
  changes.disconnect();
  hidden = [...hidden, ...(focused ? [focused] : [])].filter(
    element => element.isConnected && !isReachable(element),
  );
  focused = target;
  places = getPlaces(target);
});

// What replaces the focused element may take the focus first.
addEventListener('focusout', ({ relatedTarget }) => {
  if (!relatedTarget) setTimeout(returnFocus);
});

/** A click moves the focus too. */
export const isFocusedByKey = (view: unknown) =>
  view instanceof Element && view.matches(':focus-visible');
