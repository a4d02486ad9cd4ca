import { files } from '@/platform/files';
import * as s from '@/utils/schema';
import type { Assets } from './assets';

const STORED_ASSETS_FILE_PATH = 'themeSetup.json';

const ledgerSchema = s.object({ assets: s.record(s.string) });

/** A missing or invalid ledger counts as empty, so every file is downloaded again. */
async function readAssets(): Promise<Assets> {
  return s.tryParseJson(ledgerSchema, await files.readText(STORED_ASSETS_FILE_PATH))?.assets ?? {};
}

/**
 * The ledger lists the URLs of the downloaded files. Each change is written at once and in order, so
 * that an interrupted run keeps its progress.
 */
export async function openLedger(partitionKey = '') {
  const assets = await readAssets();
  let lastWrite = Promise.resolve();
  const save = () => {
    const json = JSON.stringify({ partitionKey: partitionKey || null, assets });
    lastWrite = lastWrite.then(() => files.writeText(STORED_ASSETS_FILE_PATH, json));
    return lastWrite;
  };

  return {
    assets,
    add(key: string, url: string) {
      assets[key] = url;
      return save();
    },
    remove(key: string) {
      delete assets[key];
      return save();
    },
  };
}
export type ThemeSetupLedger = Awaited<ReturnType<typeof openLedger>>;
