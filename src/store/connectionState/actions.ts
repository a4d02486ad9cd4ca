/*
 * Wraps two plain actions in thunks that report whether the device is offline and which network it
 * uses.
 */
import type { Thunk } from '@/store/thunk';
import type { ConnectionState } from './types';

export const UPDATE = 'connectionState/UPDATE';
export const UPDATE_CONNECTION_TYPE = 'connectionState/UPDATE_CONNECTION_TYPE';

/**
 * A bare type name such as "wifi" is accepted; the reducer turns it into an object.
 */
type Network = string | ConnectionState['network'];

export type ConnectionAction =
  | { type: typeof UPDATE; connectionState: boolean }
  | { type: typeof UPDATE_CONNECTION_TYPE; network: Network };

/**
 * True means offline, although the action's field is called `connectionState`.
 */
export const update =
  (isOffline: boolean): Thunk =>
  dispatch =>
    dispatch<ConnectionAction>({ type: UPDATE, connectionState: isOffline });

export const connectionType =
  (network: Network): Thunk =>
  dispatch =>
    dispatch<ConnectionAction>({ type: UPDATE_CONNECTION_TYPE, network });
