/*
 * Puts a player at the top of a section page and swaps it for a poster whenever it must not play.
 * useEmbeddedVideo supplies the session; this component withholds it while the page is hidden or
 * another video is open, which unmounts the player but keeps the session for later. Full screen,
 * the page's bars and the hold on the root all follow from that active session. The page switches
 * videos through the ref, and if a cast device is connected the new session is started there too.
 */
import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useIsFullScreen } from '@/components/hooks/useIsFullScreen';
import { useKeepRoot } from '@/components/hooks/useKeepRoot';
import { LoadError, lazyComponent } from '@/components/ui/Lazy';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { defaultPlayerButtons } from '@/services/player/constants';
import { ChromecastControllerActions } from '@/store/chromecast/actions';
import { isCastConnected } from '@/store/chromecast/selectors';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { VideoActions } from '@/store/video/actions';
import { lazyModule } from '@/utils/lazyModule';
import { Notice } from '../Notice';
import { inlineSize } from '../VideoPlayerScreen/getPlayerDimensions';
import { FILLING, PosterLoader, VideoPlayerThumbnail } from '../VideoPlayerThumbnail';
import { type EmbeddedVideo, useEmbeddedVideo } from './useEmbeddedVideo';
import { useFullScreenPage, useIsPageHidden } from './usePage';

const INLINE_BUTTONS = { ...defaultPlayerButtons, back: false, settings: false };
/**
 * Full screen adds only the settings button to the inline set.
 */
const FULL_SCREEN_BUTTONS = { ...INLINE_BUTTONS, settings: true };

// Few pages have an inline player, so the section pages' chunk must not contain it.
const VideoPlayerScreen = lazyComponent(
  lazyModule(() => import('../VideoPlayerScreen')),
  module => module.VideoPlayerScreen,
  (status, { thumbnailUrl }) => (
    <Poster uri={thumbnailUrl}>
      {status.hasFailed ? <LoadError onRetry={status.retry} /> : <PosterLoader />}
    </Poster>
  ),
);

export interface EmbeddedPlayer {
  /**
   * A video without an id or a type starts no session, though its thumbnail is still taken over.
   */
  play(video: EmbeddedVideo): void;
}

interface Props extends EmbeddedVideo {
  ref?: Ref<EmbeddedPlayer>;
  /** The section page. */
  componentId: string;
}

/** Plays a channel at the top of a section page. The props name the first one; `play` switches. */
export function VideoEmbed({ ref, componentId, ...firstVideo }: Props) {
  const { dispatch, getState } = useAppStore();
  const { primary } = useRealm().theme.colors;
  const { session, hasVideo, thumbnailUrl, play } = useEmbeddedVideo(firstVideo);
  const isPageHidden = useIsPageHidden(componentId);
  // The mini player's host does not hide the page, and only one video may play at a time.
  const isOtherVideoOpen = useAppSelector(state => state.video.currentVideo !== undefined);
  // Withheld and not discarded: once the page is visible and the other video closed, the same
  // session mounts again.
  const activeSession = isPageHidden || isOtherVideoOpen ? undefined : session;
  // Without an active session a rotated device must not hide the bars, since only a poster would
  // fill the page.
  const isFullScreen = useIsFullScreen() && activeSession !== undefined;
  useFullScreenPage(componentId, isFullScreen);
  useKeepRoot(activeSession !== undefined);

  // There is no dependency list, so the handle is renewed on each render and play sees the current
  // flags.
  useImperativeHandle(ref, () => ({
    play(video) {
      // The other video would keep this one from showing, so it is closed first. Under a hidden
      // page it is left alone, as this player could not take over anyway.
      if (isOtherVideoOpen && !isPageHidden) dispatch(VideoActions.resetCurrentVideo());
      const sessionId = play(video);
      // Read from the store at the moment of the call, so a change of the cast connection causes
      // no render here. A repeated id returns its existing session, which is then started on the
      // device again.
      if (sessionId && isCastConnected(getState())) {
        dispatch(ChromecastControllerActions.start({ sessionId }));
      }
    },
  }));

  // Both modes use the same two nested views and change only their styles, so the player is not
  // remounted by a rotation. The session id as key does remount it for a new video. On the poster,
  // a missing video shows the notice, a pending one the loader, and one held back by another open
  // video nothing.
  return (
    <View style={isFullScreen ? styles.fullScreen : [styles.frame, { borderBottomColor: primary }]}>
      <View
        style={isFullScreen ? styles.fill : [styles.player, { marginTop: getStatusBarHeight() }]}
      >
        {activeSession ? (
          <VideoPlayerScreen
            key={activeSession.sessionId}
            {...activeSession}
            componentId={componentId}
            thumbnailUrl={thumbnailUrl}
            embed
            withVideoDetails={false}
            buttons={isFullScreen ? FULL_SCREEN_BUTTONS : INLINE_BUTTONS}
          />
        ) : (
          <Poster uri={thumbnailUrl}>
            {hasVideo ? (
              !isOtherVideoOpen && <PosterLoader />
            ) : (
              <Notice text="contentNotAvailable" />
            )}
          </Poster>
        )}
      </View>
    </View>
  );
}

const Poster = ({ uri, children }: { uri?: string; children: ReactNode }) => (
  <VideoPlayerThumbnail
    // The player's own poster then has the same image URL, and shows at once.
    {...inlineSize}
    uri={uri}
    showCloseButton={false}
    style={FILLING}
  >
    {children}
  </VideoPlayerThumbnail>
);

/**
 * The inline frame leaves room for the top bar, while full screen covers the whole page.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center', marginTop: StyleMetrics.TOP_BAR_HEIGHT, borderBottomWidth: 2 },
  player: inlineSize,
  // Above the page's rows and the side menu's edge strip.
  fullScreen: {
    ...StyleSheet.absoluteFill,
    zIndex: 1001,
    backgroundColor: StyleMetrics.BLACK_COLOR,
  },
  fill: { flex: 1 },
});
