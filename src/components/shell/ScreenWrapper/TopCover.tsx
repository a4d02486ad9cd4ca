import { View } from 'react-native';
import { withOpacity } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { Gradient } from '@/components/ui/Gradient';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { buildStyles } from './styles';

/** Keeps the transparent top bar readable over the content. */
export function TopCover({ hasGradient }: { hasGradient: boolean }) {
  const { theme } = useRealm();
  const styles = buildStyles(theme);
  const { background } = theme.colors;
  const fade = (opacity: number) => withOpacity(background, opacity);
  return (
    <View style={styles.cover}>
      <View style={[styles.statusBar, { height: getStatusBarHeight() }]} />
      {hasGradient && (
        <View style={{ height: StyleMetrics.TOP_BAR_HEIGHT }}>
          {/* It ends slowly, or its end would show as a line on a bright image. */}
          <Gradient
            colors={[
              background,
              fade(0.98),
              fade(0.93),
              fade(0.82),
              fade(0.6),
              fade(0.25),
              fade(0),
            ]}
          />
        </View>
      )}
    </View>
  );
}
