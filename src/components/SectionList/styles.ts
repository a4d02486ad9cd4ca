/*
 * Styles a full-width container, padded at the sides on tablets only, and a card centred in its
 * parent.
 */
import { StyleSheet } from 'react-native';
import { isTablet } from '../../services/utilities';
import { StyleMetrics } from '../StyleMetrics';

export const styles = StyleSheet.create({
  container: {
    flex: 1,
    width: '100%',
    alignSelf: 'center',
    paddingHorizontal: isTablet ? StyleMetrics.CONTENT_PADDING : 0,
  },
  card: { alignSelf: 'center' },
});
