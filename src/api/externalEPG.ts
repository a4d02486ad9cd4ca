/*
 * Fetches one page of an external guide through version 3 of the API. The request's fields become
 * query parameters under their own names, and the times stay millisecond numbers. `parseBody` gets
 * the pending response with the schema.
 */
import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import type { PagingInfo } from './contentModel';
import { contentId, list, pagingSchema, timestamp } from './contentModel/schemas';
import { getApiUrl } from './endPoints';
import { parseBody } from './responseBody';

export interface ExternalEPGRequest {
  epgId: string | number;
  /** `fromTs` and `toTs` are milliseconds since the epoch. */
  fromTs: number;
  toTs: number;
  rpp: number;
  lastSeen?: PagingInfo['lastSeen'];
}

const programmeSchema = s.object({
  videoID: contentId,
  startTime: timestamp,
  /** Seconds. */
  duration: s.withDefault(s.number, 0),
  title: s.stringOrEmpty,
  description: s.stringOrEmpty,
  location: s.stringOrEmpty,
  thumbnailImage: s.stringOrEmpty,
});

const responseSchema = s.object({ epg: list(programmeSchema), pagingResponse: pagingSchema });
export type ExternalEPGResponse = s.Infer<typeof responseSchema>;

export function getExternalEPG(params: ExternalEPGRequest) {
  // Falsy values are left out: a null `lastSeen`, but also an `epgId` or `fromTs` of 0.
  const queryParams = Object.fromEntries(Object.entries(params).filter(([, value]) => value));
  return parseBody(
    responseSchema,
    http().get(getApiUrl('v3', '/external-table/epg'), { queryParams }),
    'external guide',
  );
}
