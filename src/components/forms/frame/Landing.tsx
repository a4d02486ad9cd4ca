import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { LandingBackground } from '@/components/shell/LandingBackground';
import { getTopMarginForPlatform, isIos } from '@/services/utilities';
import { styles } from './styles';
import { useKeyboardScroll } from './useKeyboardScroll';

/** The sign-in background. Its content scrolls only when it does not fit above the keyboard. */
export function Landing({ children }: { children: ReactNode }) {
  const marginTop = getTopMarginForPlatform();
  const height = useDimensions().height - marginTop;
  return (
    <View style={[styles.fill, { marginTop }]}>
      <LandingBackground style={{ height }} />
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
