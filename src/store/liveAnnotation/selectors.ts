import type { RootState } from '@/store/slices';
import type { LiveAnnotationRequest } from './types';

const getState = (state: RootState) => state.liveAnnotation;
const getData = (state: RootState, sessionId: string) => getState(state).sessions[sessionId];

/** What requests the session's document again; undefined if it was never fetched. */
function getRequest(state: RootState, sessionId: string): LiveAnnotationRequest | undefined {
  const { json, live, homeTeam, awayTeam, type } = getData(state, sessionId) ?? {};
  if (!json) return undefined;
  const metadata = { homeTeam, awayTeam };
  return { sessionId, json, type, metadata, ...(live && { live: { channelName: live } }) };
}

export const LiveAnnotationSelectors = {
  getData,
  getRequest,

  makeGetData: () => getData,
  makeGetState: () => getState,
};
