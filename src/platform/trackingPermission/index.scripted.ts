/*
 * Plays the system's tracking prompt. A request prompts only while the status is undetermined,
 * then adopts requestResult: with the defaults, two requests both return 'granted' and promptCount
 * stays at 1.
 */
import type { TrackingPermissionPort, TrackingStatus } from './types';

interface ScriptedTrackingPermission extends TrackingPermissionPort {
  current: TrackingStatus;
  /** What the user chooses in the prompt. */
  requestResult: TrackingStatus;
  promptCount: number;
}

export const trackingPermission: ScriptedTrackingPermission = {
  current: 'undetermined',
  requestResult: 'granted',
  promptCount: 0,
  status: async () => trackingPermission.current,
  async request() {
    if (trackingPermission.current === 'undetermined') {
      trackingPermission.promptCount++;
      trackingPermission.current = trackingPermission.requestResult;
    }
    return trackingPermission.current;
  },
};
