import { StyleSheet, View } from 'react-native';
import { takesAllTouches } from '../effective';
import { navigation } from '../port';
import type { Placed, Tree } from '../tree';
import { OverlayWindow } from './OverlayWindow';
import { PlacedView } from './PlacedView';

export function Overlays({ tree }: { tree: Tree }) {
  const draw = (overlay: Placed) => {
    const isClosed = takesAllTouches(tree, overlay);
    return (
      <OverlayWindow key={overlay.key} takesAllTouches={isClosed}>
        <View style={[StyleSheet.absoluteFill, !isClosed && styles.open]}>
          <PlacedView
            placed={overlay}
            // A broken one would lie over the app unseen.
            onError={() => void navigation.dismissOverlay(overlay.id)}
          />
        </View>
      </OverlayWindow>
    );
  };
  return tree.overlays.map(draw);
}

const styles = StyleSheet.create({ open: { pointerEvents: 'box-none' } });
