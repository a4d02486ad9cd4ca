import { StyleSheet } from 'react-native';
import { white } from '@/assets/colours';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { EPG_CHANNEL_HEIGHT, EPG_CHANNEL_WIDTH, EPG_PROGRAMME_SPACING } from '../layout';

export const styles = StyleSheet.create({
  frame: { width: EPG_CHANNEL_WIDTH, height: EPG_CHANNEL_HEIGHT, padding: EPG_PROGRAMME_SPACING },
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: StyleMetrics.BORDER_RADIUS,
  },
  logoBackground: { padding: 2, backgroundColor: white(0.15) },
  nameBackground: { padding: 5, backgroundColor: white(0.15) },
  logo: { width: '100%', height: '100%' },
  name: {
    color: StyleMetrics.WHITE_COLOR,
    fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    textAlign: 'center',
  },
  star: { position: 'absolute', top: 4, start: 4 },
});
