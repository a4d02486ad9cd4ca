import type {
  AnySectionResponse,
  PlaylistResponse,
  SectionProps,
  SectionRequest,
} from '@/api/content';
import {
  type ContentBucket,
  ContentSection,
  isBucketResponse,
  type PagingInfo,
} from '@/api/contentModel';
import { SECTION_DEFAULTS } from '@/api/pageSizes';
import { getTimezoneOffset } from '@/services/dates';
import type { RealmData } from '@/services/realm';
import type { FetchedSection } from './actions';
import type { ContentState } from './types';

const { fallback } = SECTION_DEFAULTS;

export interface SectionQuery {
  section: string;
  endpoint?: string;
  layout: 'rows' | 'grid';
}

/** The request that a screen opens a section with. A prefetch uses it too, so that both match. */
export const getFirstPageRequest = (
  { section, endpoint, layout }: SectionQuery,
  { geoBlockedContentDisplayMode }: Pick<RealmData, 'geoBlockedContentDisplayMode'>,
) =>
  ({
    section,
    endpoint,
    sectionProps: { ...SECTION_DEFAULTS[layout], displayGeoblocked: geoBlockedContentDisplayMode },
  }) satisfies SectionRequest;

/** The parameters that section pages and bucket pages have in common. */
const getSharedProps = (section: string, props: SectionProps) => ({
  resultPerPage: props.resultPerPage || fallback.resultPerPage,
  displayContentAvailableOnSignIn: props.displayContentAvailableOnSignIn,
  displayGeoblocked: props.displayGeoblocked,
  ...(section === ContentSection.SCHEDULE && { zoneOffset: getTimezoneOffset() }),
});

const getSectionProps = (
  section: string,
  props: SectionProps,
  lastSeen?: PagingInfo['lastSeen'],
): SectionProps => ({
  ...getSharedProps(section, props),
  bucketPerPage: props.bucketPerPage || fallback.bucketPerPage,
  bucketShortcutsPerPage: props.bucketShortcutsPerPage || fallback.bucketShortcutsPerPage,
  displayEmptyBucketShortcuts:
    props.displayEmptyBucketShortcuts || fallback.displayEmptyBucketShortcuts,
  displayEpgBuckets: props.displayEpgBuckets || fallback.displayEpgBuckets,
  displaySectionLinkBuckets: props.displaySectionLinkBuckets || fallback.displaySectionLinkBuckets,
  lastSeen,
});

/** The backend identifies a bucket by its name or exid, not by the id in the store. */
export const getBucketParams = ({ name, exid }: ContentBucket<string>) => ({
  bucket: name,
  bucketExid: exid || undefined,
});

/** Completes a request for a page of a section or a bucket with the defaults and the cursor. */
export function buildSectionRequest(
  { buckets, sections }: ContentState,
  request: SectionRequest,
  isNextPage: boolean,
): SectionRequest {
  const { section, bucketId, sectionProps = {} } = request;
  if (!bucketId) {
    const lastSeen = isNextPage
      ? sectionProps.lastSeen || sections[section]?.paging.lastSeen
      : undefined;
    return { ...request, sectionProps: getSectionProps(section, sectionProps, lastSeen) };
  }
  const bucket = buckets[bucketId];
  if (bucket?.paging) {
    const lastSeen = isNextPage ? bucket.paging.lastSeen : undefined;
    const bucketProps = { ...getSharedProps(section, sectionProps), lastSeen };
    return { ...request, ...getBucketParams(bucket), bucketProps };
  }
  if (isNextPage) throw new Error(`The bucket ${bucketId} has no first page`);
  return request;
}

const isPlaylistResponse = (response: AnySectionResponse): response is PlaylistResponse =>
  'id' in response;

/**
 * Converts a response (a section, a flat list or a page of one bucket) to the success payload.
 *
 * @param paging The section's paging when the request was sent.
 */
export function toFetchedSection(
  response: AnySectionResponse,
  request: SectionRequest,
  paging?: PagingInfo,
): FetchedSection {
  const { section, sectionProps, bucketId, bucketProps } = request;
  // A playlist that is opened again is requested with its bucket, but without a cursor.
  const paginatedBucketId = bucketProps?.lastSeen === undefined ? undefined : bucketId;
  if (paginatedBucketId && isBucketResponse(response)) {
    return { buckets: [response], paginatedBucketId, paging, section };
  }
  const playlist =
    section === ContentSection.PLAYLIST && isPlaylistResponse(response) ? response : undefined;
  const cursor = sectionProps?.lastSeen ?? null;
  const fetched = { ...response, playlist, paginatedBucketId, section, cursor };
  const isJump = paging && sectionProps?.lastSeen && sectionProps.lastSeen !== paging.lastSeen;
  // A jump skips rows, so the next page continues from the old cursor.
  return isJump ? { ...fetched, paging } : fetched;
}
