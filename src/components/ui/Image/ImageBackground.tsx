/*
 * Puts children over an image that fills a clipped frame. Without an image the frame goes too, and
 * with it the size, `style` and `testID`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '@/assets/images';
import { ImageView, type ResizeMode } from './ImageView';
import { getImageSource, isImageUriSource } from './imageSource';
import { styles } from './styles';

interface Props {
  source?: ImageSource;
  width?: number;
  height?: number;
  resizeMode?: ResizeMode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** Without an image it renders only its children. */
export function ImageBackground({
  source,
  width,
  height,
  resizeMode,
  style,
  testID,
  children,
}: Props) {
  // An object with an empty `uri` is still truthy, so it needs a check of its own.
  if (!source || (isImageUriSource(source) && !source.uri)) return <>{children}</>;
  // `style` comes last and can override the given width and height.
  return (
    <View style={[styles.frame, { width, height }, style]} testID={testID}>
      <ImageView source={getImageSource({ source, width, height })} resizeMode={resizeMode} />
      {children}
    </View>
  );
}
