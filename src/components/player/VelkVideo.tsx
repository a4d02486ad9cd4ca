import { memo, type Ref, useCallback, useImperativeHandle, useRef } from 'react';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import type { ImaConfig } from '@/services/player';
import { isIos } from '@/services/utilities';
import {
  type EmitEvent,
  type PlayerCommands,
  type PlayerEventHandlers,
  type PlayerEvents,
  PlayerView,
  type PlayerViewInputs,
} from './PlayerView';

export interface VelkVideoHandle {
  isPlaying(): boolean;
  play(): void;
  pause(): void;
  /** "now" is the live edge, any other string a timestamp, and a number a position in seconds. */
  seekTo(target: string | number): void;
  replaceAdTagParameters(config: Pick<ImaConfig, 'adTagParameters'>): void;
}

interface Props extends PlayerViewInputs, PlayerEventHandlers {
  ref?: Ref<VelkVideoHandle>;
}

const IOS_ONLY_EVENTS = new Set<keyof PlayerEvents>([
  'onSeekToLive',
  'onVideoLoad',
  'onVideoStalled',
]);

/** The app's interface to the player view. Unmounting it releases the player. */
export const VelkVideo = memo(function VelkVideo({ ref, ...props }: Props) {
  const view = useRef<PlayerCommands>(null);

  const getHandlers = useStableCallback((): PlayerEventHandlers => props);
  const emit = useCallback<EmitEvent>(
    (name, ...args) => {
      if (isIos() || !IOS_ONLY_EVENTS.has(name)) getHandlers()[name]?.(...args);
    },
    [getHandlers],
  );

  useImperativeHandle(
    ref,
    () => ({
      isPlaying: () => view.current?.isPlaying() ?? false,
      play: () => view.current?.play(),
      pause: () => view.current?.pause(),
      seekTo(target) {
        if (target === 'now') view.current?.seekToNow();
        else if (typeof target === 'string') view.current?.seekToTimestamp(target);
        else view.current?.seekToPosition(target);
      },
      replaceAdTagParameters: ({ adTagParameters }) =>
        view.current?.replaceAdTagParameters(adTagParameters),
    }),
    [],
  );

  // Another video starts afresh; another source of the same video continues where it was.
  return <PlayerView key={props.source?.id} {...props} ref={view} emit={emit} />;
});
