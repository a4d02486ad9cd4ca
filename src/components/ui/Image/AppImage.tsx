import type { ComponentProps } from 'react';
import { Animated } from 'react-native';
import type { ImageSource } from '@/assets/images';
import { ImageView, type ImageViewProps } from './ImageView';
import { getImageSource, type RequestedSize } from './imageSource';
import { styles } from './styles';

interface Props extends Omit<ImageViewProps, 'source'> {
  source: ImageSource;
  /** The size to request from the image service; `style` sets the rendered size. */
  width?: RequestedSize;
  height?: RequestedSize;
  /** May be animated. */
  style?: ComponentProps<typeof Animated.View>['style'];
}

/** A cached image, requested in the size that is needed. */
export const AppImage = ({ source, width, height, style, ...props }: Props) => (
  <Animated.View style={[styles.frame, style]}>
    <ImageView {...props} source={getImageSource({ source, width, height })} />
  </Animated.View>
);
