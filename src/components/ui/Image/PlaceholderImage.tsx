/*
 * Stacks the image and its placeholder in two layers with opposite opacities, both driven by
 * `isLoaded`. The image's `onLoad` flips that state, which starts both fades together. If the
 * image never loads, the placeholder stays visible. The children lie outside both layers, so they
 * are not faded.
 */
import { memo, type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '@/assets/images';
import { AppImage } from './AppImage';
import { FadingLayer } from './FadingLayer';
import type { ResizeMode } from './ImageView';
import type { RequestedSize } from './imageSource';
import { styles } from './styles';

interface Props {
  source: ImageSource;
  placeholder: ImageSource;
  /**
   * Affects only the URL that is requested; the rendered size comes from the styles.
   */
  requestedImageWidth?: RequestedSize;
  requestedImageHeight?: RequestedSize;
  resizeMode?: ResizeMode;
  tintColor?: string;
  /** Applies to the image and to the placeholder. */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/**
 * In milliseconds. Both layers share it, so one fades out at the pace at which the other fades in.
 */
const FADE_DURATION = 300;

/** Cross-fades from the placeholder, which would otherwise show through a transparent image. */
export const PlaceholderImage = memo(function PlaceholderImage({
  source,
  placeholder,
  requestedImageWidth,
  requestedImageHeight,
  resizeMode = 'contain',
  tintColor,
  style,
  containerStyle,
  testID,
  children,
}: Props) {
  const [isLoaded, setIsLoaded] = useState(false);
  // Shared by both images so that their fit, tint and box match during the fade. `style` follows
  // `styles.fill` and can override it.
  const imageProps = { resizeMode, tintColor, style: [styles.fill, style] };
  return (
    <View style={containerStyle} testID={testID}>
      <FadingLayer opacity={isLoaded ? 1 : 0} duration={FADE_DURATION}>
        <AppImage
          {...imageProps}
          source={source}
          width={requestedImageWidth}
          height={requestedImageHeight}
          onLoad={() => setIsLoaded(true)}
        />
      </FadingLayer>
      <FadingLayer opacity={isLoaded ? 0 : 1} duration={FADE_DURATION}>
        <AppImage {...imageProps} source={placeholder} />
      </FadingLayer>
      {children}
    </View>
  );
});
