import { Linking } from 'react-native';

const { links } = jest.requireActual<typeof import('.')>('./index.ts');

test('a scheme that the OS refuses to query cannot be opened', async () => {
  jest.mocked(Linking.canOpenURL).mockRejectedValueOnce(new Error('Undeclared scheme'));
  expect(await links.canOpen('other://page')).toBe(false);
});

test.each(['java\nscript:alert(1)', 'FILE:///secrets'])('%j never reaches the OS', async url => {
  await expect(links.open(url)).rejects.toThrow('blocked');
  expect(Linking.openURL).not.toHaveBeenCalled();
});
