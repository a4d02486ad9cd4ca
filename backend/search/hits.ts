import type { FastifyRequest } from 'fastify';
import type { SearchHit } from '@/api/search';
import { getCatalogue } from '../catalogue/catalogueCache';
import type { Catalogue } from '../catalogue/model';
import { createTranslator } from '../catalogue/translate';
import { getOrigin } from '../getOrigin';
import { getRealmLanguages } from '../realms/document';
import { type Entry, entryOf } from './find';

const indexes = new WeakMap<Catalogue, Entry<SearchHit>[]>();

/** All that can be found in an index; its name holds that of the realm. */
export function indexFor(request: FastifyRequest, name: string) {
  const realm = /^prod-(.*)-livestreaming-events$/.exec(name)?.[1] ?? '';
  const catalogue = getCatalogue(realm, 'en', getOrigin(request));
  const index = indexes.get(catalogue) ?? indexOf(catalogue, getRealmLanguages(realm));
  indexes.set(catalogue, index);
  return index;
}

function indexOf({ vods, events, playlists, series }: Catalogue, locales: string[]) {
  const said = locales.map(locale => ({ locale, say: createTranslator(locale.slice(0, 2)) }));
  const cards = [...series.values()].map(({ card }) => card);
  return [
    ...cards,
    ...[...playlists.values()].map(({ item }) => item),
    ...events.values(),
    ...vods.values(),
  ].map(item => {
    const { title = '', description = '' } = item;
    const localisations = Object.fromEntries(
      said.map(({ locale, say }) => [locale, { title: say(title), description: say(description) }]),
    );
    const hit = { ...item, localisations, videosCount: item.vodCount };
    const titles = Object.values(localisations).map(texts => texts.title);
    const descriptions = Object.values(localisations).map(texts => texts.description);
    return entryOf(hit, [title, ...titles].join(' '), [description, ...descriptions].join(' '));
  });
}
