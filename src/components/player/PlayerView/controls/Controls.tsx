/*
 * Decides which layers lie over the video and keeps them from getting in each other's way. The
 * outer component picks one of several modes from the playback state: nothing, the countdown to
 * the next video, a few passive layers for a miniature, or the full controls. The full controls
 * combine the ad, the open menu, scrubbing and the host's overlays into flags, and each layer is
 * shown, raised or left out according to these. The visibility hook shares its refs and its show
 * and toggle functions with the layers.
 */
import { useDeferredValue, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Concealable } from '@/components/ui/Concealable';
import { Gradient } from '@/components/ui/Gradient';
import { getEdgeMargin, getSidebarWidth, MENU_WIDTH, toPadding } from '../design';
import { Fade } from '../Fade';
import { Menu } from '../menus/Menu';
import type { MenuName } from '../menus/titles';
import { AdOverlay } from '../overlays/AdOverlay';
import { BufferingIndicator } from '../overlays/BufferingIndicator';
import { getFailure } from '../overlays/ErrorView';
import { RestartPrompt } from '../overlays/RestartPrompt';
import { Subtitles } from '../overlays/Subtitles';
import { UpNextCountdown } from '../overlays/UpNextCountdown';
import { Watermark } from '../overlays/Watermark';
import { usePlaybackState, usePlayer } from '../PlayerContext';
import { useAdjacentVideos } from '../useAdjacentVideos';
import { BottomBar } from './BottomBar';
import { TapSurface } from './TapSurface';
import { TopBar } from './TopBar';
import { Transport } from './Transport';
import { useControlsVisibility } from './useControlsVisibility';

/**
 * Darker at both ends, behind the bars, and lighter in the middle, where the picture matters more.
 */
const SCRIM = [
  'rgba(0,0,0,0.65)',
  'rgba(0,0,0,0.3)',
  'rgba(0,0,0,0.3)',
  'rgba(0,0,0,0.75)',
] as const;

/** Chooses what is rendered over the video. */
export function Controls() {
  const { source, isMiniature, playback } = usePlayer();
  const hasFailed = usePlaybackState(state => getFailure(state, source) !== undefined);
  const hasAd = usePlaybackState(state => state.ad !== null);
  // An ad holds the countdown back; it can appear once the ad is over.
  const isNextDue = usePlaybackState(state => state.isNextDue) && !hasAd;
  const { requested, next, request } = useAdjacentVideos();
  // A requested video goes first, so the countdown keeps showing the chosen item while it loads.
  const upNext = requested ?? next;

  // The order of these checks sets the priority: a failure hides everything here, even a countdown
  // that is due.
  if (hasFailed) return null;
  if (isNextDue && upNext) {
    return (
      <UpNextCountdown
        item={upNext}
        isLoading={requested !== undefined}
        onPlay={() => request(upNext, 'next')}
        onCancel={playback.cancelNext}
      />
    );
  }
  // An audio-only source has its own overlay in the player view, but an ad still needs the
  // controls.
  if (source?.isAudioOnly && !hasAd) return null;
  if (!isMiniature) return <FullControls />;
  return (
    <>
      <Watermark isInset={false} />
      <Subtitles isRaised={false} />
      <BufferingIndicator size={24} />
    </>
  );
}

/**
 * A separate component, so its state, such as an open menu, is dropped whenever another mode takes
 * over.
 */
function FullControls() {
  const { safeArea, size, isCompact, isAppOverlayShown, areControlsCovered, buttons } = usePlayer();
  const ad = usePlaybackState(state => state.ad);
  // An ad counts as playing unless paused, whatever the status of the main video.
  const isPlaying = usePlaybackState(
    state => !state.isPaused && (state.ad !== null || state.status === 'ready'),
  );
  // Covers the time before the first start as well as later buffering. An ad is never counted as
  // waiting.
  const isWaiting = usePlaybackState(
    state => !state.ad && (!state.hasStarted || state.isBuffering),
  );
  // The bars render in the background, so that the stream is requested first.
  const hasBars = useDeferredValue(true, false);
  // Undefined while no menu is open.
  const [menu, setMenu] = useState<MenuName>();
  const [isScrubbing, setIsScrubbing] = useState(false);
  // An ad library's own controls need the touches, so there is no surface to bring ours back.
  const hasForeignControls = ad?.hasOwnControls === true;
  // The first flag gathers the states in which the user needs the controls or is using them, and
  // the second tells that the video is not ready. The remaining results are refs for the layer,
  // the controls and the transport, each attached below.
  const { isVisible, staysReachable, show, toggle, ...refs } = useControlsVisibility(
    !isPlaying || isScrubbing || menu !== undefined || hasForeignControls,
    isWaiting,
  );
  // Those controls have no play button, so a paused ad needs ours.
  const hasTransport = !isScrubbing && !(hasForeignControls && isPlaying);
  // While something lies on top, the controls are hidden even if the hook calls them visible.
  const isCovered = Boolean(menu || isAppOverlayShown || areControlsCovered);
  const showsControls = isVisible && !isCovered;
  const padding = toPadding(safeArea, getEdgeMargin(isCompact));
  // An open menu goes before the app's overlay, and without either the width is 0.
  const panelWidth = menu ? MENU_WIDTH : isAppOverlayShown ? getSidebarWidth(size) : 0;
  // Stays 0 without a panel. With one, the larger side inset is used, so the result does not
  // depend on the side the panel is on: insets of 44 and 0 add 44.
  const panelInset = panelWidth && Math.max(safeArea.left, safeArea.right);

  // An embed has a settings button in full screen only.
  useEffect(() => {
    // Otherwise a menu opened in full screen would stay open after its button is gone.
    if (!buttons.settings) setMenu(undefined);
  }, [buttons.settings]);

  /** Sees every touch on a control without taking it. */
  function keepVisible() {
    // Runs in the capture phase, before the touched control responds; returning false then leaves
    // the touch to that control.
    show();
    return false;
  }

  // Later siblings lie on top. The tap surface comes before the bars, so a button gets its touch
  // first, while touches between the buttons pass through to the surface. The menu is last, above
  // everything else.
  return (
    <View ref={refs.layer} style={styles.layer}>
      <Fade visible={showsControls && !hasForeignControls}>
        <View style={styles.scrim}>
          <Gradient colors={SCRIM} />
        </View>
      </Fade>
      {!hasForeignControls && <TapSurface isCovered={isCovered} show={show} toggle={toggle} />}
      {!isAppOverlayShown && <Watermark isInset={showsControls} />}
      {!isScrubbing && (
        <View style={[styles.subtitles, { end: panelWidth + panelInset }]}>
          <Subtitles isRaised={showsControls} />
        </View>
      )}
      <BufferingIndicator size={isCompact ? 56 : 72} />
      <Fade visible={showsControls} isReachable={showsControls || staysReachable}>
        <Concealable
          ref={refs.controls}
          isConcealed={isCovered}
          style={[styles.bars, padding]}
          onStartShouldSetResponderCapture={keepVisible}
          onFocus={show}
        >
          {hasBars && (
            <>
              <TopBar onOpenMenu={setMenu} />
              {hasTransport && <Transport ref={refs.transport} />}
              {!ad && <BottomBar onScrubbingChange={setIsScrubbing} />}
            </>
          )}
        </Concealable>
      </Fade>
      <View style={[styles.prompts, padding]}>
        {!ad && <RestartPrompt isHidden={isScrubbing || isCovered} />}
        {ad && !hasForeignControls && <AdOverlay ad={ad} />}
      </View>
      <Menu name={menu} onClose={() => setMenu(undefined)} />
    </View>
  );
}

/**
 * The subtitles' box ends where a panel begins and clips its content, so text does not run under
 * the panel. Scrim and subtitles take no touches at all.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  scrim: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  subtitles: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  bars: { flex: 1, justifyContent: 'space-between', pointerEvents: 'box-none' },
  prompts: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', pointerEvents: 'box-none' },
});
