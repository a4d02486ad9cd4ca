/*
 * Two buttons that render nothing unless the app enables them, and otherwise only emit an event,
 * leaving the actual change to the app.
 */
import { getLabel } from '@/services/translations';
import { IconButton } from '../buttons';
import { usePlayer } from '../PlayerContext';

// These two also show on an error, so that the user can always leave.

export function BackButton() {
  const { buttons, canMinimise, emit } = usePlayer();
  if (!buttons.back) return null;
  return (
    <IconButton
      icon={canMinimise ? 'ArrowDown' : 'Close'}
      label={getLabel(canMinimise ? 'miniPlayerIcon' : 'back')}
      onPress={() => emit('onBackButton')}
    />
  );
}

export function FullScreenButton() {
  // The event carries the mode before the press, so true means that the user wants to leave full
  // screen.
  const { buttons, isFullScreen, emit } = usePlayer();
  if (!buttons.fullscreen) return null;
  return (
    <IconButton
      icon={isFullScreen ? 'FullscreenOff' : 'FullscreenOn'}
      label={getLabel(isFullScreen ? 'fullScreenOffIcon' : 'fullScreenOnIcon')}
      onPress={() => emit('onFullScreenButton', { isFullScreen })}
    />
  );
}
