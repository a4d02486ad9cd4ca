/*
 * Renders the button that pauses, resumes or restarts the video on the receiver. The media state
 * in the store selects one entry of a table, which gives both the icon and the action. The
 * action's name is also the key of the label and the last part of the analytics event. A press
 * only dispatches, so the icon changes when the store does.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Analytics } from '@/services/analytics';
import { getLabel } from '@/services/translations';
import { ChromecastControllerActions } from '@/store/chromecast/actions';
import { getChromecastMediaState } from '@/store/chromecast/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { DeviceManagerButton } from './DeviceManagerButton';
import { ButtonNames, DeviceManagerIcon } from './DeviceManagerIcon';

/**
 * The icon shows what a press will do, not what is happening: PLAYING gives the pause icon. States
 * without an entry show the spinner.
 */
const CONTROLS = {
  PLAYING: { icon: ButtonNames.PAUSE, action: 'pause' },
  PAUSED: { icon: ButtonNames.PLAY, action: 'play' },
  ENDED: { icon: ButtonNames.RETRY, action: 'restart' },
  BUFFERING: undefined,
  PENDING: undefined,
} as const;

interface Props {
  disabled?: boolean;
  isExpanded?: boolean;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export function DeviceManagerPlayPauseButton({ disabled, isExpanded, size, style }: Props) {
  const dispatch = useAppDispatch();
  // A missing media state counts as PENDING.
  const control = CONTROLS[useAppSelector(getChromecastMediaState) ?? 'PENDING'];

  function handlePress() {
    // The button keeps its handler while the spinner shows, so such a press ends here without a
    // dispatch or an event.
    if (!control) return;
    dispatch(ChromecastControllerActions[control.action]());
    // Pausing from the expanded view, for example, tracks chromecast.expanded.pause.
    Analytics.track(`chromecast.${isExpanded ? 'expanded' : 'mini'}.${control.action}`);
  }

  return (
    <DeviceManagerButton
      activeOpacity={0.2}
      accessibilityLabel={getLabel(control?.action ?? 'loading')}
      onPress={disabled ? undefined : handlePress}
      style={style}
    >
      <DeviceManagerIcon
        name={control?.icon ?? ButtonNames.PENDING}
        size={size}
        color={disabled ? StyleMetrics.DISABLED_BUTTON_COLOR : StyleMetrics.WHITE_COLOR}
      />
    </DeviceManagerButton>
  );
}
