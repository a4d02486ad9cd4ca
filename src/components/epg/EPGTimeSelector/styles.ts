import { StyleSheet } from 'react-native';
import { white } from '@/assets/colours';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

/** The band between the arrows. */
export const CENTRE_WIDTH = 160;

export const styles = StyleSheet.create({
  selector: { marginBottom: 30 },
  page: { alignItems: 'center' },
  date: { color: white(0.8), fontSize: StyleMetrics.FONT_SIZE_TITLE },
  arrow: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
});
