import { files } from '../../platform/files';
import { errorFacts } from '../errorFacts';
import { type Assets, extractFileName } from './assets';
import type { Ledger } from './ledger';

type Entry = [key: string, url: string];

const withFont = /\.ttf$/i;

/** Fonts may be named in the document without their type, but are served with it. */
const downloadUrl = (url: string, name: string) =>
  withFont.test(name) && !/\.ttf/i.test(url) ? `${url}.ttf` : url;

/** Lets all of them end, so that nothing of a failed run goes on behind the next one. */
async function forAll(entries: Entry[], process: (...entry: Entry) => Promise<void>) {
  const ends = await Promise.allSettled(
    entries.map(async ([key, url]) => {
      try {
        await process(key, url);
      } catch (error) {
        throw new Error(`Error updating file: ${url} (${JSON.stringify(errorFacts(error))})`);
      }
    }),
  );
  for (const end of ends) if (end.status === 'rejected') throw end.reason;
}

/** Removes what the theme no longer has, and `done` hears of each. */
export function removeFiles(stale: Entry[], wanted: Assets, ledger: Ledger, done: () => void) {
  const names = new Set(Object.values(wanted).map(extractFileName));
  return forAll(stale, async (key, url) => {
    const name = extractFileName(url);
    if (name && !names.has(name)) await files.remove(name).catch(() => {});
    await ledger.drop(key);
    done();
  });
}
