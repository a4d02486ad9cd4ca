/*
 * Builds the pages made of rows: a whole section, one of its rows, or the short list of links to
 * its rows. A row's list function yields the items for a viewer; getRowItems hides blocked ones,
 * and toBucket pages and personalises the rest. Paging happens on two levels, rows within a
 * section and items within a row. Both use lastSeen, so the section route has to keep them apart.
 * Unknown sections and rows end in a 404 with a code of their own.
 */
import type { FastifyRequest } from 'fastify';
import type { RawBucket, RawItem } from '@/api/contentModel';
import { ApiError } from '../../apiError';
import type { Row, Section } from '../model';
import { itemsAfter, type Page, pageAfter } from '../paging';
import type { Viewer } from '../viewers';
import type { CatalogueRoutes } from './types';

interface Display {
  displayGeoblocked?: string;
  displaySectionLinkBuckets?: string;
  displayEpgBuckets?: string;
  displayEmptyBucketShortcuts?: string;
}

interface SectionQuery extends Page, Display {
  bpp?: string;
  bspp?: string;
}

const isGuide = ({ type }: Row) => type === 'EPG' || type === 'EPG_NOW_NEXT';
const isPersonal = ({ type }: Row) => type === 'VOD_RESUME' || type === 'VOD_FAVOURITES';

function getRowItems(row: Row, viewer: Viewer, { displayGeoblocked }: Display): RawItem[] {
  const items = row.list(viewer);
  // Blocked items go before paging, so they don't leave a page short.
  return displayGeoblocked === 'SHOW'
    ? items
    : items.filter(({ accessLevel }) => accessLevel !== 'GEOBLOCKED');
}

/** The user's own rows get a shortcut only once they have items, because it would lead nowhere. */
function getShortcutRows(rows: Row[], { shortcuts }: Section, viewer: Viewer, query: Display) {
  // The section's own names set the order, and a name without a row is dropped; with no such list,
  // the rows passed in are all candidates.
  const chosen = shortcuts?.flatMap(name => rows.find(row => row.name === name) ?? []) ?? rows;
  return chosen.filter(
    row =>
      (query.displayEmptyBucketShortcuts !== 'HIDE' && !isPersonal(row)) ||
      getRowItems(row, viewer, query).length > 0,
  );
}

function toBucket(row: Row, viewer: Viewer, query: Page & Display): RawBucket {
  // The list is a function and the icon belongs to shortcuts, so neither goes into the bucket.
  const { list, iconUrl, ...bucket } = row;
  const { entries, paging } = itemsAfter(getRowItems(row, viewer, query), query, 5);
  return {
    ...bucket,
    contentList: entries.map(viewer.personalise),
    paging,
    ...(isGuide(row) && { maxProgrammeWindowSecs: 86_400 }),
  };
}

/** Section pages, single buckets and bucket shortcuts. */
export const sections: CatalogueRoutes = ({ getViewer }) => {
  function getSection({ catalogue }: Viewer, name: string) {
    const section = catalogue.sections.get(name);
    if (!section) throw new ApiError(404, 'SECTION_NOT_FOUND', `There is no section ${name}`);
    return section;
  }

  return {
    v4(api) {
      interface SectionPage {
        Params: { section: string };
        Querystring: SectionQuery;
      }
      interface BucketPage {
        Params: { section: string; bucket: string };
        Querystring: Page & Display;
      }

      api.get<SectionPage>('/content/:section', async request => {
        const viewer = getViewer(request);
        const { query } = request;
        const section = getSection(viewer, request.params.section);
        const { heroes, rows, hasShortcuts } = section;
        const shown = rows.filter(
          row =>
            (row.type !== 'SECTION_LINK' || query.displaySectionLinkBuckets === 'SHOW') &&
            (!isGuide(row) || query.displayEpgBuckets === 'SHOW'),
        );
        const { entries, paging } = pageAfter(shown, {
          rpp: query.bpp,
          lastSeen: query.lastSeen,
        });
        // Built from the shown rows of the whole section, not just this page, so a guide or link
        // row that was filtered out gets no shortcut either.
        const shortcuts = getShortcutRows(shown, section, viewer, query);
        // Buckets get lastSeen cleared, because here it marks a row and a bucket has to begin with
        // its first item; rpp still applies to them.
        return {
          heroes,
          buckets: entries.map(row => toBucket(row, viewer, { ...query, lastSeen: undefined })),
          ...(hasShortcuts && { bucketShortcuts: shortcutPage(shortcuts, { rpp: query.bspp }) }),
          paging,
          seo: { title: request.params.section },
        };
      });

      api.get<SectionPage>('/content/:section/bucket-shortcuts', async request => {
        const viewer = getViewer(request);
        const { query } = request;
        const section = getSection(viewer, request.params.section);
        return shortcutPage(getShortcutRows(section.rows, section, viewer, query), query);
      });

      // The two routes differ only in the test that picks the row, by exid or by name. The row
      // filters of the section page aren't applied, so a guide can be fetched directly.
      const bucket =
        (find: (row: Row, requested: string) => boolean) =>
        async (request: FastifyRequest<BucketPage>) => {
          const viewer = getViewer(request);
          const { section, bucket: requested } = request.params;
          const row = getSection(viewer, section).rows.find(it => find(it, requested));
          if (!row)
            throw new ApiError(404, 'BUCKET_NOT_FOUND', `${section} has no row ${requested}`);
          return toBucket(row, viewer, request.query);
        };
      api.get<BucketPage>(
        '/content/:section/bucket/:bucket',
        bucket((row, id) => row.exid === id),
      );
      api.get<BucketPage>(
        '/content/:section/:bucket',
        bucket((row, name) => row.name === name),
      );
    },
  };
};

function shortcutPage(rows: Row[], page: Page) {
  const { entries, paging } = pageAfter(rows, page, 20);
  return { items: entries.map(({ exid, name, iconUrl }) => ({ exid, name, iconUrl })), paging };
}
