import type { BucketShortcuts } from '@/api/content';
import {
  type ContentBucket,
  ContentSection,
  isBucketEPG,
  type PagingInfo,
} from '@/api/contentModel';
import { union } from '@/store/lists';
import { idleList, keepFurtherPages, pagingInitialState, requestFirstPage } from '@/store/paging';
import { keepUnchanged } from '@/utils/merge';
import type { FetchedSection, FirstPageRequest } from './actions';
import { sectionInitialState } from './initialState';
import {
  transformFavouritesToBuckets,
  transformHistoryToBuckets,
  transformPlaylistInfoToBuckets,
} from './listBuckets';
import { normalizeData } from './normalize';
import { withBucket, withBuckets, withItems, withSection } from './stateUpdates';
import type { ContentState, SectionState } from './types';

export function emptySection(state: ContentState, section: string): ContentState {
  const buckets = { ...state.buckets };
  for (const bucketId of state.sections[section]?.bucketIds ?? []) delete buckets[bucketId];
  return { ...state, buckets, sections: { ...state.sections, [section]: sectionInitialState } };
}

/** A playlist, which is requested with its bucket id, also has a status of its own. */
export function requestSection(state: ContentState, { section, bucketId }: FirstPageRequest) {
  const requested = withSection(state, section, requestFirstPage);
  return bucketId ? withBucket(requested, bucketId, requestFirstPage) : requested;
}

export function getRawBuckets(response: FetchedSection) {
  const { section, playlist, buckets } = response;
  if (section === ContentSection.HISTORY) return transformHistoryToBuckets(response);
  if (section === ContentSection.FAVOURITE) return transformFavouritesToBuckets(response);
  return section === ContentSection.PLAYLIST && playlist
    ? transformPlaylistInfoToBuckets(playlist)
    : buckets;
}

/**
 * Inserts a page of buckets at its place. After a refresh, the stored buckets that the page no longer
 * contains have been removed; those after the page stay until their own page is fetched.
 */
function placeBuckets(stored: string[], page: string[], { cursor, paging }: FetchedSection) {
  const start = cursor == null ? 0 : stored.indexOf(String(cursor)) + 1 || stored.length;
  const later = paging?.moreDataAvailable ? stored.slice(start) : [];
  const last = page.findLast(id => later.includes(id));
  const rest = last === undefined ? later : later.slice(later.indexOf(last) + 1);
  return union([...stored.slice(0, start), ...page], rest);
}

/** Buckets that have a shortcut come first, in the order of the shortcuts. */
function sortByShortcuts(bucketIds: string[], { items }: SectionState['bucketShortcuts']) {
  const known = new Set(bucketIds);
  const first = items.map(({ exid }) => String(exid)).filter(exid => known.has(exid));
  return union(first, bucketIds);
}

/** Such a page counts as a failure, because its list would request it over and over. */
const repeatsCursor = (page?: PagingInfo, stored?: PagingInfo) =>
  page?.moreDataAvailable === true && page.lastSeen === stored?.lastSeen;

function addPage(stored: ContentBucket<string>, page?: ContentBucket<string>) {
  const hasFailed = !page || repeatsCursor(page.paging, stored.paging);
  return {
    ...(page ?? stored),
    ...idleList,
    contentList: union(stored.contentList, page?.contentList ?? []),
    error: hasFailed,
    hasNextPageFailed: hasFailed,
  };
}

/** Stores a page of a section, or the next page of one of its buckets. */
export function storeSection(state: ContentState, response: FetchedSection): ContentState {
  const { section: name, paginatedBucketId, playlist, seo } = response;
  const section = state.sections[name] ?? sectionInitialState;
  const paging = playlist?.paging ?? response.paging ?? pagingInitialState;
  const { buckets, contents, sectionHasBackgroundVideo } = normalizeData(getRawBuckets(response));

  if (response.keepsPages && !paginatedBucketId) {
    for (const [id, bucket] of Object.entries(buckets.byId)) {
      // The further channels of a guide would lack the new programmes.
      if (isBucketEPG(bucket)) continue;
      const stored = state.buckets[id]?.contentList;
      const contentList = keepFurtherPages(bucket.contentList, bucket.paging, stored);
      buckets.byId[id] = { ...bucket, contentList };
    }
  }

  const paged = paginatedBucketId === undefined ? undefined : state.buckets[paginatedBucketId];
  if (paged) buckets.byId[paged.bucketId] = addPage(paged, buckets.byId[paged.bucketId]);

  const isFirstPage = !paginatedBucketId && response.cursor == null;
  const bucketShortcuts =
    isFirstPage && response.bucketShortcuts
      ? { ...idleList, ...response.bucketShortcuts }
      : section.bucketShortcuts;
  const pagedBucketIds = paginatedBucketId
    ? section.pagedBucketIds
    : placeBuckets(section.pagedBucketIds, buckets.allIds, response);

  const stored = withSection(state, name, {
    bucketIds: sortByShortcuts(pagedBucketIds, bucketShortcuts),
    pagedBucketIds,
    bucketShortcuts,
    error: false,
    ...(isFirstPage && { sectionHasBackgroundVideo }),
    ...(!paginatedBucketId && {
      ...idleList,
      paging,
      heroes: keepUnchanged(section.heroes, response.heroes ?? []),
      seo,
    }),
  });
  return withItems(withBuckets(stored, buckets.byId), contents.byId);
}

export const withShortcuts = (
  state: ContentState,
  section: string,
  update: (stored: SectionState['bucketShortcuts']) => SectionState['bucketShortcuts'],
) =>
  withSection(state, section, stored => ({
    ...stored,
    bucketShortcuts: update(stored.bucketShortcuts),
  }));

/** Appends a page of shortcuts. */
export const storeShortcuts = (
  state: ContentState,
  section: string,
  { items, paging }: BucketShortcuts,
) =>
  withShortcuts(state, section, stored => ({
    ...idleList,
    items: [...stored.items, ...items],
    paging: { ...pagingInitialState, ...paging },
    hasNextPageFailed: repeatsCursor(paging, stored.paging),
  }));

/** Whether a section page shows this row. */
export const isRowShown = (bucket?: { contentList: unknown[] }) =>
  bucket !== undefined && bucket.contentList.length > 0;

export const countRows = ({ buckets, sections }: ContentState, section: string) =>
  sections[section]?.bucketIds.filter(id => isRowShown(buckets[id])).length ?? 0;
