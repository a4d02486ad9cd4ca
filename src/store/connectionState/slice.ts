/*
 * Holds the connection slice whole: its actions, reducer and selectors. A thunk dispatches a plain
 * action, the reducer stores the offline flag or the network, and the selectors read them back
 * from `state.data.connectionState`.
 */
import type { RootState } from '@/store/slices';
import type { Thunk } from '@/store/thunk';

export interface ConnectionState {
  isOffline: boolean;
  /** The last reported connection, with a `type` such as "wifi" or "cellular". */
  network: { type?: string };
}

export const UPDATE = 'connectionState/UPDATE';
export const UPDATE_CONNECTION_TYPE = 'connectionState/UPDATE_CONNECTION_TYPE';

/**
 * Callers may pass a type name or an object; the stored form is an object.
 */
type Network = string | ConnectionState['network'];

export type ConnectionAction =
  | { type: typeof UPDATE; connectionState: boolean }
  | { type: typeof UPDATE_CONNECTION_TYPE; network: Network };

/**
 * The argument is the offline flag: `update(true)` marks the device as offline.
 */
export const update =
  (isOffline: boolean): Thunk =>
  dispatch =>
    dispatch<ConnectionAction>({ type: UPDATE, connectionState: isOffline });

export const connectionType =
  (network: Network): Thunk =>
  dispatch =>
    dispatch<ConnectionAction>({ type: UPDATE_CONNECTION_TYPE, network });

/**
 * The device counts as online until the first report, with no network type known.
 */
const initialState: ConnectionState = { isOffline: false, network: {} };

export function connectionStateReducer(
  state = initialState,
  action: ConnectionAction,
): ConnectionState {
  switch (action.type) {
    case UPDATE:
      return { ...state, isOffline: action.connectionState };
    case UPDATE_CONNECTION_TYPE: {
      const { network } = action;
      // A string is wrapped, so "cellular" is stored as { type: "cellular" }. An object is stored
      // with its extra fields, and the previous network is dropped.
      return { ...state, network: typeof network === 'string' ? { type: network } : network };
    }
    default:
      return state;
  }
}

const getState = (state: RootState) => state.data.connectionState;
const getIsOffline = (state: RootState) => getState(state).isOffline;

export const ConnectionStateSelector = {
  getState,
  getIsOffline,
  // Returns the same selector on each call, so it keeps no state for its caller.
  makeGetState: () => getState,
  makeGetIsOffline: () => getIsOffline,
};
