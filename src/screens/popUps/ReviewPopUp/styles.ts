/*
 * Lays out a white panel with a round badge that straddles its top edge, and two choices side by
 * side below. These styles are fixed when the module loads, so they hold nothing that depends on
 * the theme.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

/**
 * Half of it, 40, is used three times: as the frame's top padding, as the badge's negative top
 * margin and as its radius. These must stay equal for the badge to be round and to fit exactly
 * into the padding above the panel.
 */
const BADGE_SIZE = 80;

export const styles = StyleSheet.create({
  // The padding keeps the badge inside the animated view, which Android would clip it to.
  frame: {
    width: isTablet ? '50%' : '70%',
    gap: StyleMetrics.GUTTER_SMALL,
    paddingTop: BADGE_SIZE / 2,
  },
  panel: {
    gap: StyleMetrics.GUTTER,
    paddingBottom: StyleMetrics.GUTTER,
    borderRadius: StyleMetrics.PADDING / 2,
    backgroundColor: StyleMetrics.WHITE_COLOR,
  },
  badge: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    marginTop: -BADGE_SIZE / 2,
    borderWidth: 3,
    borderRadius: BADGE_SIZE / 2,
    borderColor: StyleMetrics.WHITE_COLOR,
  },
  logo: { width: 0.8 * BADGE_SIZE, height: 0.5 * BADGE_SIZE },
  title: {
    paddingHorizontal: StyleMetrics.PADDING,
    color: StyleMetrics.BLACK_COLOR,
    fontSize: StyleMetrics.FONT_SIZE_TITLE,
    textAlign: 'center',
  },
  choices: { flexDirection: 'row', justifyContent: 'space-evenly' },
  choice: { width: '45%', paddingHorizontal: 0 },
  choiceContent: { flexDirection: 'column', gap: StyleMetrics.GUTTER_X_SMALL },
  transparent: {
    marginHorizontal: 0,
    marginBottom: 0,
    borderColor: 'transparent',
    backgroundColor: 'transparent',
  },
});
