import type { ImageKind } from '../../images/kinds';
import type { Catalogue } from '../model';

export interface BuilderContext {
  catalogue: Catalogue;
  now: number;
  /** Translates an English string into the catalogue's language. */
  translate: (text: string) => string;
  /** Returns the URL of a generated image, unique per seed. */
  image: (kind: ImageKind, seed: string) => string;
}
