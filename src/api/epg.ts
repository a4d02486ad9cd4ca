/*
 * Fetches one page of the programme guide. `getQuery` turns the request into query parameters,
 * which go to version 4 of the API. `parseBody` then gets the pending response together with the
 * schema that gives the result its type.
 */
import { convertUnixToISO } from '@/services/dates';
import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import type { AccessTypes, PagingInfo } from './contentModel';
import {
  list,
  optionalDateString,
  optionalId,
  optionalObject,
  pagingSchema,
  programmeSchema,
} from './contentModel/schemas';
import { getApiUrl } from './endPoints';
import { parseBody } from './responseBody';

export interface EPGRequest {
  /** `from` and `to` are milliseconds since the epoch. */
  from?: number;
  to?: number;
  /** Channels per page. */
  rpp?: number;
  lastSeen?: PagingInfo['lastSeen'];
  channel?: number[];
}

const responseSchema = s.object({
  channels: list(
    s.object({
      channelId: s.number,
      name: s.stringOrEmpty,
      logoUrl: s.optionalString,
      eventId: optionalId,
      accessLevel: s.optionalEnum<AccessTypes>(),
      programmes: list(programmeSchema),
    }),
  ),
  pagingResponse: pagingSchema,
  /** The time window that the programmes cover, as ISO 8601 strings. */
  programmePagingResponse: optionalObject({ from: optionalDateString, to: optionalDateString }),
});
export type EPGResponse = s.Infer<typeof responseSchema>;

function getQuery({ from, to, ...request }: EPGRequest) {
  // `from` and `to` are taken out of `request`, so the spread can't put raw milliseconds back over
  // the ISO strings.
  const params = {
    from: from && convertUnixToISO(from),
    to: to && convertUnixToISO(to),
    ...request,
  };
  // Falsy values are left out, so a null `lastSeen` or a time of 0 isn't sent; an empty `channel`
  // array is truthy and stays.
  return Object.fromEntries(Object.entries(params).filter(([, value]) => value));
}

export const EPGApi = {
  get: (request: EPGRequest) =>
    parseBody(
      responseSchema,
      http().get(getApiUrl('v4', '/epg'), { queryParams: getQuery(request) }),
      'guide',
    ),
};
