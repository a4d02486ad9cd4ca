import * as fs from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import type { Disk } from './types';

const root = join(tmpdir(), `velk-downloads-${process.pid}`);

export const setTransfersWifiOnly = (_flag: boolean) => {};

/** Real files in a temporary folder. */
export const disk = {
  root,
  maxTransfers: 2,
  exists: path => fs.existsSync(join(root, path)),
  readText: path => fs.promises.readFile(join(root, path), 'utf8').catch(() => undefined),
  writeText(path, text) {
    fs.mkdirSync(dirname(join(root, path)), { recursive: true });
    fs.writeFileSync(join(root, path), text);
  },
  async download({ url, path, signal }) {
    const response = await fetch(url, { signal });
    if (!response.ok) throw new Error(`The transfer failed with status ${response.status}`);
    fs.writeFileSync(join(root, path), new Uint8Array(await response.arrayBuffer()));
  },
  removeFolder: path => fs.rmSync(join(root, path), { recursive: true, force: true }),
  getPlayableUrl: async path => `file://${join(root, path)}`,
} satisfies Disk & Record<string, unknown>;
