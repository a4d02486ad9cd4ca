/*
 * Creates an empty catalogue and the functions that fill it. The content and section builders get
 * the same context object, so both write into one catalogue and share one clock, language and
 * image source. A seed adds content first where a section refers to it.
 */
import { imageUrl } from '../../images/imageUrl';
import type { Catalogue } from '../model';
import { createTranslator } from '../translate';
import { createContentBuilder } from './content';
import type { BuilderContext } from './context';
import { createSectionBuilder } from './sections';

interface BuilderOptions {
  /** A two-letter language code. */
  language: string;
  origin: string;
  now: number;
}

/** The functions with which a seed builds a realm's catalogue. They take English strings. */
export function createCatalogueBuilder({ language, origin, now }: BuilderOptions) {
  const catalogue: Catalogue = {
    vods: new Map(),
    events: new Map(),
    playlists: new Map(),
    seasons: new Map(),
    series: new Map(),
    channels: [],
    tagged: new Map(),
    linkedVideos: new Map(),
    sections: new Map(),
  };
  // `now` is fixed for the whole build, so event times are relative to a single moment.
  const context: BuilderContext = {
    catalogue,
    now,
    translate: createTranslator(language),
    image: (kind, seed) => imageUrl(origin, kind, seed),
  };
  return { ...context, origin, ...createContentBuilder(context), ...createSectionBuilder(context) };
}

export type CatalogueBuilder = ReturnType<typeof createCatalogueBuilder>;
