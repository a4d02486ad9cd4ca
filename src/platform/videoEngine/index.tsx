import Video from 'react-native-video';
import type { VideoEngineProps } from './types';

export function VideoEngine({ source, rate, isMuted, resizeMode }: VideoEngineProps) {
  return (
    <Video
      source={{ uri: source.uri }}
      rate={rate}
      muted={isMuted}
      resizeMode={resizeMode}
      style={{ flex: 1 }}
    />
  );
}

/** The device's player is part of the app, so there is nothing to fetch. */
export function prefetchVideoEngine() {}
