import { liveAnnotationMessageSchema } from '@/api/liveAnnotation';
import { useChannel } from '@/components/hooks/useChannel';
import { useIsAppActive } from '@/components/hooks/useIsAppActive';
import { useLookUp } from '@/components/hooks/useLookUp';
import { useOnReturn } from '@/components/hooks/useOnReturn';
import { SupportedFeatures } from '@/services/features';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LiveAnnotationActions } from '@/store/liveAnnotation/actions';
import { LiveAnnotationSelectors } from '@/store/liveAnnotation/selectors';
import { pubnubLiveAnnotationsConfig } from '@/store/realtime';

const { addLiveAnnotation, deleteLiveAnnotation } = LiveAnnotationActions;

/**
 * Stores a live match's new and withdrawn annotations. The screen listens, not the timeline, because
 * the channel does not repeat a goal for a later subscriber.
 */
export function useAnnotationChannel(sessionId: string, isLiveMatch: boolean) {
  const dispatch = useAppDispatch();
  const request = useAppSelector(state => LiveAnnotationSelectors.getRequest(state, sessionId));
  const hasFailed = useAppSelector(state => LiveAnnotationSelectors.hasFailed(state, sessionId));
  const channel = useAppSelector(state => LiveAnnotationSelectors.getData(state, sessionId)?.live);
  const hasTimeline = SupportedFeatures.config.enableVideoStatsView && isLiveMatch;
  useChannel({
    channel: hasTimeline ? channel : undefined,
    schema: liveAnnotationMessageSchema,
    pubnubConfig: pubnubLiveAnnotationsConfig,
    isPaused: !useIsAppActive(),
    onMessage({ delete: deleted, upsert }) {
      if (deleted.length) dispatch(deleteLiveAnnotation({ sessionId, liveAnnotations: deleted }));
      if (upsert.length) dispatch(addLiveAnnotation({ sessionId, liveAnnotations: upsert }));
    },
  });

  // Every request without the teams fails.
  const source = hasTimeline && request?.metadata ? request : undefined;
  const refresh = () => source && dispatch(LiveAnnotationActions.fetchRequest(source));
  useOnReturn(refresh);
  useLookUp(source !== undefined && hasFailed, refresh);
}
