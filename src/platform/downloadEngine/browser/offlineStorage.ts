import shaka from 'shaka-player/dist/shaka-player.compiled-es2021';
import { startupConfig } from '@/config/device';
import { throwIfAborted } from '../abort';
import { chooseAudio, chooseVariant } from '../chooseTracks';
import { PermanentError } from '../errors';
import type { SaveRequest } from '../types';

const RETRY = { maxAttempts: 2, baseDelay: 250 };
const HLS_TYPE = 'application/x-mpegurl';

/** All realms share the library's database. */
const getOwner = (key: string) => `${startupConfig.realm}/${key}`;

async function withStorage<T>(use: (storage: shaka.offline.Storage) => Promise<T>) {
  const storage = new shaka.offline.Storage();
  try {
    return await use(storage);
  } finally {
    await storage.destroy();
  }
}

function chooseTracks(tracks: shaka.extern.TrackList, { quality, language }: SaveRequest) {
  const variants = tracks.filter(({ type }) => type === 'variant');
  const audio = chooseAudio(variants, language, ({ primary }) => primary);
  const variant = chooseVariant(
    variants.filter(track => track.language === audio?.language),
    quality,
  );
  return tracks.filter(track => track === variant || track.type === 'text');
}

export const remove = (key: string) =>
  withStorage(async storage => {
    for (const { appMetadata, offlineUri } of await storage.list()) {
      const isOwn = Reflect.get(appMetadata ?? {}, 'owner') === getOwner(key);
      if (isOwn && offlineUri) await storage.remove(offlineUri);
    }
  });

/** The library cannot continue a partial copy, so each attempt starts again. */
export async function save(request: SaveRequest) {
  const { key, url, signal, onProgress } = request;
  await remove(key);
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
