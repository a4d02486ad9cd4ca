/*
 * Keeps file contents as strings in memory and exposes them together with the requested URLs.
 * Downloads still go through the global fetch.
 */
import { DownloadError } from './DownloadError';
import type { FilesPort } from './types';

/** File contents by name. */
const entries = new Map<string, string>();
/** The requested URLs. */
const downloads: string[] = [];

export const files = {
  entries,
  downloads,
  getUri: async name => (entries.has(name) ? `file:///velk/${name}` : undefined),
  async download(url, name) {
    // Recorded before the request, so failed downloads are listed too. An error status leaves the
    // old entry in place.
    downloads.push(url);
    const response = await fetch(url);
    if (!response.ok) throw new DownloadError(response.status);
    entries.set(name, await response.text());
  },
  readText: async name => entries.get(name),
  writeText: async (name, text) => void entries.set(name, text),
  remove: async name => void entries.delete(name),
} satisfies FilesPort & Record<string, unknown>;
