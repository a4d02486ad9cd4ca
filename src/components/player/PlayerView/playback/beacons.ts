import { BeaconAction, BeaconApi, type BeaconRefusal } from '@/api/beacon';
import { type PlayerSource, VideoPlayerError } from '@/services/player';
import { generateId } from '@/services/utilities';

const ERROR_CODES = {
  noAccess: VideoPlayerError.VIDEO_FORBIDDEN_ACCESS,
  territory: VideoPlayerError.VIDEO_FORBIDDEN_TERRITORY,
  sessionExpired: VideoPlayerError.REFRESH_TOKEN_EXPIRED,
  tooManyStreams: VideoPlayerError.CONFLICT,
} satisfies Record<BeaconRefusal, VideoPlayerError>;

/** Returns the function that reports one viewing to the backend. */
export function createBeaconSender(onRefused: (code: VideoPlayerError, reason: string) => void) {
  const viewing = { cid: String(generateId(16)), startedAt: Date.now() };

  return async ({ id, live, config, shouldPlayOffline }: PlayerSource, position?: number) => {
    const refusal = await BeaconApi.send(config.beacon.url, {
      ...viewing,
      video: id,
      action: live ? BeaconAction.LIVE : BeaconAction.ON_DEMAND,
      progress: live || position === undefined ? undefined : Math.round(position),
    });
    // A downloaded copy plays without a connection, so it also plays with one.
    if (refusal && !shouldPlayOffline) onRefused(ERROR_CODES[refusal], refusal);
  };
}
