import { memo, type Ref, useCallback } from 'react';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { isIos } from '@/services/utilities';
import {
  type EmitEvent,
  type PlayerCommands,
  type PlayerEventHandlers,
  type PlayerEvents,
  PlayerView,
  type PlayerViewInputs,
} from './PlayerView';

interface Props extends PlayerViewInputs, PlayerEventHandlers {
  ref?: Ref<PlayerCommands>;
}

const IOS_ONLY_EVENTS = new Set<keyof PlayerEvents>([
  'onSeekToLive',
  'onVideoLoad',
  'onVideoStalled',
]);

/** The app's interface to the player view. Unmounting it releases the player. */
export const VelkVideo = memo(function VelkVideo(props: Props) {
  const getHandlers = useStableCallback((): PlayerEventHandlers => props);
  const emit = useCallback<EmitEvent>(
    (name, ...args) => {
      if (isIos() || !IOS_ONLY_EVENTS.has(name)) getHandlers()[name]?.(...args);
    },
    [getHandlers],
  );

  // Another video starts afresh; another source of the same video continues where it was.
  return <PlayerView key={props.source?.id} {...props} emit={emit} />;
});
