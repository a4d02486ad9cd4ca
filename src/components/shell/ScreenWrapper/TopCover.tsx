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
  return (
    <View style={styles.cover}>
      <View style={[styles.statusBar, { height: getStatusBarHeight() }]} />
      {hasGradient && (
        <View style={{ height: StyleMetrics.TOP_BAR_HEIGHT }}>
          <Gradient
            colors={[
              background,
              withOpacity(background, 0.95),
              withOpacity(background, 0.8),
              withOpacity(background, 0),
            ]}
          />
        </View>
      )}
    </View>
  );
}
