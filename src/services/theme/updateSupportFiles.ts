import { eventManager } from '../../platform/events';
import { files } from '../../platform/files';
import { errorFacts } from '../errorFacts';
import { type Assets, findFile, getFileName } from './assets';
import type { Ledger } from './ledger';
import { ThemeSetupEvent } from './ThemeSetupEvent';
import { type ReportStep, ThemeSetupStep } from './ThemeSetupStep';

type Process = (key: string, url: string) => Promise<unknown>;

/** Brings the folder to what the theme wants, and tells how far that has come. */
export async function updateSupportFiles(wanted: Assets, ledger: Ledger, report: ReportStep) {
  const ready = await findReady(wanted, ledger);
  const stale = Object.entries(ledger.assets).filter(([key]) => !ready.has(key));
  const missing = Object.entries(wanted).filter(([key]) => !ready.has(key));
  const total = stale.length + missing.length;
  let processed = 0;

  // All of them end before one's failure counts, so that nothing goes on behind the next run.
  async function forEach(entries: [string, string][], process: Process) {
    const ends = await Promise.allSettled(
      entries.map(async ([key, url]) => {
        try {
          await process(key, url);
        } catch (error) {
          throw new Error(`Error updating file: ${url} (${JSON.stringify(errorFacts(error))})`);
        }
        processed++;
        const progress = Number(((processed / total) * 100).toFixed(2));
        eventManager.emit(ThemeSetupEvent.PROGRESS, { progress });
      }),
    );
    for (const end of ends) if (end.status === 'rejected') throw end.reason;
  }

  report(ThemeSetupStep.REMOVE_SUPPORT_FILES, stale);
  const wantedNames = new Set(Object.values(wanted).map(getFileName));
  await forEach(stale, async (key, url) => {
    const name = getFileName(url);
    if (name && !wantedNames.has(name)) await files.remove(name).catch(() => {});
    await ledger.drop(key);
  });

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
