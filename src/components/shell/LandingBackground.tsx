import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { withOpacity } from '@/assets/colours';
import { images } from '@/assets/images';
import { useRealm } from '@/components/contexts/RealmContext';
import { Gradient } from '@/components/ui/Gradient';
import { AppImage } from '@/components/ui/Image';

const FADE_TO_BLACK = ['rgba(0, 0, 0, 0)', '#000000'] as const;

/** The realm's landing image, which fades to black. */
export function LandingBackground({ style }: { style?: StyleProp<ViewStyle> }) {
  const { background } = useRealm().theme.colors;
  return (
    <View style={[styles.background, style]}>
      <AppImage source={images.landingBg} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <Gradient colors={FADE_TO_BLACK} />
      {/* Without the fade, the image's top edge shows as a line below the status bar. */}
      <View style={styles.topFade}>
        <Gradient colors={[background, withOpacity(background, 0)]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  background: { ...StyleSheet.absoluteFill },
  topFade: { height: 80 },
});
