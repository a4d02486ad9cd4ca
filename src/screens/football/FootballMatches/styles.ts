/*
 * Lays out the tab header and pads the lists. A tab's transparent border already takes up its 2
 * points, so colouring it does not move the text.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const { CONTENT_PADDING, GUTTER } = StyleMetrics;

export const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: CONTENT_PADDING,
  },
  tabs: { flexDirection: 'row', gap: 30 },
  tab: { borderBottomWidth: 2, borderBottomColor: 'transparent' },
  list: { paddingHorizontal: CONTENT_PADDING, paddingBottom: GUTTER },
});
