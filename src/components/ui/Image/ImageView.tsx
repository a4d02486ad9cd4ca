import { Image } from 'expo-image';
import type { ImageSourcePropType } from 'react-native';
import { isImageUriSource } from './imageSource';
import { styles } from './styles';

export type ResizeMode = 'cover' | 'contain';

export interface ImageViewProps {
  source: ImageSourcePropType;
  resizeMode?: ResizeMode;
  tintColor?: string;
  /** Fires while the image downloads, with sizes in bytes. */
  onProgress?: (event: { loaded: number; total?: number }) => void;
  onLoad?: () => void;
  onError?: () => void;
}

/** The native image view, which has its own cache and fills its parent. */
export const ImageView = ({ source, resizeMode = 'cover', ...props }: ImageViewProps) => (
  <Image
    {...props}
    source={source}
    contentFit={resizeMode}
    // Without the key, a recycled card shows the previous item's image while loading.
    recyclingKey={isImageUriSource(source) ? source.uri : undefined}
    style={styles.fill}
    accessible={false}
  />
);
