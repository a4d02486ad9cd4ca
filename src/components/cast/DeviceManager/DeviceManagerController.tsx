import { StyleSheet, View } from 'react-native';
import { isContentTypeLive } from '@/api/contentModel';
import { tint } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { Loader } from '@/components/ui/Loader';
import { TestIDs } from '@/config/testIDs';
import { showActionSheet } from '@/navigation';
import { Analytics } from '@/services/analytics';
import { getLabel } from '@/services/translations';
import { getChromecastState } from '@/store/chromecast/selectors';
import { ChromecastCastStates } from '@/store/chromecast/types';
import { getChromecastEventInfo } from '@/store/chromecast/videoSelectors';
import { useAppSelector } from '@/store/hooks';
import {
  DeviceManagerButton,
  DeviceManagerIcon,
  DeviceManagerInfoDisplay,
  DeviceManagerPlayPauseButton,
  GoogleCastProgressBar,
} from '../controls';
import { DeviceManagerExpandedControllerScreen } from './DeviceManagerExpandedControllerScreen';
import { bannerStyles as styles } from './styles';

function openExpandedController() {
  showActionSheet(DeviceManagerExpandedControllerScreen, { withCloseButton: true });
  Analytics.track('chromecast.expanded.open');
}

/** The banner below a screen: the cast button, or a small remote for the video on the receiver. */
export function DeviceManagerController() {
  const { colors } = useRealm().theme;
  const castState = useAppSelector(state => getChromecastState(state).castState);
  const eventInfo = useAppSelector(getChromecastEventInfo);
  const videoTitle = eventInfo?.title ?? '';
  const areControlsVisible = castState === ChromecastCastStates.CONNECTED && Boolean(eventInfo);
  const isOnDemand = areControlsVisible && !isContentTypeLive(eventInfo?.type);

  return (
    <View style={[styles.banner, { backgroundColor: tint(colors.background) }]}>
      {/* Behind the other controls, because screen readers cannot reach a button in a button. */}
      {areControlsVisible && (
        <DeviceManagerButton
          activeOpacity={1}
          hitSlop={undefined}
          accessibilityLabel={`${getLabel('nowPlaying')}: ${videoTitle}`}
          onPress={openExpandedController}
          style={StyleSheet.absoluteFill}
          testID={TestIDs.DEVICE_MANAGER_BANNER_BUTTON}
        />
      )}
      {isOnDemand && (
        <View style={styles.progress}>
          <GoogleCastProgressBar isLine />
        </View>
      )}
      <DeviceManagerIcon name="ArrowUp" style={styles.arrow} />
      <DeviceManagerInfoDisplay areControlsVisible={areControlsVisible} videoTitle={videoTitle} />
      {castState === ChromecastCastStates.CONNECTING && (
        <View style={styles.spinner}>
          <Loader size={20} />
        </View>
      )}
      {isOnDemand && <DeviceManagerPlayPauseButton style={styles.playPause} />}
    </View>
  );
}
