import { StyleSheet } from 'react-native';
import { isTablet } from '@/services/utilities';

export const CLOSE_HIT_SLOP = { top: 10, bottom: 10, left: 10, right: 10 };

export const styles = StyleSheet.create({
  close: { position: 'absolute', top: 11, start: 9, zIndex: 2, paddingBottom: 0 },
  image: { width: '100%', height: '100%', backgroundColor: 'rgba(0,0,0,0.5)' },
  content: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    justifyContent: 'center',
    alignItems: isTablet ? 'flex-start' : 'center',
  },
});
