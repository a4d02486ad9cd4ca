/*
 * Holds the layout of a play's row: a fixed portrait column, then message and metadata, which
 * share the rest.
 */
import { StyleSheet } from 'react-native';
import { baseText } from '../text';

/**
 * Sets the portrait's width and height and, halved, the column's radius, so the three change
 * together.
 */
export const PROFILE_HEIGHT = 56;

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 12 },
  portraitColumn: {
    width: PROFILE_HEIGHT,
    marginEnd: 12,
    borderRadius: PROFILE_HEIGHT / 2,
    overflow: 'hidden',
  },
  portrait: { width: PROFILE_HEIGHT, height: PROFILE_HEIGHT },
  message: { flexGrow: 1, flexShrink: 1, flexBasis: '50%', justifyContent: 'center' },
  metadata: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: '25%',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: 4,
  },
  code: { ...baseText, fontSize: 12 },
  detail: { ...baseText, fontSize: 10 },
});
