import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.liveAnnotation;
const getData = (state: RootState, sessionId: string) => getState(state).sessions[sessionId];

export const LiveAnnotationSelectors = {
  getData,

  makeGetData: () => getData,
  makeGetState: () => getState,
};
