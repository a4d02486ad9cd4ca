/*
 * Renders the normal or the large logo, fitted into its box without cropping.
 */
import type { ImageStyle, StyleProp } from 'react-native';
import { images } from '@/assets/images';
import { TestIDs } from '@/config/testIDs';
import { getImageSource, SizedImage } from './Image';

interface Props {
  /**
   * Selects a separate image instead of scaling the normal one up.
   */
  large?: boolean;
  style?: StyleProp<ImageStyle>;
}

export const Logo = ({ large = false, style }: Props) => (
  <SizedImage
    source={getImageSource({ source: large ? images.largeLogo : images.logo })}
    resizeMode="contain"
    style={style}
    testID={TestIDs.LOGO}
  />
);
