/*
 * Stores files as blobs in IndexedDB and hands out object URLs for them, cached by name. Writing
 * or removing a file drops its URL, so the next request for one reads the store again.
 */
import { createStore, del, get, set } from 'idb-keyval';
import { startupConfig } from '@/config/device';
import { DownloadError } from './DownloadError';
import type { FilesPort } from './types';

/** Browsers never time out a stalled download themselves. */
const DOWNLOAD_TIMEOUT = 60_000;

const folder = createStore(`velk ${startupConfig.realm} files`, 'files');
/** Object URLs stay valid for the lifetime of the page. */
const objectUrls = new Map<string, string>();

async function read(name: string) {
  const file = await get<unknown>(name, folder);
  return file instanceof Blob ? file : undefined;
}

async function write(name: string, file: Blob) {
  await set(name, file, folder);
  // This follows the write, as a getUri during the write could otherwise cache a URL of the old
  // content again.
  objectUrls.delete(name);
}

export const files: FilesPort = {
  async getUri(name) {
    // A cached URL spares the read. For a missing file nothing gets cached, so the lookup below
    // returns undefined.
    const file = objectUrls.has(name) ? undefined : await read(name);
    if (file) objectUrls.set(name, URL.createObjectURL(file));
    return objectUrls.get(name);
  },
  async download(url, name) {
    const response = await fetch(url, {
      cache: 'no-store',
      signal: AbortSignal.timeout(DOWNLOAD_TIMEOUT),
    });
    if (!response.ok) throw new DownloadError(response.status);
    await write(name, await response.blob());
  },
  readText: async name => (await read(name))?.text(),
  writeText: (name, text) => write(name, new Blob([text])),
  async remove(name) {
    await del(name, folder);
    objectUrls.delete(name);
  },
};
