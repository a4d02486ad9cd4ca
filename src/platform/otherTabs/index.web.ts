import { startupConfig } from '@/config/device';
import type { OtherTabsPort } from './types';

// Each realm is a separate app with its own storage.
const channel = new BroadcastChannel(`velk ${startupConfig.realm} user`);

export const otherTabs: OtherTabsPort = {
  reportUser: () => channel.postMessage(null),
  onUserReported: listener => channel.addEventListener('message', listener),
  restart: () => location.reload(),
};
