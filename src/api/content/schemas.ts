import { Endpoints } from '@/api/contentModel';
import {
  bucketPageSchema,
  bucketSchema,
  contentId,
  heroSchema,
  list,
  optionalArray,
  optionalPaging,
  pagingSchema,
  playlistHeaderFields,
  programmeSchema,
  programmeWindowFields,
  rawItemSchema,
} from '@/api/contentModel/schemas';
import * as s from '@/utils/schema';
import type {
  AnySectionResponse,
  BucketShortcuts,
  ItemPage,
  ProgrammesResponse,
  SectionRequest,
  SectionResponse,
} from './types';

const items = list(rawItemSchema);

export const shortcutsSchema: s.Schema<BucketShortcuts> = s.object({
  items: list(
    s.object({ exid: s.map(contentId, String), name: s.stringOrEmpty, iconUrl: s.optionalString }),
  ),
  paging: pagingSchema,
});

const sectionSchema: s.Schema<SectionResponse> = s.object({
  buckets: list(bucketSchema),
  bucketShortcuts: s.optional(shortcutsSchema),
  heroes: optionalArray(heroSchema),
  paging: optionalPaging,
  seo: s.optional(s.anyObject),
});

const historyFields = { vods: items, paging: pagingSchema };

/** These endpoints return a plain list, which the store presents as a section. */
const listSchemas: Record<string, s.Schema<AnySectionResponse> | undefined> = {
  [Endpoints.PLAYLIST]: s.object({ ...playlistHeaderFields, ...historyFields, id: contentId }),
  [Endpoints.HISTORY]: s.object(historyFields),
  [Endpoints.FAVOURITE]: s.object({ content: items, paging: pagingSchema }),
};

export const getSectionSchema = ({
  endpoint = '',
  bucket,
  bucketExid,
}: SectionRequest): s.Schema<AnySectionResponse> =>
  listSchemas[endpoint] ?? (bucket || bucketExid ? bucketPageSchema : sectionSchema);

export const itemPageSchema: s.Schema<ItemPage> = s.object({
  contentItems: items,
  paging: pagingSchema,
});

export const programmesSchema: s.Schema<ProgrammesResponse> = s.object({
  ...programmeWindowFields,
  channels: s.record(s.array(programmeSchema)),
});
