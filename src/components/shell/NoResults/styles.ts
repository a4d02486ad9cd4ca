import { StyleSheet } from 'react-native';
import { white } from '@/assets/colours';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

export const ICON_COLOR = white(0.6);

const text = { maxWidth: 300, textAlign: 'center' } as const;

export const styles = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: StyleMetrics.GUTTER_SMALL,
    padding: StyleMetrics.PADDING,
  },
  title: { ...text, color: StyleMetrics.WHITE_COLOR, fontSize: StyleMetrics.FONT_SIZE },
  smallTitle: { fontSize: StyleMetrics.FONT_SIZE_SMALLER },
  description: { ...text, color: ICON_COLOR, fontSize: StyleMetrics.FONT_SIZE_SMALLER },
  smallDescription: { fontSize: StyleMetrics.FONT_SIZE_SMALLEST },
  button: { marginTop: StyleMetrics.GUTTER_SMALL },
});
