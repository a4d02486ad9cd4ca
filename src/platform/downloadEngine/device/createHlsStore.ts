import { throwIfAborted, untilAborted } from '../abort';
import type { MediaStore, SaveRequest } from '../types';
import { ENTRY_PLAYLIST, type Plan, type PlannedFile, planCopy } from './planCopy';
import type { Disk } from './types';

const sumWeights = (files: PlannedFile[]) => files.reduce((sum, { weight }) => sum + weight, 0);

/** Keeps each copy in a folder of its own: local playlists, and the files that they name. */
export function createHlsStore(disk: Disk): MediaStore {
  /** The files of an earlier attempt are kept only if it planned the same copy. */
  async function prepareFolder(key: string, { playlists }: Plan) {
    const matches = await Promise.all(
      [...playlists].map(async ([name, text]) => (await disk.readText(`${key}/${name}`)) === text),
    );
    if (matches.every(Boolean)) return;
    disk.removeFolder(key);
    for (const [name, text] of playlists) disk.writeText(`${key}/${name}`, text);
  }

  async function downloadFiles({ key, signal, onProgress }: SaveRequest, files: PlannedFile[]) {
    const missing = files.filter(({ name }) => !disk.exists(`${key}/${name}`));
    const total = sumWeights(files) || 1;
    let done = total - sumWeights(missing);
    const failures: unknown[] = [];
    // The first failure stops the other transfers too.
    const failure = new AbortController();
    const transfers = AbortSignal.any([signal, failure.signal]);

    async function download({ url, name, weight }: PlannedFile) {
      let counted = 0;
      const count = (fraction: number) => {
        done += (fraction - counted) * weight;
        counted = fraction;
        onProgress(done / total);
      };
      const path = `${key}/${name}`;
      await disk.download({ url, path, signal: transfers, onProgress: count });
      count(1);
    }

    // The workers share one iterator, so each file goes to one of them.
    const queue = missing.values();
    async function work() {
      for (const file of queue) {
        if (transfers.aborted) return;
        await download(file).catch(error => {
          failures.push(error);
          failure.abort();
        });
      }
    }

    throwIfAborted(signal);
    await Promise.all(Array.from({ length: disk.maxTransfers }, work));
    throwIfAborted(signal);
    if (failures.length > 0) throw failures[0];
  }

  return {
    async save(request) {
      const plan = await untilAborted(planCopy(request), request.signal);
      await prepareFolder(request.key, plan);
      await downloadFiles(request, plan.files);
      return `${request.key}/${ENTRY_PLAYLIST}`;
    },
    getPlayableUrl: disk.getPlayableUrl,
    remove: async key => disk.removeFolder(key),
  };
}
