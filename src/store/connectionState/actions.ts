import type { ActionOf } from '../createAction';
import type { Deferred } from '../deferred';
import type { ConnectionState } from './types';

export const UPDATE = 'connectionState/UPDATE';
export const UPDATE_CONNECTION_TYPE = 'connectionState/UPDATE_CONNECTION_TYPE';

const records = {
  update: (connectionState: boolean) => ({ type: UPDATE, connectionState }) as const,
  connectionType: (network: string | ConnectionState['network']) =>
    ({ type: UPDATE_CONNECTION_TYPE, network }) as const,
};
export type ConnectionAction = ActionOf<typeof records>;

export const update =
  (isOffline: boolean): Deferred =>
  dispatch =>
    dispatch(records.update(isOffline));

export const connectionType =
  (network: string | ConnectionState['network']): Deferred =>
  dispatch =>
    dispatch(records.connectionType(network));
