/*
 * Shows a picture in its own proportions within a width and a height limit. The size of a bundled
 * picture is known at once, while a remote one is measured after mounting and has no height until
 * then.
 */
import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';
import { Image, type ImageProps } from 'react-native';
import { isImageRequireSource, isImageUriSource } from './imageSource';

interface Props extends ImageProps {
  width: number;
  maxHeight?: number;
}

interface Size {
  width: number;
  height: number;
}

function builtInSize(source: ImageProps['source']): Size | undefined {
  if (!isImageRequireSource(source)) return undefined;
  const { width, height } = Asset.fromModule(source);
  return width && height ? { width, height } : undefined;
}

/**
 * With a limit of 80, a 200 by 100 picture asked for at width 100 becomes 100 by 50. A 100 by 100
 * picture at width 200 would be 200 high, so it becomes 80 by 80.
 */
function sizeWithin(picture: Size, width: number, maxHeight: number): Size {
  const height = (width * picture.height) / picture.width;
  return height < maxHeight
    ? { width: Math.floor(width), height }
    : { width: Math.floor((maxHeight * picture.width) / picture.height), height: maxHeight };
}

/** A picture of any shape, such as a logo: as wide as asked, unless that makes it too high. */
export function FixedRatioImage({ width, maxHeight = 80, source, style, ...props }: Props) {
  const [remote, setRemote] = useState<Size>();
  const uri = isImageUriSource(source) ? source.uri : '';

  useEffect(() => {
    // A picture that cannot be measured stays out of sight.
    if (uri)
      Image.getSize(
        uri,
        (w, h) => setRemote({ width: w, height: h }),
        () => {},
      );
  }, [uri]);

  const picture = builtInSize(source) ?? remote;
  const size = picture ? sizeWithin(picture, width, maxHeight) : { width, height: 0 };
  // The caller's style comes last and can override the computed size.
  return <Image {...props} source={source} style={[size, style]} />;
}
