import type { FastifyRequest } from 'fastify';
import type { RawBucket, RawItem } from '@/api/contentModel';
import { ApiError } from '../../apiError';
import type { Viewer } from '../audience';
import type { Row } from '../model';
import { itemsAfter, type Page, pageAfter } from '../paging';
import type { Part } from './part';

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

function itemsOf(row: Row, viewer: Viewer, { displayGeoblocked }: Display): RawItem[] {
  const items = row.list(viewer);
  return displayGeoblocked === 'SHOW'
    ? items
    : items.filter(({ accessLevel }) => accessLevel !== 'GEOBLOCKED');
}

function bucketOf(row: Row, viewer: Viewer, query: Page & Display): RawBucket {
  const { list, iconUrl, ...bucket } = row;
  const { entries, paging } = itemsAfter(itemsOf(row, viewer, query), query, 5);
  return {
    ...bucket,
    contentList: entries.map(viewer.see),
    paging,
    ...(isGuide(row) && { maxProgrammeWindowSecs: 86_400 }),
  };
}

/** Pages of rows, single rows, and the bar of shortcuts to them. */
export const sections: Part = ({ viewerOf }) => {
  function sectionOf({ catalogue }: Viewer, name: string) {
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
        const viewer = viewerOf(request);
        const { query } = request;
        const { heroes, rows, hasShortcuts } = sectionOf(viewer, request.params.section);
        const shown = rows.filter(
          row =>
            (row.type !== 'SECTION_LINK' || query.displaySectionLinkBuckets === 'SHOW') &&
            (!isGuide(row) || query.displayEpgBuckets === 'SHOW'),
        );
        const { entries, paging } = pageAfter(shown, {
          rpp: query.bpp,
          lastSeen: query.lastSeen,
        });
        const shortcuts = shown.filter(
          row =>
            query.displayEmptyBucketShortcuts !== 'HIDE' || itemsOf(row, viewer, query).length > 0,
        );
        return {
          heroes,
          buckets: entries.map(row => bucketOf(row, viewer, { ...query, lastSeen: undefined })),
          ...(hasShortcuts && { bucketShortcuts: shortcutPage(shortcuts, { rpp: query.bspp }) }),
          // The app takes a page as new by its cursor, so an empty section has one as well.
          paging: { ...paging, lastSeen: paging.lastSeen ?? request.params.section },
          seo: { title: request.params.section },
        };
      });

      api.get<SectionPage>('/content/:section/bucket-shortcuts', async request => {
        const { rows } = sectionOf(viewerOf(request), request.params.section);
        return shortcutPage(rows, request.query);
      });

      const bucket =
        (find: (row: Row, asked: string) => boolean) =>
        async (request: FastifyRequest<BucketPage>) => {
          const viewer = viewerOf(request);
          const { section, bucket: asked } = request.params;
          const row = sectionOf(viewer, section).rows.find(it => find(it, asked));
          if (!row) throw new ApiError(404, 'BUCKET_NOT_FOUND', `${section} has no row ${asked}`);
          return bucketOf(row, viewer, request.query);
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
