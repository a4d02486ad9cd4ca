import { useEffect } from 'react';
import type { ContentId } from '@/api/contentModel';
import { queueTask } from '@/platform/tasks';
import { type ListenerContext, WebSocketManager } from '@/services/realtime';
import { getLanguage } from '@/services/translations';
import { isE2E } from '@/services/utilities';
import { pubnubChannels } from '@/store/realtime/channels';

// All callers share one realtime channel, so one that unmounts must not silence the others.
const contexts = new Set<ListenerContext>();

function registerNewestContext() {
  const newest = [...contexts].at(-1);
  if (newest) WebSocketManager.addEventListener(pubnubChannels.epg(), newest);
  else WebSocketManager.removeEventListener(pubnubChannels.epg());
}

/** Keeps the live programme of the channel that a guide or a player shows up to date. */
export function useNowPlaying(activeChannelId?: ContentId) {
  const hasChannel = activeChannelId !== undefined;
  useEffect(() => {
    if (!hasChannel || isE2E()) return;
    let unsubscribe = () => {};
    // Subscribing while the guide mounts would delay the scroll of the page around it.
    const cancel = queueTask(() => {
      const channels = pubnubChannels.epgWithHandlers();
      WebSocketManager.subscribeToChannels(channels);
      unsubscribe = () => WebSocketManager.unsubscribeFromChannels(channels);
    }, 'soon');
    return () => {
      cancel();
      unsubscribe();
    };
  }, [hasChannel]);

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
