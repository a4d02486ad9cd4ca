import { Image } from 'expo-image';
import type { ImageSourcePropType } from 'react-native';
import { isImageUriSource } from './imageSource';
import { styles } from './styles';

export type ResizeMode = 'cover' | 'contain' | 'stretch' | 'center';

export interface PictureViewProps {
  source: ImageSourcePropType;
  resizeMode?: ResizeMode;
  tintColor?: string;
  /** The picture is not here yet: so many bytes have come. */
  onProgress?: (event: { loaded: number; total?: number }) => void;
  onLoad?: () => void;
  onError?: () => void;
}

const FITS = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'none' } as const;

/** The platform's view with a cache of its own. It fills its parent. */
export const PictureView = ({ source, resizeMode = 'cover', ...props }: PictureViewProps) => (
  <Image
    {...props}
    source={source}
    contentFit={FITS[resizeMode]}
    // Else a card that goes on to another item shows the last one's picture meanwhile.
    recyclingKey={isImageUriSource(source) ? source.uri : undefined}
    style={styles.fill}
    accessible={false}
  />
);
