import { useEffect, useMemo, useState } from 'react';
import { isContentEPG } from '@/api/contentModel';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { GoogleCastManager } from '@/services/cast/GoogleCastManager';
import type { RootState } from '@/store';
import { ContentSelectors } from '@/store/content/selectors';
import { DownloadSelectors } from '@/store/download/selectors';
import { EPGSelectors } from '@/store/epg/selectors';
import { useAppSelector } from '@/store/hooks';
import { isLoadedItem } from '@/store/video/isLoadedItem';
import { getAudioTrackLanguage } from '@/store/video/selectors';
import { transform } from '@/store/video/sources';
import type { VideoSession } from '@/store/video/types';
import { getStartPoint } from '../PlayerView/playback/engineSource';
import { hasExternalSideBar } from './sidePanel';
import type { VideoPlayerScreenProps } from './types';

const getDownload = DownloadSelectors.makeGetItemById();

/** The guide channel that the video was opened from, or else the one that it streams. */
function getChannel(state: RootState, video?: VideoSession['video']) {
  const origin = state.video.currentVideo?.relatedVideoPayload;
  const item = origin && ContentSelectors.getContent(state, origin.id, origin.type);
  if (isContentEPG(item)) return item;
  return EPGSelectors.getChannelById(state, Number(video?.programmingInfo?.channelId));
}

function useSourceList(
  props: VideoPlayerScreenProps,
  { video, resumePosition }: Partial<VideoSession> = {},
) {
  const { adConfig, thumbnailUrl } = props;
  const { id, shouldPlayOffline } = props.eventInfo;
  const channel = useAppSelector(state => getChannel(state, video));
  // A streamed video must not re-render on each progress report of its own download.
  const downloadedContent = useAppSelector(state =>
    shouldPlayOffline ? getDownload(state, id) : null,
  );
  const language = useAppSelector(state => state.services.language.setLanguage);
  const programmeId = useAppSelector(state => state.video.currentVideo?.programmeId);
  const selectedAudioTrack = useAppSelector(getAudioTrackLanguage);

  const options = {
    adConfig,
    channel,
    downloadedContent,
    language,
    programmeId,
    resumePosition,
    selectedAudioTrack,
    shouldPlayOffline,
    showExternalSideBar: isLoadedItem(video) && hasExternalSideBar(video),
    thumbnailUrl,
    video,
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the dependencies are all the options
  return useMemo(() => transform(options), Object.values(options));
}

/** The source in use. `tryNextSource` returns false when none is left. */
export function usePlayerSource(props: VideoPlayerScreenProps, session: VideoSession | undefined) {
  const { streamInfo: streams, choices } = session ?? {};
  const sourceList = useSourceList(props, session);
  useEffect(
    () => GoogleCastManager.initializeLiveWatchProgress(sourceList?.map(getStartPoint)),
    [sourceList],
  );

  // The next video, and a reloaded one, start from the first of their new sources.
  const [fallback, setFallback] = useState({ streams, index: 0 });
  const index = fallback.streams === streams ? fallback.index : 0;
  const tryNextSource = useStableCallback(() => {
    if (!sourceList?.[index + 1]?.uri) return false;
    setFallback({ streams, index: index + 1 });
    return true;
  });

  const listed = sourceList?.[index];
  const source = useMemo(
    () => (listed && choices ? { ...listed, choices, adTagUrl: undefined } : listed),
    [listed, choices],
  );
  return { source, tryNextSource };
}
