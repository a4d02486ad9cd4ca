import { Pressable, StyleSheet, View } from 'react-native';
import { LoadStatus, lazyComponent } from '@/components/ui/Lazy';
import { getLabel } from '@/services/translations';
import { lazyModule } from '@/utils/lazyModule';

const splitView = lazyModule(() => import('@/components/football/splitViewChunk'));

export const FootballLiveAnnotation = lazyComponent(
  splitView,
  module => module.FootballLiveAnnotation,
  // Until the layer's own button has loaded, a tap on the video leaves the split view.
  (_state, { handleStatsButton }) => (
    <Pressable
      onPress={() => handleStatsButton()}
      accessibilityRole="button"
      aria-label={getLabel('close')}
      style={styles.fill}
    />
  ),
);

export const FootballPlayerLiveStat = lazyComponent(
  splitView,
  module => module.FootballPlayerLiveStat,
  status => (
    <View style={styles.fill}>
      <LoadStatus {...status} />
    </View>
  ),
);

const styles = StyleSheet.create({ fill: { flex: 1, height: '100%' } });
