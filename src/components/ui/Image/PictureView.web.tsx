import { type CSSProperties, useLayoutEffect, useRef } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { isImageUriSource } from './imageSource';
import type { PictureViewProps, ResizeMode } from './PictureView';

const FITS = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'none' } as const;

const fill: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' };
const looks: Record<ResizeMode, CSSProperties> = {
  cover: { ...fill, objectFit: FITS.cover },
  contain: { ...fill, objectFit: FITS.contain },
  stretch: { ...fill, objectFit: FITS.stretch },
  center: { ...fill, objectFit: FITS.center },
};

function addressOf(source: ImageSourcePropType): string {
  if (Array.isArray(source)) return source[0]?.uri ?? '';
  return isImageUriSource(source) ? source.uri : '';
}

/** The browser's own picture: the library's would redraw each card several times. */
export function PictureView({
  source,
  resizeMode = 'cover',
  tintColor,
  onProgress,
  onLoad,
  onError,
}: PictureViewProps) {
  const uri = addressOf(source);
  const picture = useRef<HTMLImageElement>(null);

  // Browsers report no progress. What is not in their cache has yet to come.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another picture begins to load
  useLayoutEffect(() => {
    if (picture.current && !picture.current.complete) onProgress?.({ loaded: 0 });
  }, [uri]);

  if (!uri) return null;
  return (
    <>
      <img
        key={uri}
        ref={picture}
        src={uri}
        alt=""
        draggable={false}
        decoding="async"
        style={tintColor ? { ...looks[resizeMode], opacity: 0 } : looks[resizeMode]}
        onLoad={onLoad}
        onError={onError}
      />
      {tintColor && <div style={tinted(uri, resizeMode, tintColor)} />}
    </>
  );
}

/** Its shape, filled with the colour. */
const tinted = (uri: string, resizeMode: ResizeMode, colour: string): CSSProperties => ({
  ...fill,
  backgroundColor: colour,
  mask: `url(${JSON.stringify(uri)}) center / ${MASK_SIZES[resizeMode]} no-repeat`,
});
const MASK_SIZES = { cover: 'cover', contain: 'contain', stretch: '100% 100%', center: 'auto' };
