import type { ImageSourcePropType, ImageURISource } from 'react-native';
import type { ImageSource } from '@/assets/images';
import { isObject } from '@/utils/isObject';

/** Points, or "AUTO" to leave it to the image service. */
export type RequestedSize = number | 'AUTO' | '';

const formatSize = (size: RequestedSize) => (typeof size === 'number' ? Math.floor(size) : size);

/** The image service returns a resized copy when a size replaces "original" in the URL. */
export const generateImageUrlWithDimension = (
  url: string | undefined,
  width: RequestedSize = 'AUTO',
  height: RequestedSize = 'AUTO',
) => (url ? url.replace('original', `${formatSize(width)}x${formatSize(height)}`) : undefined);

export const isImageRequireSource = (source: unknown): source is number =>
  typeof source === 'number';

export const isImageUriSource = (source: unknown): source is ImageURISource & { uri: string } =>
  isObject(source) && 'uri' in source;

interface Request {
  source: ImageSource;
  width?: RequestedSize;
  height?: RequestedSize;
}

const withSize = <Source extends ImageURISource>(
  source: Source,
  width?: RequestedSize,
  height?: RequestedSize,
): Source =>
  /^https?:/.test(source.uri ?? '')
    ? { ...source, uri: generateImageUrlWithDimension(source.uri, width, height) }
    : source;

/** Converts a source for the image view; remote images are requested in the given size. */
export function getImageSource({ source, width, height }: Request): ImageSourcePropType {
  if (typeof source === 'string') {
    return { uri: source.startsWith('/') ? `file://${source}` : source };
  }
  if (isImageRequireSource(source)) return source;
  return Array.isArray(source)
    ? source.map(part => withSize(part))
    : withSize(source, width, height);
}
