import { pictureUrl } from '../../pictures/pictureUrl';
import type { Catalogue } from '../model';
import { wordsIn } from '../words';
import { pageMaker } from './pages';
import { stockKeeper } from './stock';
import type { Tools } from './tools';

interface Circumstances {
  /** Two letters. */
  language: string;
  origin: string;
  now: number;
}

/**
 * Puts a realm's catalogue together. Texts are given in English and come out in the reader's language
 * as far as they are translated.
 */
export function createEditor({ language, origin, now }: Circumstances) {
  const catalogue: Catalogue = {
    vods: new Map(),
    events: new Map(),
    playlists: new Map(),
    seasons: new Map(),
    series: new Map(),
    channels: [],
    tagged: new Map(),
    sections: new Map(),
  };
  const tools: Tools = {
    catalogue,
    now,
    say: wordsIn(language),
    picture: (kind, seed) => pictureUrl(origin, kind, seed),
  };
  return { ...tools, ...stockKeeper(tools), ...pageMaker(tools) };
}

export type Editor = ReturnType<typeof createEditor>;
