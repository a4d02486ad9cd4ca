import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { NetworkPort, Reachability } from './types';

// Not known yet counts as connected: nobody is told to be offline on a guess.
const reachability = ({ isConnected, type }: NetInfoState): Reachability => ({
  isConnected: isConnected ?? true,
  type,
});

export const network: NetworkPort = {
  fetch: async () => reachability(await NetInfo.fetch()),
  onChange: listener => NetInfo.addEventListener(state => listener(reachability(state))),
};
