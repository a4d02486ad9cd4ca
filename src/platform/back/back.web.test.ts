/*
 * Drives the browser adapter with real history and keyboard events. Importing it sets up the guard
 * entry, and a handler that takes each press stays registered, so the tests share one history and
 * only the mock's calls are cleared between them.
 */
import { back } from '.';

const handler = jest.fn(() => true);
back.onBack(handler);
beforeEach(() => handler.mockClear());

/**
 * `history.back()` only queues the navigation, so tests wait for its event. The adapter's listener
 * was added earlier and has already run when this one resolves.
 */
const nextPopState = () =>
  new Promise(resolve => addEventListener('popstate', resolve, { once: true }));

function pressEscape(target: HTMLElement, init?: KeyboardEventInit) {
  target.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true, ...init }));
}

test('each browser back is a press, without growing the history', async () => {
  const { length } = history;
  for (const presses of [1, 2]) {
    history.back();
    await nextPopState();
    expect(handler).toHaveBeenCalledTimes(presses);
  }
  expect(history).toHaveLength(length);
});

test('a hash change is not a press', async () => {
  location.hash = '/video/1';
  await nextPopState();
  expect(handler).not.toHaveBeenCalled();
});

test('Escape is a press, except when held, in a dialog or in a text field', () => {
  const input = document.body.appendChild(document.createElement('input'));
  input.focus();
  pressEscape(input);
  expect(document.activeElement).toBe(document.body);
  pressEscape(document.body.appendChild(document.createElement('dialog')));
  pressEscape(document.body, { repeat: true });
  expect(handler).not.toHaveBeenCalled();

  pressEscape(document.body);
  expect(handler).toHaveBeenCalledTimes(1);
});

test('a press does not reopen the link that launched the app', async () => {
  history.replaceState(null, '', '#/video/1');
  // A second copy of the module repeats the startup code, this time with a link in the URL.
  await jest.isolateModulesAsync(async () => void (await import('.')));
  expect(location.hash).toBe('#/video/1');
  history.back();
  await nextPopState();
  expect(location.hash).toBe('');
});
