/*
 * Validates the responses of the content endpoints, building each check from field schemas shared
 * with the rest of the content model. `getSectionSchema` picks the validator that fits a section
 * request, and the remaining schemas cover shortcut pages, item pages and programme windows. The
 * response types in `types.ts` are inferred from these objects, so adding or renaming a field here
 * changes the types at the same time.
 */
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
import type { AnySectionResponse, SectionRequest } from './types';

/**
 * The item schema looks at `type` first, so one list can mix guide channels and ordinary items.
 */
const items = list(rawItemSchema);

/**
 * `exid` may arrive as a number and leaves as a string, so 12 becomes "12".
 */
export const shortcutsSchema = s.object({
  items: list(
    s.object({ exid: s.map(contentId, String), name: s.stringOrEmpty, iconUrl: s.optionalString }),
  ),
  paging: pagingSchema,
});

/**
 * No `type` is declared here: `isBucketResponse` takes a response for a single bucket when it has
 * both `type` and `paging`.
 */
export const sectionSchema = s.object({
  buckets: list(bucketSchema),
  bucketShortcuts: s.optional(shortcutsSchema),
  heroes: optionalArray(heroSchema),
  paging: optionalPaging,
  seo: s.optional(s.anyObject),
});

export const historySchema = s.object({ vods: items, paging: pagingSchema });
export const favouritesSchema = s.object({ content: items, paging: pagingSchema });
export const playlistSchema = s.object({
  ...playlistHeaderFields,
  id: contentId,
  vods: items,
  paging: pagingSchema,
});

/** These endpoints return a plain list, which the store presents as a section. */
const listSchemas: Record<string, s.Schema<AnySectionResponse> | undefined> = {
  [Endpoints.PLAYLIST]: playlistSchema,
  [Endpoints.HISTORY]: historySchema,
  [Endpoints.FAVOURITE]: favouritesSchema,
};

/**
 * An endpoint listed in `listSchemas` wins even if a bucket is given too. Otherwise `bucket` or
 * `bucketExid` selects the single-bucket schema, and a request with neither is read as a whole
 * section. `bucketId` plays no part in the choice.
 */
export const getSectionSchema = ({
  endpoint = '',
  bucket,
  bucketExid,
}: SectionRequest): s.Schema<AnySectionResponse> =>
  listSchemas[endpoint] ?? (bucket || bucketExid ? bucketPageSchema : sectionSchema);

export const itemPageSchema = s.object({
  contentItems: items,
  paging: pagingSchema,
});

export const programmesSchema = s.object({
  ...programmeWindowFields,
  /** The programmes of each channel, by its id. */
  channels: s.record(s.array(programmeSchema)),
});
