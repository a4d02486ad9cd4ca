/*
 * Draws the layer behind the scrolling content and derives all its motion from one animated
 * offset, `scrollY`. Since the interpolations feed the style directly, scrolling moves the cover
 * without rendering it again. A `CoverComponent` takes the place of the image, but the gradient
 * towards the background colour is drawn over either.
 */
import { memo, type ReactElement } from 'react';
import { Animated } from 'react-native';
import { images } from '@/assets/images';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { Gradient } from '@/components/ui/Gradient';
import { ProgressiveImage } from '@/components/ui/Image';
import { getFadeColors } from '@/components/ui/ImageGradient';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { getImageHeight } from '@/services/utilities';
import { styles } from './styles';

interface Props {
  image?: string;
  CoverComponent?: ReactElement;
  scrollY: Animated.Value;
}

/** Grows on a pull-down, and moves up and fades out as the content scrolls over it. */
export const Cover = memo(function Cover({ image = '', CoverComponent, scrollY }: Props) {
  const { background } = useRealm().theme.colors;
  const { width } = useDimensions();
  const { DEVICE_HEIGHT, PARALLAX_CONTENT_START_HEIGHT, PARALLAX_IMAGE_HEIGHT } = StyleMetrics;

  // With a device height of 800 and a start height of 300, an offset of 400 moves the cover up by
  // 150. A pull-down clamps to 0, so there only the scale acts.
  const translateY = scrollY.interpolate({
    inputRange: [0, DEVICE_HEIGHT],
    outputRange: [0, -PARALLAX_CONTENT_START_HEIGHT],
    // The cover is invisible by then, so further updates would be wasted.
    extrapolate: 'clamp',
  });
  // The left side is not clamped: a pull of 40% of the device height gives 1.4. The right side is,
  // or the cover would shrink during a normal scroll.
  const scale = scrollY.interpolate({
    inputRange: [-0.2 * DEVICE_HEIGHT, 0],
    outputRange: [1.2, 1],
    extrapolateRight: 'clamp',
  });
  const opacity = scrollY.interpolate({
    inputRange: [0, DEVICE_HEIGHT / 2],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });

  return (
    <Animated.View
      aria-hidden
      style={[
        styles.cover,
        { height: PARALLAX_IMAGE_HEIGHT, opacity, transform: [{ translateY }, { scale }] },
      ]}
    >
      {CoverComponent ?? (
        <ProgressiveImage
          source={{ uri: image }}
          placeholder={images.playlistPlaceholder}
          width={width}
          height={getImageHeight(width)}
          resizeMode="cover"
          style={styles.image}
        />
      )}
      <Gradient colors={getFadeColors(background)} />
    </Animated.View>
  );
});
