import { Screens } from '@/config/screens';
import { navigation } from '@/platform/navigation';
import { getStore } from '@/store';
import { VideoActions } from '@/store/video/actions';
import type { CurrentVideo } from '@/store/video/types';
import { trackClick } from './cardAnalytics';
import { NavigationState } from './NavigationState';
import { NavigationWrapper } from './NavigationWrapper';
import { checkConnection, navigate } from './navigate';
import type { ScreenProps } from './screenProps';

type PlaylistProps = Omit<ScreenProps[typeof Screens.PLAYLIST], 'sessionId'>;

export function navigateToPlaylist(componentId: string, props: PlaylistProps) {
  const { id, type, accessLevel = '', title = '' } = props.playlistInfo;
  const sessionId = NavigationState.getUnusedSessionId();
  trackClick({ id: String(id), type, accessLevel, title });
  navigate({ componentId, screen: Screens.PLAYLIST, passProps: { ...props, sessionId } });
}

export const navigateToSeries = (componentId: string, seasonId: number | string) =>
  navigate({ componentId, screen: Screens.SEASON, passProps: { seasonId } });

export type VideoRequest = Omit<CurrentVideo, 'sessionId' | 'time'>;

/** The id of the player's modal, if it is open. The mini player's host is an overlay instead. */
export const getPlayerModalId = () =>
  navigation.getScreens().find(({ name }) => name === Screens.VIDEO_OVERLAY)?.id;

/** Plays a video in the open player, or opens a player for it. */
export function navigateToVideo(componentId: string, video: VideoRequest) {
  // A stream that cannot play must not replace the downloaded video that does.
  if (!video.shouldPlayOffline && !checkConnection(Screens.VIDEO_OVERLAY)) return;
  if (uncoverPlayer()) return dispatchCurrentVideo(video);
  navigate(
    {
      componentId,
      screen: Screens.VIDEO_OVERLAY,
      type: 'modal',
      canNavigateWhileOffline: true,
    },
    // Just after Back, the last player's transition still runs, and the next one is dropped.
    () => getPlayerModalId() && dispatchCurrentVideo(video),
  );
}

/** Closes what covers the open player, and would hide its next video. Returns whether one is open. */
function uncoverPlayer() {
  const modalId = getPlayerModalId();
  if (getStore().getState().lab.enableMiniPlayer) NavigationWrapper.dismissAllModals();
  else if (modalId) NavigationWrapper.popTo(modalId);
  else return false;
  return true;
}

function getOpenSessionId({ id, programmeId, resumePosition }: VideoRequest) {
  const { currentVideo, sessions } = getStore().getState().video;
  if (currentVideo?.id !== id) return undefined;
  // All programmes of a channel have its id, and differ in where they start.
  const isProgramme = Boolean(programmeId ?? currentVideo.programmeId);
  if (isProgramme && resumePosition !== currentVideo.resumePosition) return undefined;
  // Play-next moves a session on to another video and leaves the current video as it is.
  const playingId = sessions[currentVideo.sessionId]?.identifier?.videoId ?? id;
  return String(playingId) === String(id) ? currentVideo.sessionId : undefined;
}

function dispatchCurrentVideo(video: VideoRequest) {
  const sessionId = getOpenSessionId(video) ?? NavigationState.generateSessionId();
  getStore().dispatch(VideoActions.setCurrentVideo({ ...video, sessionId, time: Date.now() }));
}
