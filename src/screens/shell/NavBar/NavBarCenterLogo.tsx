/*
 * Draws the logo at a fixed width in a box that fills the bar's height, and centres it
 * horizontally only when customisation.left is truthy.
 */
import { StyleSheet, View } from 'react-native';
import { images } from '@/assets/images';
import { FixedRatioImage, getImageSource } from '@/components/ui/Image';
import { customisation } from '@/navigation';

/**
 * The image and its box share this width and must change together.
 */
const WIDTH = 120;

/** The realm's logo in the middle of the top bar. */
export const NavBarCenterLogo = () => (
  <View style={[styles.box, customisation.left && styles.centered]}>
    <FixedRatioImage
      source={getImageSource({ source: images.logo })}
      width={WIDTH}
      maxHeight={36}
      resizeMode="contain"
      resizeMethod="resize"
    />
  </View>
);

const styles = StyleSheet.create({
  box: { width: WIDTH, flex: 1, justifyContent: 'center' },
  centered: { alignItems: 'center' },
});
