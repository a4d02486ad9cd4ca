/*
 * Tests the browser files against a real idb-keyval store and a replaced global fetch.
 */
import { createStore, set } from 'idb-keyval';
import { files } from '.';

function respond(status: number, body: string) {
  // Holds only what a download uses of a response.
  const response = { ok: status === 200, status, blob: async () => new Blob([body]) };
  Object.assign(globalThis, { fetch: async () => response });
}

test('a file keeps its content and URI until a download succeeds', async () => {
  await files.writeText('logo', 'old');
  const uri = await files.getUri('logo');

  respond(404, 'Not found');
  await expect(files.download('https://velk.example/logo', 'logo')).rejects.toThrow('404');
  expect([await files.readText('logo'), await files.getUri('logo')]).toEqual(['old', uri]);

  respond(200, 'new');
  await files.download('https://velk.example/logo', 'logo');
  expect(await files.readText('logo')).toBe('new');
  // Each write drops the cached object URL, so views that load by URI see the new content.
  expect(await files.getUri('logo')).not.toBe(uri);
});

test('a stored value that is no file reads as missing', async () => {
  // The names must match the store that the implementation opens, or the test would pass without
  // ever meeting the 7.
  await set('font', 7, createStore('velk vlk.ostrel files', 'files'));
  expect(await files.getUri('font')).toBeUndefined();
  expect(await files.readText('font')).toBeUndefined();
});
