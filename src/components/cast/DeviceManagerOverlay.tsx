import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon, type IconName } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { BOLD } from '@/config/boldWeight';
import type { RealmTheme } from '@/services/realm';
import { getLabel, type LabelKey } from '@/services/translations';
import { isTablet } from '@/services/utilities';
import { ChromecastControllerActions } from '@/store/chromecast/actions';
import { getChromecastMediaState, getChromecastState } from '@/store/chromecast/selectors';
import { type ChromecastCastStates, ChromecastMediaStates } from '@/store/chromecast/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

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

const VIDEO_CONTROLL_BTN_TEST_ID = 'VideoPlayer/VIDEO_CONTROLL_BTN_TEST_ID';

interface VideoControlButtonProps extends ComponentProps<typeof Touchable> {
  icon?: IconName;
  width?: number;
  height?: number;
}

/** An icon on a round plate. */
const VideoControlButton = ({
  icon = 'Play',
  width = StyleMetrics.FONT_SIZE_TITLE,
  height = StyleMetrics.FONT_SIZE_TITLE,
  style,
  ...touchable
}: VideoControlButtonProps) => (
  <Touchable
    accessibilityRole="button"
    activeOpacity={0.6}
    hitSlop={StyleMetrics.HIT_SLOP}
    testID={VIDEO_CONTROLL_BTN_TEST_ID}
    {...touchable}
  >
    <View style={[styles.plate, style]}>
      <Icon icon={icon} width={width} height={height} />
    </View>
  </Touchable>
);

function buildTextStyles({ colors, fonts }: RealmTheme, isFullScreen: boolean) {
  const fontSize = StyleMetrics.FONT_SIZE * (isTablet ? 2 : 1);
  const text = { fontFamily: fonts.primaryName, textAlign: 'center' } as const;
  return StyleSheet.create({
    status: {
      ...text,
      color: colors.primary,
      fontSize: isFullScreen && !isTablet ? fontSize * 1.2 : fontSize,
      fontWeight: BOLD,
    },
    title: { ...text, color: StyleMetrics.WHITE_COLOR, fontSize },
  });
}

const PLATE_SIZE = StyleMetrics.FONT_SIZE_TITLE * 3;

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: StyleMetrics.GUTTER_X_SMALL,
    paddingHorizontal: StyleMetrics.GUTTER,
    // The primary colour is hard to read on a bright poster.
    backgroundColor: 'rgba(0,0,0,0.6)',
    pointerEvents: 'box-none',
  },
  plate: {
    width: PLATE_SIZE,
    height: PLATE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: PLATE_SIZE / 2,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
});
