import { memo, type ReactNode } from 'react';
import { withOpacity } from '@/assets/colours';
import type { ImageSource } from '@/assets/images';
import { Gradient } from '@/components/ui/Gradient';
import { ProgressiveImage } from '@/components/ui/Image';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { styles } from './styles';

interface Props {
  width: number;
  height: number;
  placeholder?: ImageSource;
  thumbnailUrl?: string;
  /** Darkens the image behind the text of a card. */
  hasGradient?: boolean;
  /** The image is requested at this multiple of its size, to be sharp on dense screens. */
  scale?: number;
  children?: ReactNode;
}

export const CARD_GRADIENT = [
  withOpacity(StyleMetrics.BLACK_COLOR, 0),
  withOpacity(StyleMetrics.BLACK_COLOR, 0.75),
] as const;

export const CardImage = memo(function CardImage({
  width,
  height,
  placeholder,
  thumbnailUrl = '',
  hasGradient = false,
  scale = 2,
  children,
}: Props) {
  return (
    <ProgressiveImage
      source={{ uri: thumbnailUrl }}
      placeholder={placeholder}
      width={width * scale}
      height={height * scale}
      style={[styles.image, { width, height }]}
    >
      {hasGradient && <Gradient colors={CARD_GRADIENT} />}
      {children}
    </ProgressiveImage>
  );
});
