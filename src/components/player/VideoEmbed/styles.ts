import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

export const styles = StyleSheet.create({
  frame: { alignItems: 'center', marginTop: StyleMetrics.TOP_BAR_HEIGHT, borderBottomWidth: 2 },
});
