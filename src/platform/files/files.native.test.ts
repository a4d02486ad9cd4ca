import { Platform } from 'react-native';

jest.mock('expo-file-system', () => {
  class Entry {
    exists = true;
    uri: string;
    constructor(parent: { uri: string }, ...names: string[]) {
      this.uri = [parent.uri, ...names].join('/');
    }
  }
  const document = { uri: 'file:///app/Documents', parentDirectory: { uri: 'file:///app' } };
  return { Directory: Entry, File: Entry, Paths: { document } };
});

const { files } = jest.requireActual<typeof import('.')>('./index.ts');

test("files stay out of the user's documents on iOS", async () => {
  const folder = Platform.OS === 'ios' ? 'Library/Application Support' : 'Documents';
  expect(await files.getUri('logo.png')).toBe(`file:///app/${folder}/velk/logo.png`);
});
