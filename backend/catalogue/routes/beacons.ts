/*
 * Answers playback beacons at one address for each environment, all with the same handler. The
 * body is checked first, then the videos that have to fail are refused, and only after that is the
 * position stored, so a refused beacon leaves the history as it was.
 */
import type { FastifyRequest } from 'fastify';
import * as s from '@/utils/schema';
import { ApiError } from '../../apiError';
import { BEACON_ERRORS } from '../playbackCases';
import { toCatalogueSeconds } from '../streams';
import type { CatalogueRoutes } from './types';

const ENVIRONMENTS = ['prod', 'stag', 'qa', 'dev'];

const beaconSchema = s.object({
  cid: s.string,
  startedAt: s.number,
  video: s.either(s.string, s.number),
  action: s.oneOf([2, 3]),
  progress: s.optional(s.number),
});

/** Playback beacons: they allow a viewing to go on, and record its position in the history. */
export const beacons: CatalogueRoutes = ({ getViewer }, { sessions }) => {
  // Always throws, and codes 401 and 404 both end in the last error. For 404 the tokens must be
  // revoked before that throw, so that the refresh which follows fails as well.
  function refuse(request: FastifyRequest, code: 401 | 403 | 404 | 409): never {
    // The player reports 404 when its token is refused and so is the refresh.
    if (code === 404) sessions.revokeRefreshTokens(sessions.getUser(request));
    if (code === 403) throw new ApiError(403, 'FORBIDDEN_TERRITORY', 'Not in this territory');
    if (code === 409) throw new ApiError(409, 'TOO_MANY_STREAMS', 'Another device is watching');
    throw new ApiError(401, 'UNAUTHORIZED', 'This user may not watch this video');
  }

  async function receive(request: FastifyRequest) {
    const { catalogue, userData } = getViewer(request);
    const beacon = s.tryParse(beaconSchema, request.body);
    if (!beacon) throw new ApiError(400, 'BAD_BEACON', 'The beacon is malformed');
    // Object keys are strings, so 9401 and "9401" find the same entry.
    const code = BEACON_ERRORS[beacon.video];
    if (code) refuse(request, code);

    const id = Number(beacon.video);
    const vod = catalogue.vods.get(id);
    // A progress of 0 is stored too. An id that is not among the videos gets a normal answer
    // without being recorded.
    if (vod && beacon.progress !== undefined) {
      const seconds = toCatalogueSeconds(vod, Math.max(0, beacon.progress));
      // A Map keeps the order of insertion, and setting an existing key would leave it in its old
      // place. So the old entry is dropped and the new one goes first: 5, 7, 9 becomes 7, 5, 9
      // after a beacon for 7.
      const others = [...userData.history].filter(([otherId]) => otherId !== id);
      userData.history = new Map([[id, { seconds, at: Date.now() }], ...others]);
    }
    return {};
  }

  return {
    root(app) {
      for (const environment of ENVIRONMENTS) app.post(`/beacon/${environment}`, receive);
    },
  };
};
