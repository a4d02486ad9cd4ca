/*
 * Holds the look that the field widgets share. The layout styles are computed once, when the
 * module loads, while the text styles are built on request because their fonts come from the
 * realm's theme. Colours and sizes are taken mostly from StyleMetrics.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';
import { isAndroid } from '@/services/utilities';

const { ERROR_COLOR, FONT_SIZE, FONT_SIZE_SMALL, GUTTER, GUTTER_SMALL, WHITE_COLOR } = StyleMetrics;

const INPUT_HEIGHT = 48;
/**
 * Scales both side paddings: a gutter of 20 becomes 16 on Android and stays 20 elsewhere.
 */
const paddingScale = isAndroid() ? 0.8 : 1;

/**
 * Spread into both `box` and `caption`, so that the overlaid caption starts where the content of
 * the box does. Change the paddings here rather than in one of the two.
 */
export const INPUT_CONTAINER_PADDINGS = {
  paddingStart: paddingScale * GUTTER,
  paddingEnd: paddingScale * GUTTER_SMALL,
};

/**
 * `focused`, `invalid` and `withClearButton` each override a property of `box`, so they must come
 * after it in a style array. Of `focused` and `invalid`, the later one decides the border colour.
 */
export const styles = StyleSheet.create({
  field: { marginBottom: GUTTER_SMALL },
  box: {
    ...INPUT_CONTAINER_PADDINGS,
    minHeight: INPUT_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: StyleMetrics.BORDER_RADIUS,
    borderColor: 'rgba(255, 255, 255, 0.3)',
    backgroundColor: 'rgba(24, 24, 24, 0.8)',
  },
  focused: { borderColor: WHITE_COLOR },
  invalid: { borderColor: ERROR_COLOR },
  withClearButton: { paddingEnd: 40 },
  fill: { flex: 1 },
  input: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    padding: 0,
    // The border of the box shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  caption: {
    ...StyleSheet.absoluteFill,
    ...INPUT_CONTAINER_PADDINGS,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  clear: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: 0,
    zIndex: 1,
    justifyContent: 'center',
    paddingHorizontal: 12,
  },
  arrow: { padding: 0 },
  phoneRow: { flexDirection: 'row', alignItems: 'flex-start' },
  phoneCode: { width: '30%', minWidth: 72, marginEnd: 8 },
  // Out of the flow, so that the animated parent does not limit the measured height.
  errorLine: { position: 'absolute', top: 0, start: 0, end: 0, paddingTop: 5 },
});

/**
 * Creates a new style sheet on each call, even for the same theme.
 */
export const buildTextStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    value: { color: WHITE_COLOR, fontFamily: fonts.secondaryName, fontSize: FONT_SIZE },
    label: {
      color: 'rgba(255, 255, 255, 0.7)',
      fontFamily: fonts.secondaryName,
      fontSize: FONT_SIZE_SMALL,
      letterSpacing: 0.5,
    },
    error: {
      color: ERROR_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
  });
