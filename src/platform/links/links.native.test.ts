/*
 * Tests the device port against a mocked `Linking`.
 */
import { Linking } from 'react-native';

const { links } = jest.requireActual<typeof import('.')>('./index.ts');

// Neither a line break inside the scheme nor capital letters may hide it from the check.
test.each(['java\nscript:alert(1)', 'FILE:///secrets'])('%j never reaches the OS', async url => {
  await expect(links.open(url)).rejects.toThrow('blocked');
  expect(Linking.openURL).not.toHaveBeenCalled();
});

test('a link that re-creates the UI arrives once, and is not the launch URL', async () => {
  const listener = jest.fn();
  jest.mocked(Linking.getInitialURL).mockResolvedValue('app://first');
  links.onUrl(listener);
  // The first URL is still the launch URL, null is no link, and the last repeats the one before
  // it, so one call remains.
  for (const url of ['app://first', null, 'app://second', 'app://second']) {
    jest.mocked(Linking.getInitialURL).mockResolvedValue(url);
    await links.checkRelaunchUrl();
  }
  expect(listener.mock.calls).toEqual([['app://second']]);
  expect(await links.initialUrl()).toBe('app://first');
});
