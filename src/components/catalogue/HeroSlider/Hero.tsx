import { memo, useState } from 'react';
import { View } from 'react-native';
import type { HeroData } from '@/api/contentModel';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { ProgressiveImage } from '@/components/ui/Image';
import { ImageGradient } from '@/components/ui/ImageGradient';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { HeroTexts } from './HeroTexts';
import { isEnabled, withInlineText } from './layout';
import { pageStop } from './pageStop';
import { placeOf, styles } from './styles';
import { TitleImage } from './TitleImage';

const getImageHeight = () => Math.round(StyleMetrics.DEVICE_HEIGHT * (withInlineText ? 0.6 : 0.45));

export const Hero = memo(function Hero({ data }: { data: HeroData }) {
  const { width } = useDimensions();
  // The height of the bars that a phone's browser hides and shows does not stretch it.
  const [height] = useState(getImageHeight);
  const { imageUrl: uri = '', ...gradients } = data.background ?? {};

  return (
    <View style={[styles.hero, pageStop, { width }]}>
      <ProgressiveImage
        source={{ uri }}
        width={width}
        height={height}
        style={withInlineText && styles.behindTexts}
      >
        {withInlineText && <View style={styles.veil} />}
        <ImageGradient {...gradients} height={height} />
        {!withInlineText && data.titleImage && isEnabled(data.heroComponentsDisplay?.showTitle) && (
          <View style={[styles.onPicture, placeOf(data), { minHeight: height }]}>
            <TitleImage data={data} />
          </View>
        )}
      </ProgressiveImage>
      <HeroTexts data={data} pictureHeight={height} />
    </View>
  );
});
