import { http } from '@/services/dependencyManager';
import { HTTPHeaders } from '@/services/http';
import { isResponse } from '@/services/http/HttpError';
import { bearer } from '@/services/http/requestMiddleware';
import { isRejection } from '@/services/http/sessionEnd';
import type { ContentId } from './contentModel';

export const BeaconAction = { ON_DEMAND: 2, LIVE: 3 } as const;

export interface Beacon {
  /** Identifies one viewing of one video. */
  cid: string;
  /** When the viewing began, in epoch milliseconds. */
  startedAt: number;
  video: ContentId;
  action: (typeof BeaconAction)[keyof typeof BeaconAction];
  /** The position in whole seconds, once an on-demand video has begun to play. */
  progress?: number;
}

/** Why playback must stop. */
export type BeaconRefusal = 'noAccess' | 'territory' | 'tooManyStreams' | 'sessionExpired';

const REFUSALS: Partial<Record<number, BeaconRefusal>> = {
  401: 'noAccess',
  403: 'territory',
  409: 'tooManyStreams',
};

async function post(url: string, beacon: Beacon) {
  let headers: Record<string, string> = {};
  const onSend = (sent: typeof headers) => {
    headers = sent;
  };
  // The error middleware is off, because it would hide whether the beacon or the refresh failed.
  const status = await http()
    .post(url, beacon, { useErrorMiddlewares: false, onSend })
    .then(
      ({ response }) => response.status,
      (failure: unknown) => (isResponse(failure) ? failure.status : 0),
    );
  return { status, headers };
}

export const BeaconApi = {
  /** Never rejects: a beacon that is lost, or that the server fails on, does not stop playback. */
  async send(url: string, beacon: Beacon): Promise<BeaconRefusal | undefined> {
    const { status, headers } = await post(url, beacon);
    const hadToken = headers[HTTPHeaders.AUTHORIZATION] !== bearer(null);
    if (status !== 401 || !hadToken) return REFUSALS[status];
    try {
      await http().refresh({ headers });
    } catch (failure) {
      return isRejection(failure) ? 'sessionExpired' : undefined;
    }
    return REFUSALS[(await post(url, beacon)).status];
  },
};
