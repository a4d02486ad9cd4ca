/*
 * Builds styles that differ between tablets and other devices in the container's layout and in the
 * size of the smaller text.
 */
import { StyleSheet } from 'react-native';
import { startRecord } from '../../config/device';
import { StyleMetrics } from '../StyleMetrics';

/**
 * Read once when the module loads, so the styles stay as they are while the app runs.
 */
const isTablet = startRecord.device === 'tablet';
const fontSize = isTablet ? StyleMetrics.FONT_SIZE_SMALL : StyleMetrics.FONT_SIZE_SMALLER;

/**
 * Except on tablets, the container grows to fill the free space and moves its content to the
 * bottom.
 */
export const styles = StyleSheet.create({
  container: isTablet ? {} : { flexGrow: 1, justifyContent: 'flex-end' },
  featured: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: StyleMetrics.GUTTER_X_SMALL,
    marginBottom: StyleMetrics.GUTTER_SMALL,
  },
  availableOn: { color: StyleMetrics.WHITE_COLOR, fontSize: StyleMetrics.FONT_SIZE_SMALL },
  name: {
    overflow: 'hidden',
    paddingVertical: 2,
    paddingHorizontal: StyleMetrics.GUTTER_X_SMALL,
    borderRadius: 2,
    color: StyleMetrics.WHITE_COLOR,
    fontSize,
  },
  notAvailable: { color: StyleMetrics.TEXT_COLOR, fontSize, textAlign: 'center' },
});
