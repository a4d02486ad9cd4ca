import { throwIfAborted, untilAborted, wait } from './abort';
import { chooseSubtitles, saveCopy } from './copies';
import { PermanentError, UnreachableError } from './errors';
import type { Entry } from './ledger';
import type { createStreamLookup } from './streamLookup';
import type { DownloadEngineConfig, DownloadEngineState, MediaStore } from './types';

/** In milliseconds. */
export const DELAYS = {
  /** Before the second and the third attempt; after those the download has failed. */
  retries: [1000, 3000],
  /** Between attempts while the backend is unreachable, which are not counted. */
  unreachable: 15_000,
};
const PROGRESS_INTERVAL = 250;
/** A download that got this much further since its last failure has all its attempts again. */
const PROGRESS_STEP = 0.01;

/** What a running download reports to the queue that owns its entry. */
interface Queue {
  notify(entry: Entry): void;
  setState(entry: Entry, state: DownloadEngineState): void;
  /** Writes the ledger. */
  save(): Promise<void>;
  complete(entry: Entry, location: string): Promise<void>;
  fail(entry: Entry): Promise<void>;
}

/** Returns a function that runs one download, with retries, until it ends or is aborted. */
export function createRunner(
  media: MediaStore,
  lookup: ReturnType<typeof createStreamLookup>,
  delays: typeof DELAYS,
  queue: Queue,
) {
  async function run(api: DownloadEngineConfig, entry: Entry, signal: AbortSignal) {
    let retries = [...delays.retries];
    let bestProgress = entry.progress;
    while (!signal.aborted) {
      try {
        return await attempt(api, entry, signal);
      } catch (error) {
        if (signal.aborted) return;
        const isUnreachable = error instanceof UnreachableError;
        const hasAdvanced = entry.progress >= bestProgress + PROGRESS_STEP;
        if (hasAdvanced) bestProgress = entry.progress;
        if (isUnreachable || hasAdvanced) retries = [...delays.retries];
        const delay = isUnreachable ? delays.unreachable : retries.shift();
        if (delay === undefined || error instanceof PermanentError) return queue.fail(entry);
        if (isUnreachable) queue.setState(entry, 'PAUSED');
        await wait(delay, signal);
      }
    }
  }

  /** Tries the video's streams in order, as the player does. */
  async function attempt(api: DownloadEngineConfig, entry: Entry, signal: AbortSignal) {
    const streams = await untilAborted(lookup.getStreams(api, entry.id), signal);
    throwIfAborted(signal);
    queue.setState(entry, 'DOWNLOADING');
    const onProgress = createProgressReporter(entry, signal);
    let failure: unknown;
    for (const stream of streams) {
      throwIfAborted(signal);
      const subtitles = chooseSubtitles(stream, entry.subtitleFormat);
      // The ledger names the files before they exist, so that a killed app leaves no strays.
      entry.subtitles = [...new Set([...entry.subtitles, ...subtitles.keys()])];
      await queue.save();
      try {
        const parts = { url: stream.url, subtitles, signal, onProgress };
        return await queue.complete(entry, await saveCopy(media, entry, parts));
      } catch (error) {
        failure = error;
      }
    }
    throw failure;
  }

  function createProgressReporter(entry: Entry, signal: AbortSignal) {
    let notifiedAt = 0;
    return (fraction: number) => {
      if (signal.aborted) return;
      entry.progress = Math.min(1, fraction);
      if (Date.now() - notifiedAt < PROGRESS_INTERVAL) return;
      notifiedAt = Date.now();
      queue.notify(entry);
    };
  }

  return run;
}
