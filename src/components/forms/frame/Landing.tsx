import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/assets/images';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { Gradient } from '@/components/ui/Gradient';
import { AppImage } from '@/components/ui/Image';
import { getTopMarginForPlatform, isIos } from '@/services/utilities';
import { styles } from './styles';
import { useKeyboardScroll } from './useKeyboardScroll';

const FADE_TO_BLACK = ['rgba(0, 0, 0, 0)', '#000000'] as const;

/** The sign-in background. Its content scrolls only when it does not fit above the keyboard. */
export function Landing({ children }: { children: ReactNode }) {
  const marginTop = getTopMarginForPlatform();
  const height = useDimensions().height - marginTop;
  return (
    <View style={[styles.fill, { marginTop }]}>
      <View style={[styles.background, { height }]}>
        <AppImage source={images.landingBg} resizeMode="cover" style={StyleSheet.absoluteFill} />
        <Gradient colors={FADE_TO_BLACK} />
      </View>
      <ScrollView
        {...useKeyboardScroll()}
        alwaysBounceVertical={false}
        keyboardDismissMode={isIos() ? 'interactive' : 'none'}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.scrollContent}
      >
        {children}
      </ScrollView>
    </View>
  );
}
