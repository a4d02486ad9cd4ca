/*
 * Runs the native files implementation against mocked file-system libraries. One fake class serves
 * as both file and directory, and the tests read their results from the URIs it builds and from
 * the calls to the mocked mkdir.
 */
import { Platform } from 'react-native';

/**
 * The "mock" prefix lets the hoisted jest.mock factory refer to this variable.
 */
const mockMakeFolder = jest.fn(async (_path: string, _options: object) => {});
jest.mock('@dr.pogodin/react-native-fs', () => ({ mkdir: mockMakeFolder }));
jest.mock('expo-file-system', () => {
  class Entry {
    exists: boolean;
    uri: string;
    /**
     * The text of a file is its own URI, which shows a test which file was read.
     */
    text = async () => this.uri;
    create() {}
    write() {}
    moveSync() {}
    static downloadFileAsync = async (url: string) => {
      throw new Error(url);
    };
    constructor(parent: { uri: string }, ...names: string[]) {
      this.uri = [parent.uri, ...names].join('/');
      // "deleted.json" is missing while "deleted.json.part" exists, just as after a kill in the
      // middle of a move.
      this.exists = !this.uri.endsWith('deleted.json');
    }
  }
  const document = {
    uri: 'file:///My%20app/Documents',
    parentDirectory: { uri: 'file:///My%20app' },
  };
  return { Directory: Entry, File: Entry, Paths: { document } };
});

const { files } = jest.requireActual<typeof import('.')>('./index.ts');

test("files stay out of the user's documents on iOS", async () => {
  const folder = Platform.OS === 'ios' ? 'Library/Application Support' : 'Documents';
  expect(await files.getUri('logo.png')).toBe(`file:///My%20app/${folder}/velk/logo.png`);
});

test('a text file survives a kill while it is being replaced', async () => {
  expect(await files.readText('deleted.json')).toMatch(/deleted\.json\.part$/);
});

// The colon is optional in the message. Without a status the original error passes through, so it
// has none.
test.each([
  ['Unable to download a file: response has status: 404', 404],
  ['Unable to download a file: response has status 500', 500],
  ['Unable to resolve host', undefined],
])('the download error "%s" has the status %s', async (message, status) => {
  // The mock rejects with the URL.
  const error = await files.download(message, 'logo.png').catch(it => it);
  expect(error.status).toBe(status);
});

test('the folder of the files is kept out of backups', async () => {
  await files.writeText('ledger.json', '');
  expect(mockMakeFolder).toHaveBeenCalledWith(expect.stringMatching(/^\/My app\/.+\/velk$/), {
    NSURLIsExcludedFromBackupKey: true,
  });
});
