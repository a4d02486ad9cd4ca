/*
 * Renders one full-width hero: a background image with its gradient, and the text block. With
 * inline text, the image lies behind the text under a scrim; otherwise the text follows the image,
 * and an enabled title image is placed over the picture.
 */
import { memo, useState } from 'react';
import { View } from 'react-native';
import type { HeroData } from '@/api/contentModel';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { ProgressiveImage } from '@/components/ui/Image';
import { ImageGradient } from '@/components/ui/ImageGradient';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { HeroText } from './HeroText';
import { isEnabled, withInlineText } from './layout';
import { pageSnapStyle } from './pageSnapStyle';
import { getPlacement, styles } from './styles';
import { TitleImage } from './TitleImage';

/**
 * The share of the device height is larger when the text has to fit over the image. A height of
 * 800 gives 480 with inline text and 360 without.
 */
const getImageHeight = () => Math.round(StyleMetrics.DEVICE_HEIGHT * (withInlineText ? 0.6 : 0.45));

export const Hero = memo(function Hero({ data }: { data: HeroData }) {
  const { width } = useDimensions();
  // The height is fixed at mount, so that a mobile browser's collapsing bars do not resize it.
  const [height] = useState(getImageHeight);
  // Whatever the background holds besides its image URL is passed to the gradient. The empty
  // fallback object keeps the destructuring from throwing when there is no background.
  const { imageUrl: uri = '', ...gradients } = data.background ?? {};

  return (
    <View style={[styles.hero, pageSnapStyle, { width }]}>
      <ProgressiveImage
        source={{ uri }}
        width={width}
        height={height}
        style={withInlineText && styles.behindText}
      >
        {withInlineText && <View style={styles.scrim} />}
        <ImageGradient {...gradients} height={height} />
        {!withInlineText && data.titleImage && isEnabled(data.heroComponentsDisplay?.showTitle) && (
          <View style={[styles.overImage, getPlacement(data), { minHeight: height }]}>
            <TitleImage data={data} />
          </View>
        )}
      </ProgressiveImage>
      <HeroText data={data} imageHeight={height} />
    </View>
  );
});
