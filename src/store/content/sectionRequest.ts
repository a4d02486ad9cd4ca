import type {
  AnySectionResponse,
  PlaylistResponse,
  SectionProps,
  SectionRequest,
} from '@/api/content';
import {
  type ContentBucket,
  ContentSection,
  DisplayMode,
  isBucketResponse,
  type PagingInfo,
} from '@/api/contentModel';
import { getTimezoneOffset } from '@/services/dates';
import type { FetchedSection } from './actions';
import type { ContentState } from './types';

const BUCKETS_PER_PAGE = 5;
const SHORTCUTS_PER_PAGE = 20;
const RESULTS_PER_PAGE = 5;

/** What a page of a section and one of a bucket are asked for with alike. */
const getSharedProps = (section: string, asked: SectionProps) => ({
  resultPerPage: asked.resultPerPage || RESULTS_PER_PAGE,
  displayContentAvailableOnSignIn: asked.displayContentAvailableOnSignIn,
  displayGeoblocked: asked.displayGeoblocked,
  ...(section === ContentSection.SCHEDULE && { zoneOffset: getTimezoneOffset() }),
});

const getSectionProps = (
  section: string,
  asked: SectionProps,
  lastSeen?: PagingInfo['lastSeen'],
): SectionProps => ({
  ...getSharedProps(section, asked),
  bucketPerPage: asked.bucketPerPage || BUCKETS_PER_PAGE,
  bucketShortcutsPerPage: asked.bucketShortcutsPerPage || SHORTCUTS_PER_PAGE,
  displayEmptyBucketShortcuts: asked.displayEmptyBucketShortcuts || DisplayMode.SHOW,
  displayEpgBuckets: asked.displayEpgBuckets || DisplayMode.HIDE,
  displaySectionLinkBuckets: asked.displaySectionLinkBuckets || DisplayMode.SHOW,
  lastSeen,
});

/** A bucket by what the backend knows it by. */
export const getBucketAddress = ({ name, exid }: ContentBucket<string>) => ({
  bucket: name,
  bucketExid: exid || undefined,
});

/** The whole request for the first or the next page of a section or of one of its buckets. */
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
    return { ...request, ...getBucketAddress(bucket), bucketProps };
  }
  if (isNextPage) throw new Error(`The bucket ${bucketId} has no first page`);
  return request;
}

const isPlaylistResponse = (answer: AnySectionResponse): answer is PlaylistResponse =>
  'id' in answer;

/** Tells the slice what an answer is: a section, a list that shows as one, or a bucket's page. */
export function readSectionResponse(
  answer: AnySectionResponse,
  request: SectionRequest,
  paging?: PagingInfo,
): FetchedSection {
  const { section, bucketId, bucketProps } = request;
  const paginatedBucketId = bucketProps && bucketId;
  if (paginatedBucketId && isBucketResponse(answer)) {
    return { buckets: [answer], paginatedBucketId, paging, section };
  }
  const playlist =
    section === ContentSection.PLAYLIST && isPlaylistResponse(answer) ? answer : undefined;
  return { ...answer, playlist, paginatedBucketId, section };
}
