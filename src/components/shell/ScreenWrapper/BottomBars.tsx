import { castChunk } from '@/components/cast/chunk';
import { lazyComponent } from '@/components/ui/Lazy';
import { SizeAnimation } from '@/components/ui/SizeAnimation';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RootState } from '@/store';
import { isDeviceBannerVisible } from '@/store/chromecast/selectors';
import { ConnectionStateSelector } from '@/store/connectionState/slice';
import { useAppSelector } from '@/store/hooks';
import { BottomSpace } from './BottomSpace';
import { OfflineNotification } from './OfflineNotification';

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
