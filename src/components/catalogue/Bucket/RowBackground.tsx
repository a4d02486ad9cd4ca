import { memo } from 'react';
import { View } from 'react-native';
import type { RowTypeData } from '@/api/contentModel';
import { withOpacity } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { ImageBackground } from '@/components/ui/Image';
import { ImageGradient } from '@/components/ui/ImageGradient';
import { getDeviceWidth } from '@/services/utilities';
import { styles } from './styles';

interface Props {
  background: NonNullable<RowTypeData['background']>;
  /** The height of the row, or 0 until it is measured. */
  height: number;
}

/** The image behind a row, dimmed so that its title and cards are readable. */
export const RowBackground = memo(function RowBackground({ background, height }: Props) {
  const { colors } = useRealm().theme;
  if (height === 0) return null;
  const { imageUrl, ...gradients } = background;
  return (
    <View style={styles.background}>
      <ImageBackground source={{ uri: imageUrl }} width={getDeviceWidth()} height={height}>
        <ImageGradient {...gradients} height={height} />
        <View style={[styles.dimming, { backgroundColor: withOpacity(colors.background, 0.4) }]} />
      </ImageBackground>
    </View>
  );
});
