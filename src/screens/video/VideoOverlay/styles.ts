/*
 * Holds the overlay's fixed styles: a screen-wide window that lets touches outside its children
 * fall through, and a frame that clips the video and can take rounded corners and a shadow.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  fill: { flex: 1 },
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  floating: { position: 'absolute', top: 0, start: 0 },
  frame: { overflow: 'hidden' },
  miniFrame: { borderRadius: 10, boxShadow: '0 2px 12px rgba(0,0,0,0.6)' },
  // The stacking context keeps the player's layers below the host's own.
  video: { flex: 1, zIndex: 0 },
  close: {
    position: 'absolute',
    top: 4,
    right: 4,
    paddingBottom: 0,
    borderRadius: 12,
    backgroundColor: 'rgba(0,0,0,0.45)',
    boxShadow: '0 0 4px rgba(0,0,0,0.45)',
  },
});
