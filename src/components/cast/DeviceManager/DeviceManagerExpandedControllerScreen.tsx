import { useMemo, useRef } from 'react';
import { View } from 'react-native';
import { isContentTypeLive } from '@/api/contentModel';
import { images } from '@/assets/images';
import { useLeftToRightRow } from '@/components/hooks/useLeftToRightRow';
import { CAST_SKIP_SECONDS } from '@/components/player/PlayerView/controls/seeking';
import { ProgressiveImage } from '@/components/ui/Image';
import { Loader } from '@/components/ui/Loader';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { type ActionSheetContentProps, showActionSheet } from '@/navigation';
import { Analytics } from '@/services/analytics';
import { getLabel } from '@/services/translations';
import { isTablet } from '@/services/utilities';
import { ChromecastControllerActions } from '@/store/chromecast/actions';
import { getChromecastMediaState, getChromecastState } from '@/store/chromecast/selectors';
import { ChromecastMediaStates } from '@/store/chromecast/types';
import { getChromecastEventInfo } from '@/store/chromecast/videoSelectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { appendQuery } from '@/utils/appendQuery';
import {
  DeviceManagerButton,
  DeviceManagerIcon,
  DeviceManagerPlayPauseButton,
  DeviceManagerText,
  GoogleCastProgressBar,
} from '../controls';
import { DeviceManagerMenu, getTrackChoices } from '../menus/DeviceManagerMenu';
import { useOnSessionEnd } from '../useOnSessionEnd';
import { ARTWORK_SIZE, sheetStyles as styles } from './styles';

const SKIPS = {
  rewind: { icon: 'IconRewind', label: 'skipBackSeconds', offset: -CAST_SKIP_SECONDS * 1000 },
  forward: { icon: 'IconForward', label: 'skipForwardSeconds', offset: CAST_SKIP_SECONDS * 1000 },
} as const;

function openSettings() {
  showActionSheet(DeviceManagerMenu, { withCloseButton: true });
  Analytics.track('chromecast.expanded.settingsPressed');
}

/** The full remote for the video on the receiver, shown in an action sheet. */
export function DeviceManagerExpandedControllerScreen({ onPressClose }: ActionSheetContentProps) {
  const dispatch = useAppDispatch();
  const video = useAppSelector(getChromecastEventInfo);
  const trackMenuData = useAppSelector(state => getChromecastState(state).trackMenuData);
  const { showAudioMenu, showTextMenu } = getTrackChoices(trackMenuData);
  const close = useCloseWithSession(onPressClose);
  const row = useLeftToRightRow();

  function disconnect() {
    close();
    dispatch(ChromecastControllerActions.disconnect());
    Analytics.track('chromecast.expanded.disconnect');
  }

  return (
    <View style={styles.sheet}>
      <View style={styles.header}>
        <DeviceManagerText small role="heading">
          {getLabel('nowPlaying')}
        </DeviceManagerText>
        {(showAudioMenu || showTextMenu) && (
          <DeviceManagerButton
            accessibilityLabel={getLabel('settings')}
            onPress={openSettings}
            style={styles.settings}
          >
            <DeviceManagerIcon
              name="ThreeDotsMenu"
              color={StyleMetrics.WHITE_COLOR}
              size={StyleMetrics.FONT_SIZE_SMALL * 2}
            />
          </DeviceManagerButton>
        )}
      </View>
      <Artwork thumbnailUrl={video?.thumbnailUrl} />
      {!!video?.title && (
        <DeviceManagerText numberOfLines={isTablet ? 3 : 2} style={styles.title}>
          {video.title}
        </DeviceManagerText>
      )}
      <GoogleCastProgressBar isLive={isContentTypeLive(video?.type)} />
      <View style={[styles.controls, row]}>
        <SkipButton direction="rewind" />
        <DeviceManagerPlayPauseButton
          isExpanded
          size={StyleMetrics.FONT_SIZE * 2}
          style={styles.control}
        />
        <SkipButton direction="forward" />
      </View>
      <DeviceManagerButton
        hitSlop={StyleMetrics.HIT_SLOP}
        onPress={disconnect}
        style={styles.disconnect}
      >
        <DeviceManagerIcon name="ChromeCastConnected" color={StyleMetrics.WHITE_COLOR} size={18} />
        <DeviceManagerText small style={styles.disconnectLabel}>
          {getLabel('disconnect')}
        </DeviceManagerText>
      </DeviceManagerButton>
    </View>
  );
}

/** Closes the sheet when the cast session ends. Returns the function that closes it, once. */
function useCloseWithSession(onPressClose: () => void) {
  const isClosed = useRef(false);
  function close() {
    if (isClosed.current) return;
    isClosed.current = true;
    onPressClose();
    Analytics.track('chromecast.expanded.close');
  }
  useOnSessionEnd(close);
  return close;
}

const withCacheBuster = (url: string) => appendQuery(url, `random=${Date.now()}`);

function Artwork({ thumbnailUrl }: { thumbnailUrl?: string }) {
  const source = useMemo(
    () => ({ uri: thumbnailUrl ? withCacheBuster(thumbnailUrl) : '' }),
    [thumbnailUrl],
  );
  const isBuffering = useAppSelector(getChromecastMediaState) === ChromecastMediaStates.BUFFERING;
  return (
    <ProgressiveImage
      source={source}
      placeholder={images.videoPlaceholder}
      width={ARTWORK_SIZE}
      height={ARTWORK_SIZE}
      style={styles.artwork}
    >
      {isBuffering && <Loader size={40} style={styles.buffering} />}
    </ProgressiveImage>
  );
}

function SkipButton({ direction }: { direction: keyof typeof SKIPS }) {
  const dispatch = useAppDispatch();
  const { icon, label, offset } = SKIPS[direction];
  return (
    <DeviceManagerButton
      activeOpacity={0.2}
      accessibilityLabel={getLabel(label, { seconds: CAST_SKIP_SECONDS })}
      style={styles.control}
      onPress={() => {
        dispatch(ChromecastControllerActions.seek(offset));
        Analytics.track(`chromecast.expanded.${direction}`);
      }}
    >
      <DeviceManagerIcon name={icon} size={StyleMetrics.FONT_SIZE_TITLE * 1.5} />
    </DeviceManagerButton>
  );
}
