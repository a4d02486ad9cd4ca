/*
 * Hosts the browser's player in a plain element that the driver fills by itself. React hands the
 * driver the element and passes on changed settings in an effect, so the player's own markup stays
 * outside React's control.
 */
import { type CSSProperties, useEffect } from 'react';
import { whenIdle } from '@/utils/lazyModule';
import { createBrowserDriver, playbackChunk } from './browser/createBrowserDriver';
import { qualitySdk } from './qualityAnalytics';
import type { VideoEngineProps } from './types';
import { getSourceKey, useSession } from './useSession';

/**
 * Presses pass through the video to whatever lies beneath it.
 */
const fill: CSSProperties = { position: 'absolute', inset: 0, pointerEvents: 'none' };

export function VideoEngine(props: VideoEngineProps) {
  return <SourcePlayer key={getSourceKey(props.source)} {...props} />;
}

function SourcePlayer(props: VideoEngineProps) {
  const { rate = 1, isMuted = false, resizeMode = 'contain' } = props;
  const { allowsPictureInPicture = false, allowsAirPlay = false } = props;
  const driver = useSession(props, createBrowserDriver);

  useEffect(() => {
    driver.configure({ rate, isMuted, resizeMode, allowsPictureInPicture, allowsAirPlay });
  }, [driver, rate, isMuted, resizeMode, allowsPictureInPicture, allowsAirPlay]);

  return <div ref={driver.setContainer} style={fill} />;
}

/** Fetches the player's libraries when the browser is idle, the first one before images out of view. */
export function prefetchVideoEngine() {
  // A failed prefetch is ignored here, as nobody is waiting for it.
  whenIdle(() => playbackChunk.load().catch(() => {}));
  qualitySdk.prefetchWhenIdle();
}
