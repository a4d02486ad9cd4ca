import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { images } from '@/assets/images';
import { useRealm } from '@/components/contexts/RealmContext';
import { BackButton } from '@/components/shell/BackButton';
import { Gradient } from '@/components/ui/Gradient';
import { ProgressiveImage } from '@/components/ui/Image';
import { Loader } from '@/components/ui/Loader';
import { getStatusBarHeight } from '@/components/ui/StyleMetrics';
import { TestIDs } from '@/config/testIDs';
import { isTablet } from '@/services/utilities';

/** The style of a poster that fills its parent. Its width and height then only choose the image. */
export const FILLING = { width: '100%', height: '100%', marginTop: 0 } as const;

const SHADE = ['rgba(0,0,0,0.30)', 'rgba(0,0,0,0.75)'] as const;

interface Props {
  width: number;
  height: number;
  uri?: string;
  /** Otherwise the poster starts below the status bar. */
  isFullScreen?: boolean;
  showCloseButton?: boolean;
  onBackPress?: () => void;
  fadeDuration?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The poster that takes the player's place, with a loader, a message or a countdown on it. */
export const VideoPlayerThumbnail = memo(function VideoPlayerThumbnail({
  width,
  height,
  uri = '',
  isFullScreen = false,
  showCloseButton = true,
  onBackPress,
  fadeDuration,
  style,
  children,
}: Props) {
  return (
    <View
      style={[
        styles.poster,
        { width, height, marginTop: isFullScreen ? 0 : getStatusBarHeight() },
        style,
      ]}
    >
      {showCloseButton && (
        <BackButton
          icon="Close"
          iconWidth={17}
          iconHeight={17}
          hitSlop={CLOSE_HIT_SLOP}
          style={styles.close}
          testID={TestIDs.CLOSE}
          onPress={() => onBackPress?.()}
        />
      )}
      <ProgressiveImage
        source={{ uri }}
        placeholder={images.videoPlaceholder}
        width={width}
        height={height}
        fadeDuration={fadeDuration}
        style={styles.image}
      >
        <Gradient colors={SHADE} />
      </ProgressiveImage>
      <View style={styles.content}>{children}</View>
    </View>
  );
});

const CLOSE_HIT_SLOP = { top: 10, bottom: 10, left: 10, right: 10 };

/** Looks like the loader of the player, which replaces the poster while the stream still loads. */
export const PosterLoader = () => <Loader size={56} color={useRealm().theme.colors.primary} />;

const styles = StyleSheet.create({
  // Only a browser's window can be wider than an upright phone while no video plays.
  poster: { marginHorizontal: 'auto' },
  close: { position: 'absolute', top: 11, start: 9, zIndex: 2, paddingBottom: 0 },
  image: { width: '100%', height: '100%', backgroundColor: 'rgba(0,0,0,0.5)' },
  content: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    justifyContent: 'center',
    alignItems: isTablet ? 'flex-start' : 'center',
  },
});
