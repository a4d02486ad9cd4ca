import type { ComponentProps } from 'react';
import { Animated } from 'react-native';
import type { ImageSource } from '@/assets/images';
import { getImageSource, type RequestedSize } from './imageSource';
import { PictureView, type PictureViewProps } from './PictureView';
import { styles } from './styles';

interface Props extends Omit<PictureViewProps, 'source'> {
  source: ImageSource;
  /** The size to ask the image service for. The drawn one is in the style. */
  width?: RequestedSize;
  height?: RequestedSize;
  /** May move. */
  style?: ComponentProps<typeof Animated.View>['style'];
}

/** A picture out of the cache, or fetched in the size that is needed. */
export const AppImage = ({ source, width, height, style, ...props }: Props) => (
  <Animated.View style={[styles.frame, style]}>
    <PictureView {...props} source={getImageSource({ source, width, height })} />
  </Animated.View>
);
