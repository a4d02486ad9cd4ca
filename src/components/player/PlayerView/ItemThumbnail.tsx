/*
 * Shows a playlist item's thumbnail, with a placeholder image and room for children on top.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { images } from '@/assets/images';
import { ProgressiveImage } from '@/components/ui/Image';
import { getImageHeight } from '@/services/utilities';
import type { PlaylistItem } from './types';

interface Props {
  item: PlaylistItem;
  /**
   * The height is computed from this, so a caller sets no height of its own.
   */
  width: number;
  children?: ReactNode;
}

export const ItemThumbnail = ({ item, width, children }: Props) => (
  <ProgressiveImage
    source={{ uri: item.thumbnailUrl ?? '' }}
    placeholder={images.videoPlaceholder}
    width={width}
    height={getImageHeight(width)}
    style={styles.image}
  >
    {children}
  </ProgressiveImage>
);

/**
 * Hiding the overflow clips the content to the rounded corners.
 */
const styles = StyleSheet.create({ image: { borderRadius: 6, overflow: 'hidden' } });
