/*
 * Shows an image in a clipped frame and lays a placeholder over it while it downloads or after it
 * fails. The image's events drive `isCovered`: progress and errors set it, and a finished load
 * clears it. `FadingLayer` turns that state into an opacity, and the children are painted above
 * both.
 */
import { memo, type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '@/assets/images';
import { FadingLayer } from './FadingLayer';
import { ImageView, type ResizeMode } from './ImageView';
import { getImageSource, isImageUriSource } from './imageSource';
import { styles } from './styles';

interface Props {
  source: ImageSource;
  /** Covers the image until it has loaded. */
  placeholder?: ImageSource;
  /**
   * Sizes the frame and, for a remote image, is also the size requested.
   */
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  resizeMode?: ResizeMode;
  tintColor?: string;
  /**
   * In milliseconds, and only for uncovering the image: the placeholder appears with a duration of
   * 0.
   */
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
  // A cached image reports no progress, so it is never covered.
  const [isCovered, setIsCovered] = useState(false);
  // Without a placeholder there is nothing to re-render while the image loads.
  const cover = (value: boolean) => setIsCovered(value && placeholder !== undefined);
  // Without a URL no image view is rendered and no event can arrive, so this shows the placeholder
  // without waiting for `isCovered`.
  const hasNoImage = isImageUriSource(source) && !source.uri;
  const imageProps = { resizeMode, tintColor };

  return (
    <View style={[styles.frame, { width, height }, style]}>
      {!hasNoImage && (
        <ImageView
          {...imageProps}
          source={getImageSource({ source, width, height })}
          onProgress={() => cover(true)}
          onLoad={() => cover(false)}
          onError={() => {
            // Without a placeholder this leaves the state at false, but the caller's `onError`
            // still runs.
            cover(true);
            onError?.();
          }}
        />
      )}
      {placeholder !== undefined && (
        <FadingLayer
          opacity={isCovered || hasNoImage ? 1 : 0}
          duration={isCovered || hasNoImage ? 0 : fadeDuration}
        >
          <ImageView
            {...imageProps}
            source={getImageSource({ source: placeholder, width, height })}
          />
        </FadingLayer>
      )}
      {children}
    </View>
  );
});
