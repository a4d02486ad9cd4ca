import { EventManager } from '@/platform/events';
import { files } from '@/platform/files';
import { DownloadError } from '@/platform/files/DownloadError';
import { isGatewayError } from '@/services/http/HttpError';
import { summarizeError } from '@/services/summarizeError';
import { type Assets, extractFileName, findFile, reportBadFile } from './assets';
import type { ThemeSetupLedger } from './ledger';
import { ThemeSetupEvent } from './ThemeSetupEvent';
import { type SetStepInfo, ThemeSetupStep } from './ThemeSetupStep';

type ProcessEntry = (key: string, url: string) => Promise<unknown>;

/**
 * Downloads missing files, removes stale ones and emits the progress. A stale file may be in use, so
 * it stays until its replacement has been downloaded.
 */
export async function updateSupportFiles(
  wanted: Assets,
  ledger: ThemeSetupLedger,
  setStepInfo: SetStepInfo,
) {
  setStepInfo(ThemeSetupStep.COLLECT_FILES_TO_REMOVE, ledger.assets);
  const stale = Object.entries(ledger.assets).filter(([key, url]) => wanted[key] !== url);
  setStepInfo(ThemeSetupStep.COLLECT_FILES_TO_DOWNLOAD, ledger.assets);
  const downloaded = await findDownloadedKeys(wanted, ledger);
  const missing = Object.entries(wanted).filter(([key]) => !downloaded.has(key));
  const totalFilesToProcess = missing.length + stale.length;
  let totalFilesProcessed = 0;
  const failures: Error[] = [];

  // Every entry settles even if one fails, so that no download overlaps the next run.
  const forEach = (entries: [string, string][], process: ProcessEntry) =>
    Promise.all(
      entries.map(async ([key, url]) => {
        try {
          await process(key, url);
          totalFilesProcessed++;
          const progress = Number(((totalFilesProcessed / totalFilesToProcess) * 100).toFixed(2));
          EventManager.emit(ThemeSetupEvent.PROGRESS, { progress });
        } catch (error) {
          const reason = JSON.stringify(summarizeError(error));
          failures.push(new Error(`Error updating file: ${url} (${reason})`));
        }
      }),
    );

  setStepInfo(ThemeSetupStep.DOWNLOAD_SUPPORT_FILES, missing);
  const downloads = new Map<string, Promise<void>>();
  await forEach(missing, async (key, url) => {
    const name = extractFileName(url);
    if (!name) return;
    const download = downloads.get(name) ?? files.download(getDownloadUrl(url, name), name);
    downloads.set(name, download);
    try {
      await download;
    } catch (error) {
      if (!(error instanceof DownloadError) || isGatewayError(error.status)) throw error;
      // The theme keeps the earlier or built-in file, and the next run requests this one again.
      return reportBadFile(url, error);
    }
    await ledger.add(key, url);
  });

  const replaced = stale.filter(([key, url]) => !wanted[key] || ledger.assets[key] !== url);
  // After a failed download, the log must name that step.
  if (failures.length === 0) setStepInfo(ThemeSetupStep.REMOVE_SUPPORT_FILES, replaced);
  await forEach(replaced, async (key, url) => {
    if (!wanted[key]) await ledger.remove(key);
    const name = extractFileName(url);
    const isUsed = Object.values(ledger.assets).includes(url);
    if (name && !isUsed) await files.remove(name).catch(() => {});
  });
  if (failures[0]) throw failures[0];
}

/** Checks the files too, because the system may have deleted one that the ledger lists. */
async function findDownloadedKeys(wanted: Assets, { assets }: ThemeSetupLedger) {
  const downloaded = new Set<string>();
  for (const [key, url] of Object.entries(wanted)) {
    if (assets[key] === url && (await findFile(url))) downloaded.add(key);
  }
  return downloaded;
}

/** A realm document may omit a font's extension, but the server needs it. */
const getDownloadUrl = (url: string, name: string) =>
  /\.ttf$/i.test(name) && !/\.ttf/i.test(url) ? `${url}.ttf` : url;
