import type { User } from '../sessions/sessions';
import type { Catalogue } from './model';

/** What the catalogue remembers of a user. */
export interface Memory {
  /** The last one kept comes first. */
  favourites: number[];
  favouriteChannels: number[];
  /** By video, the last one watched first. */
  history: Map<number, { seconds: number; at: number }>;
}

const HOUR = 3_600_000;
/** How much was watched of each video, as a part of its length. */
const WATCHED = [0.35, 1, 0.72, 0.08, 0.5, 1, 0.21, 0.94, 0.63, 1, 0.42, 0.3, 0.88, 0.05];

export function createMemories() {
  const memories = new Map<string, Memory>();

  return ({ id, isGuest }: User, realm: string, catalogue: Catalogue): Memory => {
    const key = `${realm} ${id}`;
    const memory = memories.get(key) ?? (isGuest ? nothing() : someWeeks(catalogue));
    memories.set(key, memory);
    return memory;
  };
}

const nothing = (): Memory => ({ favourites: [], favouriteChannels: [], history: new Map() });

/** Members start as if they had been here for a while, so that their lists can be seen. */
function someWeeks({ vods }: Catalogue): Memory {
  const open = [...vods.values()].filter(({ accessLevel }) => accessLevel === 'GRANTED');
  const watched = open.filter((_, index) => index % 3 === 0).slice(0, WATCHED.length);
  return {
    favourites: open.flatMap(({ id }, index) => (index % 4 === 1 ? Number(id) : [])).slice(0, 15),
    favouriteChannels: [102],
    history: new Map(
      watched.map(({ id, duration = 0 }, index) => {
        const seconds = Math.round(duration * (WATCHED[index] ?? 0));
        return [Number(id), { seconds, at: Date.now() - (2 + index * 9) * HOUR }];
      }),
    ),
  };
}
