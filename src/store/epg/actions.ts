import type { EPGRequest, EPGResponse } from '@/api/epg';
import { type ActionOf, createAction } from '@/store/createAction';

export const EPGActionTypes = {
  RELOAD: '[EPG] EMPTY_REFRESH',
  FETCH_REQUEST: '[EPG] FETCH_REQUEST',
  FETCH_SUCCESS: '[EPG] FETCH_SUCCESS',
  FETCH_FAILURE: '[EPG] FETCH_FAILURE',
  FETCH_NEXT_CHANNEL_REQUEST: '[EPG] FETCH_NEXT_CHANNEL_REQUEST',
  FETCH_NEXT_CHANNEL_SUCCESS: '[EPG] FETCH_NEXT_CHANNEL_SUCCESS',
  FETCH_NEXT_PROGRAMME_REQUEST: '[EPG] FETCH_NEXT_PROGRAMME_REQUEST',
  FETCH_NEXT_PROGRAMME_SUCCESS: '[EPG] FETCH_NEXT_PROGRAMME_SUCCESS',
} as const;

export const EPGActions = {
  reload: () => createAction(EPGActionTypes.RELOAD),
  fetchRequest: (request: EPGRequest) => createAction(EPGActionTypes.FETCH_REQUEST, request),
  fetchSuccess: (response: EPGResponse) => createAction(EPGActionTypes.FETCH_SUCCESS, response),
  /** Also reports a failed next page. */
  fetchFailure: () => createAction(EPGActionTypes.FETCH_FAILURE),
  fetchNextChannels: (request?: Pick<EPGRequest, 'rpp'>) =>
    createAction(EPGActionTypes.FETCH_NEXT_CHANNEL_REQUEST, request),
  fetchNextChannelSuccess: (response: EPGResponse) =>
    createAction(EPGActionTypes.FETCH_NEXT_CHANNEL_SUCCESS, response),
  fetchNextProgrammes: (request?: EPGRequest) =>
    createAction(EPGActionTypes.FETCH_NEXT_PROGRAMME_REQUEST, request),
  fetchNextProgrammeSuccess: (response: EPGResponse) =>
    createAction(EPGActionTypes.FETCH_NEXT_PROGRAMME_SUCCESS, response),
};
export type EPGAction = ActionOf<typeof EPGActions>;
