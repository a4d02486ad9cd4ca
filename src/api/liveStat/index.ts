/*
 * Fetches the list of fight events or a single event and checks each body against its schema, so
 * callers get typed data or a rejected promise.
 */
import type { ContentId } from '@/api/contentModel';
import { getApiUrl } from '@/api/endPoints';
import { parseBody } from '@/api/responseBody';
import { http } from '@/services/dependencyManager';
import { eventSchema, eventsSchema } from './schemas';

export * from './enumerations';
export { fightPublicationSchema } from './schemas';
export * from './types';

/**
 * The list and a single event share one URL pattern: 'events' takes the place that an event id has
 * otherwise.
 */
const get = (part: ContentId) => http().get(getApiUrl('v4', '/external-table/mma/stats', part));

export const LiveStatApi = {
  getAllEvents: () => parseBody(eventsSchema, get('events'), 'fight events'),
  getEventById: (eventId: ContentId) => parseBody(eventSchema, get(eventId), 'fight event'),
};
