// Separate from `selectors.ts`, which every screen imports, to keep the video selectors lazy.
import type { RootState } from '@/store/slices';
import { VideoSelectors } from '@/store/video/selectors';
import { getChromecastVideoSessionId } from './selectors';

export function getChromecastVideoSession(state: RootState) {
  const sessionId = getChromecastVideoSessionId(state);
  return sessionId ? VideoSelectors.getVideoSession(state, sessionId) : undefined;
}

export const getChromecastEventInfo = (state: RootState) => getChromecastVideoSession(state)?.video;
