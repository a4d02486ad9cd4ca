/*
 * Lays out the frame around VelkVideo and derives from the page's props what that view and the
 * layers over it may show. The same component serves inline, full-screen, embedded and miniature
 * display, and the flags computed at the top decide the insets, the height and whether the
 * statistics stand beside the video. Two pieces of state live here: whether the side panel is
 * open, and the live edge that VelkVideo reports and the match timeline reads. Full screen and the
 * statistics belong to the owner, so this component only reports button presses for them.
 */
import { memo, useContext, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useRealm } from '@/components/contexts/RealmContext';
import { useCloseOnBack } from '@/components/hooks/useCloseOnBack';
import { useLeftToRightRow } from '@/components/hooks/useLeftToRightRow';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { CLIP } from '@/components/ui/clip';
import { getStatusBarHeight } from '@/components/ui/StyleMetrics';
import { keepAwake } from '@/platform/keepAwake';
import { SupportedFeatures } from '@/services/features';
import { defaultPlayerButtons, transformTranslations } from '@/services/player';
import { VCIDOverlay } from '../VCIDOverlay';
import { VelkVideo } from '../VelkVideo';
import { FootballLiveAnnotation, FootballPlayerLiveStat } from './footballLayers';
import { getSplitView, getSplitViewInset } from './splitView';
import type { VideoPlayerProps } from './types';
import { VideoDescription, VideoSidebar } from './VideoSidebar';

/**
 * One shared object, so that safeArea keeps its identity between renders and does not defeat the
 * memoised VideoSidebar.
 */
const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

/** The player view in its frame, with the app's own layers over it. */
export const VideoPlayer = memo(function VideoPlayer({
  ref,
  id,
  type,
  width,
  height,
  buttons = defaultPlayerButtons,
  upNext,
  selectedLanguage,
  translations,
  isFullScreen = false,
  embed = false,
  minimised = false,
  isAndroidPipActive = false,
  shouldPlayOffline = false,
  isFavourite = false,
  isMiniPlayerEnabled = false,
  isPipEnabled = false,
  isShareplayEnabled = false,
  isLive,
  isStatsOpen,
  matchId,
  liveAnnotation,
  renderSideBarComponent,
  ...viewProps
}: VideoPlayerProps) {
  const { source, onInfoButton } = viewProps;
  // Outlives full screen: leaving it removes the panel but keeps the flag, so the panel opens
  // again on return. Anything that depends on the panel being visible must check isFullScreen as
  // well.
  const [showSidebar, setShowSidebar] = useState(false);
  const [liveEdge, setLiveEdge] = useState({ isAtLiveEdge: true });
  // Holds from mount to unmount, paused or not. The function that hold() returns releases it as
  // the effect's cleanup.
  useEffect(() => keepAwake.hold(), []);

  const insets = useContext(SafeAreaInsetsContext) ?? NO_INSETS;
  const { enableAirplay = 'ENABLED' } = useRealm().appSettings.ios;
  const { enableVideoStatsView } = SupportedFeatures.config;
  const isAudioOnly = source?.isAudioOnly ?? false;
  const isMiniature = minimised || isAndroidPipActive;
  const hasStats = Boolean(enableVideoStatsView && matchId);
  const isSplit = hasStats && isFullScreen && isStatsOpen && !isMiniature;
  // Undefined also serves as the sign that there is no split view, and the back handler, the
  // covered controls and the layout below all test for it.
  const split = isSplit ? getSplitView(width, getSplitViewInset()) : undefined;
  const safeArea = isFullScreen && !isSplit && !isMiniature ? insets : NO_INSETS;
  const leftToRight = useLeftToRightRow();
  const fillsParent = isFullScreen || embed;
  // Inline, the video is pushed below the status bar and the frame grows by the same amount. A
  // height of 225 with a 24-point bar gives a frame of 249, which leaves the full 225 for the
  // video.
  const topInset = fillsParent || isMiniature ? 0 : getStatusBarHeight();

  // 'en_US' gives 'en'.
  const [locale = ''] = selectedLanguage.split('_');
  const texts = useMemo(() => transformTranslations(locale, translations), [locale, translations]);
  // The caller's buttons cannot switch on what is impossible here: a downloaded copy loses the
  // full-screen button, and the statistics button depends on hasStats alone.
  const viewButtons = useMemo(
    () => ({ ...buttons, fullscreen: buttons.fullscreen && !shouldPlayOffline, stats: hasStats }),
    [buttons, shouldPlayOffline, hasStats],
  );

  const { description } = viewProps.partialVideoInformation;
  // The description also steps in when the caller's function returns null. A caller that passes a
  // new function on each render makes the panel render each time.
  const panel = useMemo(
    () => renderSideBarComponent?.() ?? <VideoDescription description={description} />,
    [renderSideBarComponent, description],
  );
  const closeSidebar = useStableCallback(() => setShowSidebar(false));
  const handleInfoButton = useStableCallback(() => {
    // Inline there is no room for the panel, and the view shows its own information page.
    if (isFullScreen) setShowSidebar(true);
    onInfoButton?.();
  });
  const handleStatsButton = useStableCallback(() => viewProps.onStatsButton?.());
  // Back acts like the statistics button and closes nothing itself. The split view goes only when
  // the owner clears isStatsOpen.
  useCloseOnBack(split !== undefined, handleStatsButton);
  const seekTo = useStableCallback((timestamp?: string) => ref.current?.seekTo(timestamp));

  const frameHeight = { height: fillsParent ? ('100%' as const) : height + topInset };
  // viewProps is spread first, so the props named after it win, and onInfoButton thus reaches the
  // wrapper above and not the caller directly. The panel follows the video so that it is drawn
  // over it.
  return (
    <View
      style={[
        styles.frame,
        leftToRight,
        isLive && liveAnnotation ? styles.top : styles.centred,
        isMiniature ? styles.miniature : frameHeight,
      ]}
    >
      <View style={split?.player ?? styles.fill}>
        <View style={[styles.view, { marginTop: topInset }]}>
          <VelkVideo
            {...viewProps}
            ref={ref}
            allowAirplay={!shouldPlayOffline && (enableAirplay === 'ENABLED' || isAudioOnly)}
            buttons={viewButtons}
            canMinimise={isMiniPlayerEnabled}
            canShareplay={isShareplayEnabled}
            width={width}
            height={height}
            isAppOverlayShown={showSidebar && isFullScreen}
            areControlsCovered={split !== undefined}
            isFavourite={isFavourite}
            isFullScreen={isFullScreen}
            isMiniature={isMiniature}
            isPipEnabled={isPipEnabled && !isAudioOnly}
            locale={locale}
            playlist={upNext}
            safeArea={safeArea}
            translations={texts}
            onInfoButton={handleInfoButton}
            onLiveEdgeChanged={setLiveEdge}
          />
        </View>
        {isFullScreen && !isMiniature && (
          <VideoSidebar
            show={showSidebar}
            title={source?.title ?? ''}
            safeArea={safeArea}
            onClose={closeSidebar}
          >
            {panel}
          </VideoSidebar>
        )}
        <VCIDOverlay id={id} type={type} isFullScreen={isFullScreen} />
      </View>
      {split && !!matchId && (
        <>
          <View style={[split.player, styles.timeline]}>
            <FootballLiveAnnotation
              handleStatsButton={handleStatsButton}
              isLive={isLive}
              liveAnnotation={liveAnnotation}
              matchId={matchId}
              playerHeight={split.player.height}
              seekTo={seekTo}
              {...liveEdge}
            />
          </View>
          <FootballPlayerLiveStat matchId={matchId} width={split.statsWidth} />
        </>
      )}
    </View>
  );
});

/**
 * A miniature takes its height from its width, so 320 gives 180. That is why it gets no
 * frameHeight.
 */
const styles = StyleSheet.create({
  frame: { width: '100%', overflow: CLIP, backgroundColor: '#000000' },
  top: { alignItems: 'flex-start' },
  centred: { alignItems: 'center' },
  miniature: { aspectRatio: 16 / 9 },
  fill: { width: '100%', height: '100%' },
  view: { flex: 1 },
  timeline: { position: 'absolute', top: 0, left: 0, height: '100%' },
});
