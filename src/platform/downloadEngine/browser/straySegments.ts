import { promisifyRequest } from 'idb-keyval';

// The names and the layout of the player library's database, which it versions.
const DATABASE = 'shaka_offline_db';
const MANIFESTS = 'manifest-v5';
const SEGMENTS = 'segment-v5';

interface StoredManifest {
  streams: { segments: { dataKey: number; initSegmentKey: number | null }[] }[];
}

/**
 * The library links segments to their manifest only at the end of a download, so a page that is
 * closed halfway leaves segments that it can no longer remove. No download may be running.
 */
export async function removeStraySegments() {
  const database = await promisifyRequest(indexedDB.open(DATABASE));
  try {
    const transaction = database.transaction([MANIFESTS, SEGMENTS], 'readwrite');
    const manifests: StoredManifest[] = await promisifyRequest(
      transaction.objectStore(MANIFESTS).getAll(),
    );
    const usedKeys = new Set<unknown>(
      manifests
        .flatMap(({ streams }) => streams.flatMap(({ segments }) => segments))
        .flatMap(({ dataKey, initSegmentKey }) => [dataKey, initSegmentKey]),
    );
    const segments = transaction.objectStore(SEGMENTS);
    for (const key of await promisifyRequest(segments.getAllKeys())) {
      if (!usedKeys.has(key)) segments.delete(key);
    }
    await promisifyRequest(transaction);
  } finally {
    database.close();
  }
}
