/*
 * Drives the web port with two hash changes, one before any listener is registered and one after.
 */
import { links } from './index.web';

function openLink(url: string) {
  history.replaceState(null, '', `#${url}`);
  // `replaceState` fires no `hashchange` of its own, so the event is sent by hand.
  dispatchEvent(new Event('hashchange'));
}

test('a link during the launch is the launch URL, and a later one reaches every listener', async () => {
  openLink('/history');
  const listener = jest.fn();
  links.onUrl(url => listener('first', url));
  links.onUrl(url => listener('second', url));
  openLink('/home');

  expect(await links.initialUrl()).toBe('/history');
  expect(listener.mock.calls).toEqual([
    ['first', '/home'],
    ['second', '/home'],
  ]);
});
