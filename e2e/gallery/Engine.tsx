import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { VideoEngine } from '@/platform/videoEngine';
import { INITIAL_ENGINE_STATE } from '@/platform/videoEngine/initialState';
import type {
  AdProgress,
  EngineEvent,
  EngineProgress,
  VideoEngineHandle,
  VideoEngineProps,
} from '@/platform/videoEngine/types';
import { mediaUrls } from '../../backend/media/urls';

/** What the page offers to the console and to journeys, as `engine`. */
export interface EngineProbe {
  /** Mounts the engine with these props; null unmounts it. */
  render(props: VideoEngineProps | null): void;
  handle: VideoEngineHandle;
  state: typeof INITIAL_ENGINE_STATE;
  progress?: EngineProgress;
  adProgress?: AdProgress;
  events: EngineEvent[];
}

/** The bare video engine with its state. It plays a film, unless the URL has `&idle`. */
export function Engine() {
  const [props, render] = useState<VideoEngineProps | null>(
    location.search.includes('idle')
      ? null
      : { source: { id: 'film', uri: mediaUrls.film(location.origin, 'long-light') } },
  );
  const [state, setState] = useState(INITIAL_ENGINE_STATE);
  const probe = useRef<Partial<EngineProbe>>({ render, state, events: [] }).current;
  Object.assign(globalThis, { engine: probe });

  return (
    <>
      <View style={{ aspectRatio: 16 / 9 }}>
        {props && (
          <VideoEngine
            {...props}
            ref={handle => {
              probe.handle = handle ?? undefined;
            }}
            onStateChange={next => {
              probe.state = next;
              setState(next);
            }}
            onProgress={progress => Object.assign(probe, { progress })}
            onAdProgress={adProgress => Object.assign(probe, { adProgress })}
            onEvent={event => probe.events?.push(event)}
          />
        )}
      </View>
      <Text style={{ color: '#888888' }}>{JSON.stringify(state, null, 2)}</Text>
    </>
  );
}
