import { memo, type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '@/assets/images';
import { FadingLayer } from './FadingLayer';
import { getImageSource, isImageUriSource } from './imageSource';
import { PictureView, type ResizeMode } from './PictureView';
import { styles } from './styles';

interface Props {
  source: ImageSource;
  /** Covers the picture until it is there. */
  placeholder?: ImageSource;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  resizeMode?: ResizeMode;
  tintColor?: string;
  fadeDuration?: number;
  onError?: () => void;
  children?: ReactNode;
}

export const ProgressiveImage = memo(function ProgressiveImage({
  source,
  placeholder,
  width,
  height,
  style,
  resizeMode,
  tintColor,
  fadeDuration = 250,
  onError,
  children,
}: Props) {
  // A picture that comes out of the cache is there at once and never covered.
  const [isCovered, setIsCovered] = useState(false);
  const hasNoPicture = isImageUriSource(source) && !source.uri;
  const look = { resizeMode, tintColor };

  return (
    <View style={[styles.frame, { width, height }, style]}>
      {!hasNoPicture && (
        <PictureView
          {...look}
          source={getImageSource({ source, width, height })}
          onProgress={() => setIsCovered(true)}
          onLoad={() => setIsCovered(false)}
          onError={() => {
            setIsCovered(true);
            onError?.();
          }}
        />
      )}
      {placeholder !== undefined && (
        <FadingLayer
          opacity={isCovered || hasNoPicture ? 1 : 0}
          duration={isCovered || hasNoPicture ? 0 : fadeDuration}
        >
          <PictureView {...look} source={getImageSource({ source: placeholder, width, height })} />
        </FadingLayer>
      )}
      {children}
    </View>
  );
});
