import type { FilesPort } from './types';

/** What the folder holds. */
const entries = new Map<string, string>();
/** The addresses that were asked for. */
const downloads: string[] = [];

export const files = {
  entries,
  downloads,
  getUri: async name => (entries.has(name) ? `file:///velk/${name}` : undefined),
  async download(url, name) {
    downloads.push(url);
    const answer = await fetch(url);
    if (!answer.ok) throw new Error(`The server answered with ${answer.status}`);
    entries.set(name, await answer.text());
  },
  readText: async name => entries.get(name),
  writeText: async (name, text) => void entries.set(name, text),
  remove: async name => void entries.delete(name),
} satisfies FilesPort & Record<string, unknown>;
