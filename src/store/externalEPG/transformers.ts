/*
 * Converts the programmes of a response into ids and a lookup table, either on their own or added
 * to those already stored.
 */
import type { ExternalEPGResponse } from '@/api/externalEPG';
import { union } from '@/store/lists';
import type { ExternalEPGState } from './types';

type Items = Pick<ExternalEPGState, 'ids' | 'data'>;

function normalizeData(
  state: Items,
  programmes: ExternalEPGResponse['epg'],
  append = false,
): Items {
  // A video with id 7 that starts at 1000 gets the key "7.1000", so a repeat at another time
  // remains a separate entry.
  const entries = programmes.map(
    ({ videoID: id, ...programme }) =>
      [`${id}.${programme.startTime}`, { id, ...programme }] as const,
  );
  return {
    ids: union(
      append ? state.ids : [],
      entries.map(([key]) => key),
    ),
    data: { ...(append && state.data), ...Object.fromEntries(entries) },
  };
}

export const ExternalEPGTransformers = { normalizeData };
