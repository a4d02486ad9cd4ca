/*
 * Reads one session's annotations, request and failure flag from the store.
 */
import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.liveAnnotation;
/**
 * Gives undefined for a session without data, although the record type does not say so.
 */
const getData = (state: RootState, sessionId: string) => getState(state).sessions[sessionId];
const getRequest = (state: RootState, sessionId: string) => getState(state).requests[sessionId];
const hasFailed = (state: RootState, sessionId: string) =>
  getState(state).hasFailed[sessionId] === true;

export const LiveAnnotationSelectors = {
  getData,
  getRequest,
  hasFailed,

  makeGetData: () => getData,
  makeGetState: () => getState,
};
