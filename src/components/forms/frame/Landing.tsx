import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { withOpacity } from '@/assets/colours';
import { images } from '@/assets/images';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { Gradient } from '@/components/ui/Gradient';
import { AppImage } from '@/components/ui/Image';
import { getTopMarginForPlatform, isIos } from '@/services/utilities';
import { styles } from './styles';
import { useKeyboardScroll } from './useKeyboardScroll';

const FADE_TO_BLACK = ['rgba(0, 0, 0, 0)', '#000000'] as const;

/** The sign-in background. Its content scrolls only when it does not fit above the keyboard. */
export function Landing({ children }: { children: ReactNode }) {
  const { background } = useRealm().theme.colors;
  const marginTop = getTopMarginForPlatform();
  const height = useDimensions().height - marginTop;
  return (
    <View style={[styles.fill, { marginTop }]}>
      <View style={[styles.background, { height }]}>
        <AppImage source={images.landingBg} resizeMode="cover" style={StyleSheet.absoluteFill} />
        <Gradient colors={FADE_TO_BLACK} />
        {marginTop > 0 && (
          // Without the fade, the image's top edge shows as a line below the margin.
          <View style={styles.topFade}>
            <Gradient colors={[background, withOpacity(background, 0)]} />
          </View>
        )}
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
