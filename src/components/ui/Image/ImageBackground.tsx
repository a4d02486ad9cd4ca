import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '@/assets/images';
import { getImageSource, isImageUriSource } from './imageSource';
import { PictureView, type ResizeMode } from './PictureView';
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

/** Without a picture it is not there at all, and the children stand by themselves. */
export function ImageBackground({
  source,
  width,
  height,
  resizeMode,
  style,
  testID,
  children,
}: Props) {
  if (!source || (isImageUriSource(source) && !source.uri)) return <>{children}</>;
  return (
    <View style={[styles.frame, { width, height }, style]} testID={testID}>
      <PictureView source={getImageSource({ source, width, height })} resizeMode={resizeMode} />
      {children}
    </View>
  );
}
