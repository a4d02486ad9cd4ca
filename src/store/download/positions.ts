import { storage } from '@/platform/storage';
import { getActiveSession } from '@/store/session/slice';
import { getStore } from '@/store/store';
import * as s from '@/utils/schema';

/** One entry for each user, so that nobody clears another one's positions. */
const getKey = (user: string) => `downloadPositions ${user}`;

const positionsSchema = s.record(s.number);

const getUserId = () => getActiveSession(getStore().getState()).user?.sub ?? '';

/** Where the user left each downloaded video. The backend does not hear of offline playback. */
export const readPositions = async (
  user = getUserId(),
): Promise<Record<string, number | undefined>> =>
  s.tryParseJson(positionsSchema, await storage.get(getKey(user))) ?? {};

let lastWrite = Promise.resolve();

export function writePosition(id: string, position: number) {
  const user = getUserId();
  // One after the other, because each replaces the positions of all videos.
  const write = lastWrite.then(async () => {
    const seconds = { ...(await readPositions(user)), [id]: position };
    await storage.set(getKey(user), JSON.stringify(seconds));
  });
  lastWrite = write.catch(() => {});
  return write;
}
