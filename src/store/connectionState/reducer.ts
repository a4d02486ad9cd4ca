/*
 * Stores the offline flag and the network independently, so an update of one keeps the other.
 */
import { type ConnectionAction, UPDATE, UPDATE_CONNECTION_TYPE } from './actions';
import type { ConnectionState } from './types';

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
      // "wifi" becomes { type: "wifi" }. A new network replaces the old one rather than merging
      // with it.
      return { ...state, network: typeof network === 'string' ? { type: network } : network };
    }
    default:
      return state;
  }
}
