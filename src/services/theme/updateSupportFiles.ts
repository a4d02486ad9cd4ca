import { eventManager } from '@/platform/events';
import { files } from '@/platform/files';
import { summarizeError } from '@/services/summarizeError';
import { type Assets, findFile, getFileName } from './assets';
import type { Ledger } from './ledger';
import { ThemeSetupEvent } from './ThemeSetupEvent';
import { type ReportStep, ThemeSetupStep } from './ThemeSetupStep';

type Process = (key: string, url: string) => Promise<unknown>;

/**
 * Brings the folder to what the theme wants, and tells how far that has come. A file that the app
 * may be dressed in stays until the one in its place has come.
 */
export async function updateSupportFiles(wanted: Assets, ledger: Ledger, report: ReportStep) {
  const ready = await findReady(wanted, ledger);
  const missing = Object.entries(wanted).filter(([key]) => !ready.has(key));
  const stale = Object.entries(ledger.assets).filter(([key, url]) => wanted[key] !== url);
  const total = missing.length + stale.length;
  let processed = 0;
  const failures: Error[] = [];

  // All of them end, whatever fails, so that nothing goes on behind the next run.
  const forEach = (entries: [string, string][], process: Process) =>
    Promise.all(
      entries.map(async ([key, url]) => {
        try {
          await process(key, url);
          processed++;
          const progress = Number(((processed / total) * 100).toFixed(2));
          eventManager.emit(ThemeSetupEvent.PROGRESS, { progress });
        } catch (error) {
          const reason = JSON.stringify(summarizeError(error));
          failures.push(new Error(`Error updating file: ${url} (${reason})`));
        }
      }),
    );

  report(ThemeSetupStep.DOWNLOAD_SUPPORT_FILES, missing);
  const downloads = new Map<string, Promise<void>>();
  await forEach(missing, async (key, url) => {
    const name = getFileName(url);
    if (!name) return;
    const download = downloads.get(name) ?? files.download(downloadUrl(url, name), name);
    downloads.set(name, download);
    await download;
    await ledger.enter(key, url);
  });

  const replaced = stale.filter(([key, url]) => !wanted[key] || ledger.assets[key] !== url);
  await forEach(replaced, async (key, url) => {
    if (!wanted[key]) await ledger.drop(key);
    const name = getFileName(url);
    const isUsed = Object.values(ledger.assets).includes(url);
    if (name && !isUsed) await files.remove(name).catch(() => {});
  });
  if (failures[0]) throw failures[0];
}

/** The wanted assets whose files are there. The system may have cleared away what the ledger has. */
async function findReady(wanted: Assets, { assets }: Ledger) {
  const ready = new Set<string>();
  for (const [key, url] of Object.entries(wanted)) {
    if (assets[key] === url && (await findFile(url))) ready.add(key);
  }
  return ready;
}

/** Documents may name a font without its type, but it is served with it. */
const downloadUrl = (url: string, name: string) =>
  /\.ttf$/i.test(name) && !/\.ttf/i.test(url) ? `${url}.ttf` : url;
