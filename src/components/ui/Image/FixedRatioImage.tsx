/*
 * Sizes an image by its own proportions. The dimensions come from the source when it has them,
 * else from measuring the remote file; until they are known the height is 0.
 */
import { Image, type ImageProps } from 'react-native';
import { isImageRequireSource, isImageUriSource } from './imageSource';
import { type Size, useImageSize } from './useImageSize';

interface Props extends ImageProps {
  width: number;
  maxHeight?: number;
}

/** Bundled images have a size without being loaded. */
function getKnownSize(source: ImageProps['source']): Size | undefined {
  const { width, height } = isImageRequireSource(source)
    ? Image.resolveAssetSource(source)
    : { width: 0, height: 0, ...source };
  // A zero on either side counts as unknown, which also keeps `fitSize` from dividing by zero.
  return width && height ? { width, height } : undefined;
}

/**
 * With a `maxHeight` of 80, a 400 by 200 image at width 200 would be 100 high, so it becomes 160
 * by 80. At width 100 it is 50 high and keeps its width.
 */
function fitSize(image: Size, width: number, maxHeight: number): Size {
  const height = (width * image.height) / image.width;
  return height < maxHeight
    ? { width: Math.floor(width), height }
    : { width: Math.floor((maxHeight * image.width) / image.height), height: maxHeight };
}

/** Keeps the aspect ratio of an image: it has the given width unless that exceeds `maxHeight`. */
export function FixedRatioImage({ width, maxHeight = 80, source, style, ...props }: Props) {
  const known = getKnownSize(source);
  const remote = useImageSize(!known && isImageUriSource(source) ? source.uri : undefined);
  const image = known ?? remote;
  const size = image ? fitSize(image, width, maxHeight) : { width, height: 0 };
  return <Image {...props} source={source} style={[size, style]} />;
}
