/*
 * Keeps favourites and watch history in memory, one record per realm and user. The function that
 * the store returns creates the record at the first request, empty for a guest and otherwise
 * sampled from the catalogue. Later requests get the same object, so a change made to it persists.
 */
import { HOUR } from '../durations';
import type { User } from '../sessions/sessions';
import type { Catalogue } from './model';

export interface UserData {
  /** Newest first. */
  favourites: number[];
  favouriteChannels: number[];
  /** Keyed by video id, newest first. */
  history: Map<number, { seconds: number; at: number }>;
}

/** The watched fraction of each video in the sample history. */
const WATCHED = [0.35, 1, 0.72, 0.08, 0.5, 1, 0.21, 0.94, 0.63, 1, 0.42, 0.3, 0.88, 0.05];

export function createUserDataStore() {
  const users = new Map<string, UserData>();

  return ({ id, isGuest }: User, realm: string, catalogue: Catalogue): UserData => {
    const key = `${realm} ${id}`;
    const userData =
      users.get(key) ?? (isGuest ? createEmptyUserData() : createSampleUserData(catalogue));
    users.set(key, userData);
    return userData;
  };
}

const createEmptyUserData = (): UserData => ({
  favourites: [],
  favouriteChannels: [],
  history: new Map(),
});

/** Members start with favourites and history, so that those screens have content. */
function createSampleUserData({ vods }: Catalogue): UserData {
  const open = [...vods.values()].filter(({ accessLevel }) => accessLevel === 'GRANTED');
  // Takes the videos at 0, 3, 6 and so on, at most one for each fraction.
  const watched = open.filter((_, index) => index % 3 === 0).slice(0, WATCHED.length);
  return {
    favourites: open.flatMap(({ id }, index) => (index % 4 === 1 ? Number(id) : [])).slice(0, 15),
    favouriteChannels: [102],
    history: new Map(
      watched.map(({ id, duration = 0 }, index) => {
        const seconds = Math.round(duration * (WATCHED[index] ?? 0));
        // The first video was watched 2 hours ago, the second 11, so insertion order is newest
        // first.
        return [Number(id), { seconds, at: Date.now() - (2 + index * 9) * HOUR }];
      }),
    ),
  };
}
