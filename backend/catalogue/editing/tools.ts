import type { PictureKind } from '../../pictures/kinds';
import type { Catalogue } from '../model';

/** What an editor works with. */
export interface Tools {
  catalogue: Catalogue;
  now: number;
  /** Says an English text in the reader's language. */
  say: (text: string) => string;
  /** The address of a picture of its own for every seed. */
  picture: (kind: PictureKind, seed: string) => string;
}
