import { crashReporter } from '@/platform/crashReporter';
import { network } from '@/platform/network';
import type { Reachability } from '@/platform/network/types';
import { createSignal } from '@/utils/signal';
import { removeCopy, toRecord } from './copies';
import { createRunner, DELAYS } from './createRunner';
import { type Entry, readLedger, writeLedger } from './ledger';
import { createStreamLookup } from './streamLookup';
import type {
  DownloadEngine,
  DownloadEngineConfig,
  DownloadEngineEvents,
  DownloadEngineState,
  MediaStore,
} from './types';

type Signals = {
  [Name in keyof DownloadEngineEvents]: ReturnType<typeof createSignal<DownloadEngineEvents[Name]>>;
};

const isUnfinished = ({ state }: Entry) => state === 'DOWNLOADING' || state === 'PAUSED';

/** The queue and its ledger, which are the same on every platform. */
export function createEngine(media: MediaStore, delays = DELAYS): DownloadEngine {
  const signals: Signals = { downloadUpdate: createSignal(), tokenExpired: createSignal() };
  const lookup = createStreamLookup(token => signals.tokenExpired.send([token]));
  let config: DownloadEngineConfig | undefined;
  let connection: Reachability | undefined;
  let isWifiOnly: boolean | undefined;
  let entries: Entry[] = [];
  let isLoaded = false;
  let active: { entry: Entry; controller: AbortController; done: Promise<void> } | undefined;
  let lastOperation: Promise<unknown> = Promise.resolve();

  /** Ledger operations run one at a time, so that a listing never overtakes a change. */
  function exclusive<T>(operation: () => Promise<T>) {
    const result = lastOperation.then(load).then(operation);
    lastOperation = result.catch(() => {});
    return result;
  }

  async function load() {
    if (isLoaded) return;
    entries = await readLedger();
    isLoaded = true;
    // The app may have been killed while it was removing these files.
    for (const entry of entries.filter(({ state }) => state === 'ERROR')) {
      await (entry.isDeleted ? discard(entry) : removeCopy(media, entry)).catch(() => {});
    }
    schedule();
  }

  async function discard(entry: Entry) {
    await removeCopy(media, entry);
    entries = entries.filter(other => other !== entry);
    await writeLedger(entries);
  }

  const find = (id: string) => entries.find(entry => entry.id === id);

  function notify({ id, state, progress }: Entry) {
    signals.downloadUpdate.send({ id, state, progress });
  }

  function setState(entry: Entry, state: DownloadEngineState) {
    if (entry.state === state) return;
    entry.state = state;
    notify(entry);
  }

  /** Starts the oldest download that may run, and pauses those that may not. */
  function schedule() {
    if (!config || !connection) return;
    const { isConnected, type } = connection;
    const mayRun = (entry: Entry) =>
      lookup.hasToken() &&
      isConnected &&
      !(type === 'cellular' && (isWifiOnly ?? entry.isWifiOnly));
    const queue = entries.filter(isUnfinished);
    for (const entry of queue) setState(entry, mayRun(entry) ? 'DOWNLOADING' : 'PAUSED');
    if (active && !mayRun(active.entry)) return active.controller.abort();

    const entry = queue.filter(mayRun).at(-1);
    if (active || !entry) return;
    const controller = new AbortController();
    const done = run(config, entry, controller.signal).finally(() => {
      active = undefined;
      schedule();
    });
    active = { entry, controller, done };
  }

  /** A copy counts as complete only once the ledger on disk says so. */
  const complete = (entry: Entry, location: string) =>
    exclusive(async () => {
      const finished: Entry = { ...entry, state: 'DOWNLOADED', progress: 1, location };
      await writeLedger([finished, ...entries.filter(other => other !== entry)]);
      entries = [Object.assign(entry, finished), ...entries.filter(other => other !== entry)];
      notify(entry);
    });

  /** The files go first, because a full disk has no room for the ledger. */
  const fail = (entry: Entry) =>
    exclusive(async () => {
      await removeCopy(media, entry).catch(crashReporter.captureException);
      entry.progress = 0;
      setState(entry, 'ERROR');
      await writeLedger(entries).catch(crashReporter.captureException);
    });

  const save = () => exclusive(() => writeLedger(entries));
  const run = createRunner(media, lookup, delays, { notify, setState, save, complete, fail });

  /** Takes a download out of the queue, and waits until it has stopped writing. */
  async function stop(entry: Entry) {
    entry.state = 'ERROR';
    if (active?.entry !== entry) return;
    active.controller.abort();
    await active.done;
  }

  const list = (matches: (entry: Entry) => boolean) =>
    exclusive(() => Promise.all(entries.filter(matches).map(entry => toRecord(media, entry))));

  const saveWifiOnly = (flag: boolean) =>
    exclusive(async () => {
      const changed = entries.filter(entry => isUnfinished(entry) && entry.isWifiOnly !== flag);
      for (const entry of changed) entry.isWifiOnly = flag;
      if (changed.length > 0) await writeLedger(entries);
    });

  function setConnection(next: Reachability) {
    connection = next;
    schedule();
  }

  return {
    setup(next) {
      if (!config) {
        network.onChange(setConnection);
        network.fetch().then(setConnection, crashReporter.captureException);
      }
      config = next;
    },
    setToken(token) {
      lookup.setToken(token);
      schedule();
    },
    setWiFiOnlyDownloads(flag) {
      // A running transfer keeps its rule, and iOS drops it without a word when the rule changes.
      if (Boolean(flag) !== Boolean(isWifiOnly)) active?.controller.abort();
      isWifiOnly = flag;
      schedule();
      if (flag !== undefined) saveWifiOnly(flag).catch(crashReporter.captureException);
    },
    addListener: (name, listener) => signals[name].listen(listener),

    addDownload: download =>
      exclusive(async () => {
        const existing = find(download.id);
        if (!existing || existing.state === 'ERROR') {
          const subtitles = existing?.subtitles ?? [];
          const entry: Entry = {
            ...download,
            state: 'DOWNLOADING',
            progress: 0,
            subtitles,
            isWifiOnly,
          };
          const next = [entry, ...entries.filter(other => other !== existing)];
          await writeLedger(next);
          entries = next;
        }
        // The caller records the start first, and then learns the actual state.
        setTimeout(() => {
          schedule();
          const entry = find(download.id);
          if (entry) notify(entry);
        });
      }),
    getAllDownloads: () => list(() => true),
    getDownloads: state => list(entry => entry.state === state),
    async getDownload(id) {
      const [record] = await list(entry => entry.id === id);
      if (!record) throw new Error(`There is no download ${id}`);
      return record;
    },
    async removeDownload(id) {
      const entry = await exclusive(async () => find(id));
      if (!entry) return;
      await stop(entry);
      await exclusive(async () => {
        if (!entries.includes(entry)) return;
        // If the app is killed halfway, the rest must not pass for a complete copy.
        entry.state = 'ERROR';
        entry.isDeleted = true;
        await writeLedger(entries).catch(() => {});
        await discard(entry);
      }).catch(cause => {
        throw Object.assign(new Error('Cannot remove the files', { cause }), {
          code: 'deleteError',
        });
      });
    },
  };
}
