import { type CSSProperties, useLayoutEffect, useRef } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { ImageViewProps, ResizeMode } from './ImageView';
import { isImageUriSource } from './imageSource';

const fill: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' };

function getUri(source: ImageSourcePropType): string {
  if (Array.isArray(source)) return source[0]?.uri ?? '';
  return isImageUriSource(source) ? source.uri : '';
}

/** A plain `img`, because the library's web view re-renders each card several times. */
export function ImageView({
  source,
  resizeMode = 'cover',
  tintColor,
  onProgress,
  onLoad,
  onError,
}: ImageViewProps) {
  const uri = getUri(source);
  const image = useRef<HTMLImageElement>(null);

  // Browsers report no progress, so an incomplete image counts as a started download.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new URI starts a download
  useLayoutEffect(() => {
    if (image.current && !image.current.complete) onProgress?.({ loaded: 0 });
  }, [uri]);

  if (!uri) return null;
  return (
    <>
      <img
        key={uri}
        ref={image}
        src={uri}
        alt=""
        draggable={false}
        decoding="async"
        // Like the mask's request, or the browser would download the image twice.
        crossOrigin={tintColor && 'anonymous'}
        style={{ ...fill, objectFit: resizeMode, opacity: tintColor && 0 }}
        onLoad={onLoad}
        onError={({ currentTarget }) => {
          // The browser would show its broken-image icon.
          currentTarget.style.visibility = 'hidden';
          onError?.();
        }}
      />
      {tintColor && <div style={getTintStyle(uri, resizeMode, tintColor)} />}
    </>
  );
}

/** Tints the image by using it as a mask over the color. */
const getTintStyle = (uri: string, resizeMode: ResizeMode, color: string): CSSProperties => ({
  ...fill,
  backgroundColor: color,
  mask: `url(${JSON.stringify(uri)}) center / ${resizeMode} no-repeat`,
});
