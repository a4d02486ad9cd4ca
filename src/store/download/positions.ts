import { storage } from '@/platform/storage';
import { getActiveSession } from '@/store/session/slice';
import { getStore } from '@/store/store';
import * as s from '@/utils/schema';

const STORAGE_KEY = 'downloadPositions';

const positionsSchema = s.object({ user: s.string, seconds: s.record(s.number) });

const getUserId = () => getActiveSession(getStore().getState()).user?.sub ?? '';

/** Where the user left each downloaded video. The backend does not hear of offline playback. */
export async function readPositions(
  user = getUserId(),
): Promise<Record<string, number | undefined>> {
  const stored = s.tryParseJson(positionsSchema, await storage.get(STORAGE_KEY));
  return stored?.user === user ? stored.seconds : {};
}

let lastWrite = Promise.resolve();

export function writePosition(id: string, position: number) {
  const user = getUserId();
  // One after the other, because each replaces the positions of all videos.
  const write = lastWrite.then(async () => {
    const seconds = { ...(await readPositions(user)), [id]: position };
    await storage.set(STORAGE_KEY, JSON.stringify({ user, seconds }));
  });
  lastWrite = write.catch(() => {});
  return write;
}
