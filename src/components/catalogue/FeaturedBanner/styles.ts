/*
 * Holds the fixed styles of the banner and its parts; theme fonts and alignment are added by the
 * components.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { getCardDimension } from '../Card';

const { FONT_SIZE, FONT_SIZE_TITLE, GUTTER_SMALL, GUTTER_X_SMALL, PADDING } = StyleMetrics;

/**
 * Computed once when the module loads, so getCardDimension must be usable by then. The inline
 * banner is two thirds as wide as a vertical card: 200 for a card of 300.
 */
export const styles = StyleSheet.create({
  banner: { alignSelf: 'stretch' },
  inline: {
    flexGrow: 1,
    alignSelf: 'flex-start',
    width: (getCardDimension({ isHorizontal: false }).width * 2) / 3,
    paddingHorizontal: GUTTER_SMALL,
  },
  title: { marginBottom: FONT_SIZE_TITLE / 2 },
  titleText: { paddingTop: GUTTER_X_SMALL, color: StyleMetrics.WHITE_COLOR },
  description: { marginBottom: FONT_SIZE },
  descriptionText: {
    color: StyleMetrics.TEXT_COLOR,
    fontSize: FONT_SIZE,
    lineHeight: 1.3 * FONT_SIZE,
  },
  button: { marginHorizontal: 0 },
  inlineButton: { alignSelf: 'stretch', paddingHorizontal: PADDING / 2 },
});
