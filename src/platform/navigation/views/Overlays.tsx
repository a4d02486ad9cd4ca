import { StyleSheet, View } from 'react-native';
import { takesAllTouches } from '../effective';
import { navigation } from '../port';
import type { Tree } from '../tree';
import { OverlayWindow } from './OverlayWindow';
import { PlacedView } from './PlacedView';

export function Overlays({ tree }: { tree: Tree }) {
  if (tree.overlays.length === 0) return null;
  return (
    <OverlayWindow>
      {tree.overlays.map(overlay => (
        <View
          key={overlay.key}
          style={[StyleSheet.absoluteFill, !takesAllTouches(tree, overlay) && styles.open]}
        >
          <PlacedView
            placed={overlay}
            // A broken one would lie over the app unseen.
            onFailure={() => void navigation.dismissOverlay(overlay.id)}
          />
        </View>
      ))}
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({ open: { pointerEvents: 'box-none' } });
