import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel, type LabelKey } from '@/services/translations';
import { ChromecastControllerActions } from '@/store/chromecast/actions';
import { getChromecastMediaState, getChromecastState } from '@/store/chromecast/selectors';
import { type ChromecastCastStates, ChromecastMediaStates } from '@/store/chromecast/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { buildTextStyles, styles } from './styles';
import { VideoControlButton } from './VideoControlButton';

const STATUS_LABELS: Partial<Record<ChromecastCastStates, LabelKey>> = {
  CONNECTING: 'connectingToChromecast',
  CONNECTED: 'connectedToChromecast',
};

interface Props {
  isFullScreen: boolean;
  title?: string;
}

/** Covers the poster while the video is on a receiver. */
export function DeviceManagerOverlay({ isFullScreen, title }: Props) {
  const dispatch = useAppDispatch();
  const text = buildTextStyles(useRealm().theme, isFullScreen);
  const hasEnded = useAppSelector(getChromecastMediaState) === ChromecastMediaStates.ENDED;
  const status = STATUS_LABELS[useAppSelector(state => getChromecastState(state).castState)];

  if (hasEnded) {
    return (
      <View style={styles.overlay}>
        <VideoControlButton
          icon="Retry"
          width={isFullScreen ? 36 : 26}
          height={isFullScreen ? 40 : 30}
          accessibilityLabel={getLabel('restart')}
          onPress={() => dispatch(ChromecastControllerActions.restart())}
        />
      </View>
    );
  }
  if (!status) return null;
  return (
    <View style={styles.overlay} aria-live="polite">
      <VLKText style={text.status}>{getLabel(status)}</VLKText>
      {!!title && (
        <VLKText style={text.title} numberOfLines={2}>
          {title}
        </VLKText>
      )}
    </View>
  );
}
