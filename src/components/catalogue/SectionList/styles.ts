import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

export const styles = StyleSheet.create({
  container: {
    flex: 1,
    width: '100%',
    alignSelf: 'center',
    paddingHorizontal: isTablet ? StyleMetrics.CONTENT_PADDING : 0,
  },
  card: { alignSelf: 'center' },
});
