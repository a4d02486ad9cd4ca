/*
 * Drives the browser focus handling through real focus events in a small document with two pages,
 * of which one is inert at a time. Focus history carries over from step to step, so the order
 * within a test matters.
 */
import { returnFocus } from './focus.web';

// jsdom has neither a layout nor a window with the focus.
HTMLElement.prototype.checkVisibility = function isShown() {
  return !this.closest('[hidden]');
};

document.hasFocus = () => true;

const element = (id: string) => document.getElementById(id) as HTMLButtonElement;

/**
 * Calls returnFocus directly instead of waiting for the timer that a focusout starts.
 */
const hasFocus = (id: string) => {
  returnFocus();
  expect(document.activeElement?.id).toBe(id);
};

beforeEach(() => {
  document.body.innerHTML = `
    <main data-page>
      <button id="first"></button>
      <div><button id="card"></button></div>
      <button id="next"></button>
    </main>
    <main data-page inert>
      <button id="leave"></button>
      <div role="dialog" tabindex="-1" id="menu"><button id="row"></button><button id="back"></button></div>
    </main>`;
});

// Once "card" is removed, the div around it has no control, so the search widens to the page and
// takes "next", the first control after that div. After a blur "card" is still reachable, so the
// focus stays on the body, which has no id.
test.each<[string, (focused: HTMLButtonElement) => void, string]>([
  ['is removed', focused => focused.remove(), 'next'],
  ['is disabled by its own press', focused => (focused.disabled = true), 'card'],
  ['is left by the user', focused => focused.blur(), ''],
])('when the focused control %s, the focus is where the user expects it', (_, change, expected) => {
  element('card').focus();
  change(element('card'));
  hasFocus(expected);
});

test('the focus follows into a page and its menus, and returns to what opened them', () => {
  const switchPages = () =>
    document.querySelectorAll('main').forEach(page => void page.toggleAttribute('inert'));
  element('card').focus();
  element('menu').hidden = true;
  switchPages();
  // No panel is open and nothing here had the focus before, so the first control of the page gets
  // it.
  hasFocus('leave');
  element('menu').hidden = false;
  element('row').focus();
  element('row').hidden = true;
  hasFocus('menu');
  element('back').focus();
  element('back').remove();
  element('row').hidden = false;
  // "row" was remembered when it was hidden, and such elements go before the open dialog.
  hasFocus('row');
  switchPages();
  hasFocus('card');
});
