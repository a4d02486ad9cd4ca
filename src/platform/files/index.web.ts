import { createStore, del, get, set } from 'idb-keyval';
import { startupConfig } from '@/config/device';
import type { FilesPort } from './types';

/** Milliseconds for one file. A browser would wait for a silent server without end. */
const PATIENCE = 60_000;

const folder = createStore(`velk ${startupConfig.realm} files`, 'files');
/** Each is good for as long as the page. */
const addresses = new Map<string, string>();

async function write(name: string, file: Blob) {
  await set(name, file, folder);
  addresses.delete(name);
}

export const files: FilesPort = {
  async getUri(name) {
    const file = addresses.has(name) ? undefined : await get<Blob>(name, folder);
    if (file) addresses.set(name, URL.createObjectURL(file));
    return addresses.get(name);
  },
  async download(url, name) {
    const answer = await fetch(url, { cache: 'no-store', signal: AbortSignal.timeout(PATIENCE) });
    if (!answer.ok) throw new Error(`The server answered with ${answer.status}`);
    await write(name, await answer.blob());
  },
  readText: async name => (await get<Blob>(name, folder))?.text(),
  writeText: (name, text) => write(name, new Blob([text])),
  async remove(name) {
    await del(name, folder);
    addresses.delete(name);
  },
};
