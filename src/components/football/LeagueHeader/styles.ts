/*
 * Static styles for a row with its children pushed to both ends, where `small` changes just the
 * vertical padding.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

export const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: StyleMetrics.GUTTER_SMALL,
  },
  small: { paddingVertical: StyleMetrics.GUTTER_X_SMALL },
  logo: { width: '40%', height: 40 },
  fill: { flex: 1 },
  hidden: { opacity: 0 },
});
