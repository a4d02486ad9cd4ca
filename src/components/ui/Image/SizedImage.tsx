import { Image, type ImageProps } from 'react-native';
import { generateImageUrlWithDimension, isImageUriSource } from './imageSource';

/** A plain image, requested in its rendered size when that is known. */
export function SizedImage({ source = { uri: '' }, width, height, style, ...props }: ImageProps) {
  const isSized = isImageUriSource(source) && source.uri && width && height;
  return isSized ? (
    <Image
      {...props}
      source={{ uri: generateImageUrlWithDimension(source.uri, Number(width), Number(height)) }}
      style={[style, { width, height }]}
    />
  ) : (
    <Image {...props} source={source} style={style} />
  );
}
