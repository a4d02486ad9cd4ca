import { files } from '../../platform/files';
import type { Assets } from './assets';

const FILE = 'themeSetup.json';

interface ThemeSetupLedger {
  /** The part of the realm that the theme is for. */
  partitionKey: string | null;
  assets: Assets;
}

/** A ledger that cannot be read says nothing, and all is fetched anew. */
async function read(): Promise<ThemeSetupLedger> {
  const text = await files.readText(FILE);
  try {
    const { partitionKey = null, assets } = JSON.parse(text ?? '');
    return { partitionKey, assets: { ...assets } };
  } catch {
    return { partitionKey: null, assets: {} };
  }
}

/** What has been fetched, and from where. Each change is kept at once, in the order of the changes. */
export async function openLedger() {
  const ledger = await read();
  let saved = Promise.resolve();
  const save = () => {
    const text = JSON.stringify(ledger);
    saved = saved.then(() => files.writeText(FILE, text));
    return saved;
  };

  return {
    assets: ledger.assets,
    enter(key: string, url: string) {
      ledger.assets[key] = url;
      return save();
    },
    drop(key: string) {
      delete ledger.assets[key];
      return save();
    },
    belongTo(partitionKey: string | null) {
      ledger.partitionKey = partitionKey;
      return save();
    },
  };
}
export type Ledger = Awaited<ReturnType<typeof openLedger>>;
