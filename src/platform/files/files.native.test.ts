import { Platform } from 'react-native';

jest.mock('expo-file-system', () => {
  class Entry {
    exists: boolean;
    uri: string;
    text = async () => this.uri;
    constructor(parent: { uri: string }, ...names: string[]) {
      this.uri = [parent.uri, ...names].join('/');
      this.exists = !this.uri.endsWith('deleted.json');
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

test('a text file survives a kill while it is being replaced', async () => {
  expect(await files.readText('deleted.json')).toMatch(/deleted\.json\.part$/);
});
