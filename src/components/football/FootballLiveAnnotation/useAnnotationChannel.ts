/*
 * Listens to the realtime channel of an annotation session and turns each message into store
 * actions. The channel is paused whenever the app is not active.
 */
import { liveAnnotationMessageSchema } from '@/api/liveAnnotation';
import { useChannel } from '@/components/hooks/useChannel';
import { useIsAppActive } from '@/components/hooks/useIsAppActive';
import { useAppDispatch } from '@/store/hooks';
import { LiveAnnotationActions } from '@/store/liveAnnotation/actions';
import { pubnubLiveAnnotationsConfig } from '@/store/realtime';

const { addLiveAnnotation, deleteLiveAnnotation } = LiveAnnotationActions;

/** Stores a session's withdrawn and new annotations while the app is in the foreground. */
export function useAnnotationChannel(sessionId: string, channel: string | undefined) {
  const dispatch = useAppDispatch();
  useChannel({
    channel,
    schema: liveAnnotationMessageSchema,
    pubnubConfig: pubnubLiveAnnotationsConfig,
    isPaused: !useIsAppActive(),
    // Deletions go first, so that an annotation which one message both withdraws and sends again
    // is still there afterwards. Empty lists dispatch nothing.
    onMessage({ delete: deleted, upsert }) {
      if (deleted.length) dispatch(deleteLiveAnnotation({ sessionId, liveAnnotations: deleted }));
      if (upsert.length) dispatch(addLiveAnnotation({ sessionId, liveAnnotations: upsert }));
    },
  });
}
