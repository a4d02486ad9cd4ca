import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { NetworkPort, Reachability } from './types';

// An unknown state counts as connected, to avoid a false offline message.
const toReachability = ({ isConnected, type }: NetInfoState): Reachability => ({
  isConnected: isConnected ?? true,
  type,
});

export const network: NetworkPort = {
  fetch: async () => toReachability(await NetInfo.fetch()),
  onChange: listener => NetInfo.addEventListener(state => listener(toReachability(state))),
};
