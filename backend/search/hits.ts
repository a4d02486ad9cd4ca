/*
 * Builds the search index of a realm from its catalogue and caches it for as long as that
 * catalogue object lives. The realm comes from the index name; series, playlists, events and
 * videos then become entries whose words cover the realm's languages.
 */
import type { FastifyRequest } from 'fastify';
import type { SearchHit } from '@/api/search';
import { getCatalogue } from '../catalogue/catalogueCache';
import type { Catalogue } from '../catalogue/model';
import { createTranslator } from '../catalogue/translate';
import { getOrigin } from '../getOrigin';
import { getRealmLanguages } from '../realms/document';
import { createEntry, type Entry } from './find';

/**
 * Keyed by the catalogue object itself, so a new catalogue gets a new index and an old index can
 * be collected with its catalogue.
 */
const indexes = new WeakMap<Catalogue, Entry<SearchHit>[]>();

/** Returns the search index of the realm that the index name contains. */
export function getIndex(request: FastifyRequest, name: string) {
  // "prod-vlk.ostrel-livestreaming-events" gives "vlk.ostrel"; a name of another form gives an
  // empty string.
  const realm = /^prod-(.*)-livestreaming-events$/.exec(name)?.[1] ?? '';
  const catalogue = getCatalogue(realm, 'en', getOrigin(request));
  const index = indexes.get(catalogue) ?? buildIndex(catalogue, getRealmLanguages(realm));
  indexes.set(catalogue, index);
  return index;
}

function buildIndex({ vods, events, playlists, series }: Catalogue, locales: string[]) {
  const translators = locales.map(locale => ({
    locale,
    translate: createTranslator(locale.slice(0, 2)),
  }));
  const cards = [...series.values()].map(({ card }) => card);
  return [
    ...cards,
    ...[...playlists.values()].map(({ item }) => item),
    ...events.values(),
    ...vods.values(),
  ].map(item => {
    // The defaults keep the word "undefined" out of the searchable text.
    const { title = '', description = '' } = item;
    const localisations = Object.fromEntries(
      translators.map(({ locale, translate }) => [
        locale,
        { title: translate(title), description: translate(description) },
      ]),
    );
    const hit = { ...item, localisations, videosCount: item.vodCount };
    const titles = Object.values(localisations).map(texts => texts.title);
    const descriptions = Object.values(localisations).map(texts => texts.description);
    // Joining all translations lets a query in any of the languages find the hit, whose own title
    // stays as the catalogue has it.
    return createEntry(hit, [title, ...titles].join(' '), [description, ...descriptions].join(' '));
  });
}
