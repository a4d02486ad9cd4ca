/*
 * Derives the button's height and corner radius from its font size: 12 would give 36 and 18.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const { FONT_SIZE_SMALL } = StyleMetrics;

export const styles = StyleSheet.create({
  button: { minHeight: 3 * FONT_SIZE_SMALL, borderRadius: 1.5 * FONT_SIZE_SMALL },
  text: { fontSize: FONT_SIZE_SMALL },
});
