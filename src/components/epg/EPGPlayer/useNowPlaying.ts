import { useEffect } from 'react';
import { type ListenerContext, WebSocketManager } from '@/services/realtime';
import { getLanguage } from '@/services/translations';
import { isE2E } from '@/services/utilities';
import { pubnubChannels } from '@/store/realtime/channels';

// All guides share one realtime channel, so one that unmounts must not silence the others.
const contexts = new Set<ListenerContext>();

function registerNewestContext() {
  const newest = [...contexts].at(-1);
  if (newest) WebSocketManager.addEventListener(pubnubChannels.epg(), newest);
  else WebSocketManager.removeEventListener(pubnubChannels.epg());
}

/** Keeps the live programme of the active channel up to date. */
export function useNowPlaying(activeChannelId?: number) {
  useEffect(() => {
    if (isE2E()) return;
    const channels = pubnubChannels.epgWithHandlers();
    WebSocketManager.subscribeToChannels(channels);
    return () => WebSocketManager.unsubscribeFromChannels(channels);
  }, []);

  useEffect(() => {
    if (activeChannelId === undefined) return;
    const context = () => ({ activeChannelId, preferredLocale: getLanguage() });
    contexts.add(context);
    registerNewestContext();
    return () => {
      contexts.delete(context);
      registerNewestContext();
    };
  }, [activeChannelId]);
}
