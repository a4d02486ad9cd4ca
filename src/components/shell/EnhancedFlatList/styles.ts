import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

export const styles = StyleSheet.create({
  empty: { flexGrow: 1 },
  nextPage: { height: StyleMetrics.BUTTON_LOADER_HEIGHT },
});
