/*
 * Keeps offline copies of HLS streams in the browser through Shaka's storage. A save first removes
 * the key's earlier copies, then stores a new one and resolves to its offline URI. Each copy
 * carries its owner as metadata, and removal finds copies by that alone. A shared lock for
 * downloads and an exclusive one for the sweep keep stray segments from being cleared under a
 * running download.
 */
import shaka from 'shaka-player/dist/shaka-player.compiled-es2021';
import { startupConfig } from '@/config/device';
import { throwIfAborted } from '../abort';
import { chooseAudio, chooseVariant } from '../chooseTracks';
import { PermanentError } from '../errors';
import type { SaveRequest } from '../types';
import { removeStraySegments } from './straySegments';
import { yieldToScrolling } from './yieldToScrolling';

const RETRY = { maxAttempts: 2, baseDelay: 250 };
/** Downloads of all tabs share this lock, and the clean-up needs it for itself. */
const LOCK = 'downloads';
const HLS_TYPE = 'application/x-mpegurl';

/** All realms share the library's database. */
const getOwner = (key: string) => `${startupConfig.realm}/${key}`;

async function withStorage<T>(use: (storage: shaka.offline.Storage) => Promise<T>) {
  const storage = new shaka.offline.Storage();
  try {
    // The `await` is needed: without it `finally` would destroy the storage while `use` is still
    // working.
    return await use(storage);
  } finally {
    await storage.destroy();
  }
}

/** One variant and all subtitles. */
function chooseTracks(tracks: shaka.extern.TrackList, { quality, language }: SaveRequest) {
  const variants = tracks.filter(({ type }) => type === 'variant');
  // The audio language is settled first, so quality is ranked only among its variants. With
  // bandwidths of 1, 3 and 6 million there, MEDIUM takes index floor(2 / 2) = 1, the 3 million
  // one.
  const audio = chooseAudio(variants, language, ({ primary }) => primary);
  const variant = chooseVariant(
    variants.filter(track => track.language === audio?.language),
    quality,
  );
  return tracks.filter(track => track === variant || track.type === 'text');
}

const removeCopies = (key: string) =>
  withStorage(async storage => {
    for (const { appMetadata, offlineUri } of await storage.list()) {
      // A copy without metadata gives undefined here, matches no owner and is left alone.
      const isOwn = Reflect.get(appMetadata ?? {}, 'owner') === getOwner(key);
      if (isOwn && offlineUri) await storage.remove(offlineUri);
    }
  });

async function store(request: SaveRequest) {
  const { key, url, signal, onProgress } = request;
  // A signal that has already aborted fires no event, so the listener below would miss it. Nothing
  // is awaited between this check and that listener, so no abort can fall between them.
  throwIfAborted(signal);
  return withStorage(async storage => {
    storage.configure({
      manifest: { retryParameters: RETRY },
      streaming: { retryParameters: RETRY },
      offline: {
        trackSelectionCallback: async (tracks: shaka.extern.TrackList) =>
          chooseTracks(tracks, request),
        progressCallback: (_content: unknown, fraction: number) => onProgress(fraction),
      },
    });
    storage.getNetworkingEngine()?.registerRequestFilter(yieldToScrolling);
    const operation = storage.store(url, { owner: getOwner(key) }, HLS_TYPE);
    const abort = () => operation.abort();
    signal.addEventListener('abort', abort);
    try {
      const { offlineUri }: shaka.extern.StoredContent = await operation.promise;
      if (!offlineUri) throw new PermanentError('The copy has no URI');
      return offlineUri;
    } finally {
      signal.removeEventListener('abort', abort);
    }
  });
}

/** Only secure origins have locks. Elsewhere stray segments stay until the site's data is cleared. */
const hasLocks = () => 'locks' in navigator;

async function cleanUp() {
  if (!hasLocks()) return;
  // The default mode is exclusive, so a download in another tab makes `lock` null, and the sweep
  // is skipped instead of waiting.
  await navigator.locks.request(LOCK, { ifAvailable: true }, lock => lock && removeStraySegments());
}

export async function remove(key: string) {
  await removeCopies(key);
  await cleanUp();
}

/** The library cannot continue a partial copy, so each attempt starts again. */
export async function save(request: SaveRequest) {
  // This comes before the shared lock is taken, because the sweep inside it would otherwise find
  // the lock held and skip.
  await remove(request.key);
  if (!hasLocks()) return store(request);
  const offlineUri = await navigator.locks.request(LOCK, { mode: 'shared' }, () => store(request));
  // A removal during this download had to skip its clean-up.
  await cleanUp();
  return offlineUri;
}
