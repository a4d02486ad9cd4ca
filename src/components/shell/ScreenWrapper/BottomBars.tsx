import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { tint } from '@/assets/colours';
import { castChunk } from '@/components/cast/chunk';
import { useRealm } from '@/components/contexts/RealmContext';
import { useAnimation } from '@/components/hooks/useAnimation';
import { lazyComponent } from '@/components/ui/Lazy';
import { SizeAnimation } from '@/components/ui/SizeAnimation';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { TestIDs } from '@/config/testIDs';
import { getLabel } from '@/services/translations';
import type { RootState } from '@/store';
import { isDeviceBannerVisible } from '@/store/chromecast/selectors';
import { ConnectionStateSelector } from '@/store/connectionState/slice';
import { useAppSelector } from '@/store/hooks';
import { buildStyles } from './styles';

interface Props {
  isBottomTab: boolean;
  canShowOffline: boolean;
  canShowCast: boolean;
}

const DeviceManagerController = lazyComponent(castChunk, module => module.DeviceManagerController);

const getIsAndroidPipActive = (state: RootState) => state.misc.isAndroidPipActive;

/** The offline and cast banners below the content of a screen. */
export function BottomBars({ isBottomTab, canShowOffline, canShowCast }: Props) {
  const isOffline = useAppSelector(ConnectionStateSelector.getIsOffline) && canShowOffline;
  const isDeviceControllerVisible = useAppSelector(isDeviceBannerVisible);
  const isCastVisible = isDeviceControllerVisible && canShowCast;
  if (useAppSelector(getIsAndroidPipActive)) return null;

  const motion = {
    delay: isCastVisible ? 0 : 400,
    nullWhenHidden: true,
    skipInitialAnimation: true,
  };
  return (
    <>
      <SizeAnimation y={StyleMetrics.OFFLINE_BANNER_HEIGHT} visible={isOffline} {...motion}>
        <OfflineNotification />
      </SizeAnimation>
      <SizeAnimation y={StyleMetrics.DEVICES_BANNER_HEIGHT} visible={isCastVisible} {...motion}>
        <DeviceManagerController />
      </SizeAnimation>
      <BottomSpace
        visible={!isBottomTab && (isOffline || isCastVisible)}
        isPrimaryColor={!isCastVisible}
      />
    </>
  );
}

interface BottomSpaceProps {
  visible: boolean;
  isPrimaryColor: boolean;
}

/** Extends the color of the banner above it into the bottom safe area. */
function BottomSpace({ visible, isPrimaryColor }: BottomSpaceProps) {
  const { background, primary } = useRealm().theme.colors;
  const { animatedValue: color } = useAnimation({
    visible: isPrimaryColor,
    skipInitialAnimation: true,
    // The native driver cannot animate colors.
    animationConfig: { duration: 300, useNativeDriver: false },
  });
  const backgroundColor = color.interpolate({
    inputRange: [0, 1],
    outputRange: [tint(background), primary],
  });
  return (
    <SizeAnimation y={StyleMetrics.BOTTOM_SPACE_HEIGHT} visible={visible} nullWhenHidden>
      <Animated.View style={{ flex: 1, backgroundColor }} />
    </SizeAnimation>
  );
}

function OfflineNotification({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={[styles.offline, style]} role="alert">
      <VLKText style={styles.offlineText} numberOfLines={1} testID={TestIDs.CONNECTION_ERROR_TEXT}>
        {getLabel('noInternetAvailable').toUpperCase()}
      </VLKText>
    </View>
  );
}
