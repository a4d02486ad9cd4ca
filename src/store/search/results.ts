import {
  BucketType,
  type ContentBucket,
  type ContentItem,
  getContentKey,
  isContentVod,
  RowTypes,
} from '@/api/contentModel';
import type { SearchHit, SearchResponse } from '@/api/search';
import { pagingInitialState } from '@/store/paging';
import type { SearchItems, SearchResult } from './types';

/** Falls back from the locale to another region of its language, then to English. */
function getLocalisedTexts({ localisations }: SearchHit, locale?: string) {
  if (!locale || !localisations) return undefined;
  const key = locale.replace('-', '_');
  const [language = key] = key.split('_');
  const similar = Object.keys(localisations).find(other => other.includes(language));
  return localisations[key] ?? localisations[similar ?? 'en_US'];
}

function toContentItem(hit: SearchHit, locale?: string): ContentItem {
  const texts = getLocalisedTexts(hit, locale);
  return {
    ...hit,
    ...(isContentVod(hit) && { favourite: false }),
    title: texts?.title || hit.title || hit.name,
    description: texts?.description || hit.description,
    vodCount: hit.videosCount,
  };
}

const normalizeData = ({ hits }: SearchResponse, locale?: string): SearchItems =>
  Object.fromEntries(hits.map(hit => [getContentKey(hit), toContentItem(hit, locale)]));

const normalizeResponse = (
  { hits, page, nbPages }: SearchResponse,
  label: string,
): SearchResult => ({
  label,
  data: {
    ids: hits.map(getContentKey),
    paging: { ...pagingInitialState, page, moreDataAvailable: page + 1 < nbPages },
  },
});

/** `labels` are the filters' labels, in the order of `responses`. */
const normalizeResponses = (
  responses: SearchResponse[],
  labels: string[],
  query: string,
  locale?: string,
) => ({
  query,
  results: responses.map((response, index) => normalizeResponse(response, labels[index] ?? '')),
  data: Object.fromEntries(
    responses.flatMap(response => Object.entries(normalizeData(response, locale))),
  ),
});

const rowTypeData = {
  rowCount: 1,
  rowType: RowTypes.BASIC,
  hideMetadata: false,
  background: {
    gradientTop: false,
    gradientRight: false,
    gradientLeft: false,
    gradientBottom: false,
  },
};

const buildBucket = ({
  label,
  data: { contents, paging },
}: {
  label: string;
  data: { contents: ContentItem[]; paging: SearchResult['data']['paging'] };
}): ContentBucket => ({
  bucketId: `search-${label}-bucket`,
  contentList: contents,
  exid: null,
  name: label,
  paging,
  section: 'search',
  type: BucketType.DYNAMIC,
  rowTypeData,
});

export const SearchTransformer = {
  normalizeData,
  normalizeResponse,
  normalizeResponses,
  buildBucket,
};
