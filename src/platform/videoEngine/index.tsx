/*
 * Renders the device's player from a view that the driver holds outside React. The session and its
 * driver decide what is loaded and whether it is paused; the component subscribes to that view and
 * adds the settings that come straight from its props. Nothing is rendered until the driver has a
 * view.
 */
import { useEffect, useSyncExternalStore } from 'react';
import { Platform, StyleSheet } from 'react-native';
import Video from 'react-native-video';
import { createDeviceDriver } from './device/createDeviceDriver';
import type { VideoEngineProps } from './types';
import { getSourceKey, useSession } from './useSession';

export function VideoEngine(props: VideoEngineProps) {
  // A changed key remounts the player, so a new source gets a new session and driver.
  return <SourcePlayer key={getSourceKey(props.source)} {...props} />;
}

function SourcePlayer(props: VideoEngineProps) {
  const { source, rate = 1, isMuted = false, resizeMode = 'contain' } = props;
  const { allowsPictureInPicture = false, allowsAirPlay = false } = props;
  const driver = useSession(props, createDeviceDriver);
  const view = useSyncExternalStore(driver.subscribe, driver.getView);

  useEffect(() => {
    driver.allowPictureInPicture(allowsPictureInPicture);
  }, [driver, allowsPictureInPicture]);

  if (!view) return null;
  // iOS enters it only while the video plays; there, a change would end it.
  const isLeftPaused = Platform.OS === 'android' && view.props.paused;
  // A new `view.key` replaces the native player. The props after the spread override equal names
  // in `view.props`.
  return (
    <Video
      key={view.key}
      {...view.props}
      ref={driver.videoRef}
      rate={rate}
      muted={isMuted}
      resizeMode={resizeMode}
      enterPictureInPictureOnLeave={allowsPictureInPicture && !isLeftPaused}
      allowsExternalPlayback={allowsAirPlay}
      playInBackground={source.isAudioOnly}
      showNotificationControls={source.isAudioOnly}
      playWhenInactive
      ignoreSilentSwitch="ignore"
      progressUpdateInterval={250}
      style={StyleSheet.absoluteFill}
    />
  );
}

/** A device has the player in its bundle, so there is nothing to fetch. */
export function prefetchVideoEngine() {}
