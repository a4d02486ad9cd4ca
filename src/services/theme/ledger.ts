import { files } from '@/platform/files';
import type { Assets } from './assets';

const FILE = 'themeSetup.json';

/** A ledger that cannot be read says nothing, and all is fetched anew. */
async function readAssets(): Promise<Assets> {
  const text = await files.readText(FILE);
  try {
    return { ...JSON.parse(text ?? '').assets };
  } catch {
    return {};
  }
}

/**
 * What has been fetched, and from where. Each change is kept at once, in the order of the changes,
 * together with the part of the realm that the user belongs to.
 */
export async function openLedger(partitionKey = '') {
  const assets = await readAssets();
  let saved = Promise.resolve();
  const save = () => {
    const text = JSON.stringify({ partitionKey: partitionKey || null, assets });
    saved = saved.then(() => files.writeText(FILE, text));
    return saved;
  };

  return {
    assets,
    enter(key: string, url: string) {
      assets[key] = url;
      return save();
    },
    drop(key: string) {
      delete assets[key];
      return save();
    },
  };
}
export type Ledger = Awaited<ReturnType<typeof openLedger>>;
