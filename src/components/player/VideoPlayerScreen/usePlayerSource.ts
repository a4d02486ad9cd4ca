import { useEffect, useMemo, useState } from 'react';
import { isContentEPG } from '@/api/contentModel';
import { GoogleCastManager } from '@/services/cast/GoogleCastManager';
import type { RootState } from '@/store';
import { hasEndedOnReceiver, isPlayingOnReceiver } from '@/store/chromecast/videoSelectors';
import { ContentSelectors } from '@/store/content/selectors';
import { DownloadSelectors } from '@/store/download/selectors';
import { EPGSelectors } from '@/store/epg/selectors';
import { useAppSelector } from '@/store/hooks';
import { isLoadedItem } from '@/store/video/isLoadedItem';
import { getAudioTrackLanguage } from '@/store/video/selectors';
import { transform } from '@/store/video/sources';
import type { VideoSession } from '@/store/video/types';
import type { VideoInterruption } from '../PlayerView';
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
  video?: VideoSession['video'],
  resumePosition?: number,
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

  return useMemo(
    () =>
      transform({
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
      }),
    [
      adConfig,
      channel,
      downloadedContent,
      language,
      programmeId,
      resumePosition,
      selectedAudioTrack,
      shouldPlayOffline,
      thumbnailUrl,
      video,
    ],
  );
}

/** The source in use. `tryNextSource` returns false when none is left. */
export function usePlayerSource(props: VideoPlayerScreenProps, session: VideoSession | undefined) {
  const videoId = String(session?.identifier.videoId);
  const isOnReceiver = useAppSelector(state => isPlayingOnReceiver(state, videoId));
  // Once a receiver has played the video, the backend has a newer position than any local one.
  const [castVideoId, setCastVideoId] = useState<string>();
  if (isOnReceiver && castVideoId !== videoId) setCastVideoId(videoId);
  const resumePosition = castVideoId === videoId ? undefined : session?.resumePosition;

  const sourceList = useSourceList(props, session?.video, resumePosition);
  useEffect(() => GoogleCastManager.initializeLiveWatchProgress(sourceList), [sourceList]);

  const streams = session?.streamInfo;
  const [current, setCurrent] = useState({ streams, index: 0 });
  // The next video, and a reloaded one, start from the first of their new sources.
  if (current.streams !== streams) setCurrent({ streams, index: 0 });

  function tryNextSource() {
    const index = current.index + 1;
    if (!sourceList?.[index]?.uri) return false;
    setCurrent({ streams, index });
    return true;
  }

  // A poster replaces the player while the device is offline; afterwards the video goes on.
  const [interruption, onVideoInterrupted] = useState<VideoInterruption>();
  const listed = sourceList?.[current.index];
  // A film that has ended on the TV must not start over by itself on the phone.
  const hasEndedOnTv = useAppSelector(state => hasEndedOnReceiver(state, videoId)) && !listed?.live;
  // Play-next refreshes its item, and a receiver plays on: the backend then has the newer position.
  if (interruption && interruption.id !== videoId) onVideoInterrupted(undefined);
  else if (isOnReceiver || hasEndedOnTv) {
    const { choices } = interruption ?? {};
    if (choices?.isPaused !== hasEndedOnTv || (interruption && 'resumePosition' in interruption)) {
      const isPaused = hasEndedOnTv;
      onVideoInterrupted({ id: videoId, choices: { ...choices, isPaused, isNextDue: false } });
    }
  }
  const source = useMemo(
    () =>
      listed && listed.id === interruption?.id
        ? { ...listed, ...interruption, adTagUrl: undefined }
        : listed,
    [listed, interruption],
  );
  return { source, tryNextSource, onVideoInterrupted };
}
