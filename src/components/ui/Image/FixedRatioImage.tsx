import { Image, type ImageProps } from 'react-native';
import { isImageRequireSource, isImageUriSource } from './imageSource';
import { usePictureSize } from './usePictureSize';

interface Props extends ImageProps {
  width: number;
  maxHeight?: number;
}

interface Size {
  width: number;
  height: number;
}

/** Known at once for the app's own pictures. */
function knownSize(source: ImageProps['source']): Size | undefined {
  const { width, height } = isImageRequireSource(source)
    ? Image.resolveAssetSource(source)
    : { width: 0, height: 0, ...source };
  return width && height ? { width, height } : undefined;
}

function sizeWithin(picture: Size, width: number, maxHeight: number): Size {
  const height = (width * picture.height) / picture.width;
  return height < maxHeight
    ? { width: Math.floor(width), height }
    : { width: Math.floor((maxHeight * picture.width) / picture.height), height: maxHeight };
}

/** A picture of any shape, such as a logo: as wide as asked, unless that makes it too high. */
export function FixedRatioImage({ width, maxHeight = 80, source, style, ...props }: Props) {
  const known = knownSize(source);
  const remote = usePictureSize(!known && isImageUriSource(source) ? source.uri : undefined);
  const picture = known ?? remote;
  const size = picture ? sizeWithin(picture, width, maxHeight) : { width, height: 0 };
  return <Image {...props} source={source} style={[size, style]} />;
}
