import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

export const styles = StyleSheet.create({
  column: {
    width: '100%',
    maxWidth: StyleMetrics.MAX_TABLET_CONTENT_WIDTH,
    alignSelf: 'center',
    gap: StyleMetrics.GUTTER_SMALL,
    paddingHorizontal: isTablet ? 0 : StyleMetrics.CONTENT_PADDING,
    paddingBottom: StyleMetrics.CONTENT_PADDING + StyleMetrics.BOTTOM_SPACE_HEIGHT,
  },
  title: { color: StyleMetrics.WHITE_COLOR, fontSize: StyleMetrics.FONT_SIZE_TITLE },
});
