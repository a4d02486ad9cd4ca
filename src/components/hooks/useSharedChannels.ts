import { useEffect } from 'react';
import type { ContentId } from '@/api/contentModel';
import { type ChannelHandlerMap, WebSocketManager } from '@/services/realtime';
import { isE2E } from '@/services/utilities';

/**
 * Subscribes the app's main realtime connection to the channels of a game or tournament while the
 * component is mounted, and follows a change of id. `getChannels` must be a stable function.
 */
export function useSharedChannels<Id extends ContentId>(
  getChannels: (id: Id) => ChannelHandlerMap,
  id: Id | undefined,
) {
  useEffect(() => {
    if (!id || isE2E()) return;
    const channels = getChannels(id);
    WebSocketManager.subscribeToChannels(channels);
    return () => WebSocketManager.unsubscribeFromChannels(channels);
  }, [getChannels, id]);
}
