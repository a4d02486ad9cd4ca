import { StyleSheet, View } from 'react-native';
import { optionsOf } from '../effective';
import { navigation } from '../port';
import type { Tree } from '../tree';
import { OverlayWindow } from './OverlayWindow';
import { PlacedView } from './PlacedView';

export function Overlays({ tree }: { tree: Tree }) {
  if (tree.overlays.length === 0) return null;
  return (
    <OverlayWindow>
      {tree.overlays.map(placed => {
        const { overlay } = optionsOf(tree, placed);
        return (
          <View
            key={placed.key}
            style={StyleSheet.absoluteFill}
            pointerEvents={overlay?.interceptTouchOutside === false ? 'box-none' : 'auto'}
          >
            <PlacedView
              placed={placed}
              // A broken one would lie over the app unseen.
              onFailure={() => void navigation.dismissOverlay(placed.id)}
            />
          </View>
        );
      })}
    </OverlayWindow>
  );
}
