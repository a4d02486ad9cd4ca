/*
 * Styles the whole comparison view, from its container and back arrow down to the single text
 * lines. The text styles grow out of one shared base with a shadow, so a change to that base
 * reaches all of them. Fonts come from the theme, and some sizes depend on whether the device is a
 * tablet.
 */
import { StyleSheet } from 'react-native';
import { white } from '@/assets/colours';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

const { BLACK_COLOR, GREY_COLOR, GUTTER, GUTTER_SMALL, GUTTER_X_SMALL, WHITE_COLOR } = StyleMetrics;

// Keeps large text in neighbouring columns apart.
const COLUMN_GAP = 6;

/**
 * Follows the sheet itself, so helpers that receive the styles stay in step with its keys.
 */
export type Styles = ReturnType<typeof buildStyles>;

export const buildStyles = perTheme(({ fonts }) => {
  const text = {
    color: WHITE_COLOR,
    fontFamily: fonts.secondaryName,
    // The upper lines lie over the photos.
    textShadowColor: BLACK_COLOR,
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 4,
  };
  // Later keys win over a spread, which is how `label` and `detail` replace the white of the base
  // with grey.
  const small = { ...text, fontSize: StyleMetrics.FONT_SIZE_SMALLER };
  // The sides and the label share a row as 3:2:3. In a row 332 wide, the two gaps take 12, and the
  // remaining 320 splits into 120, 80 and 120. The back arrow needs its `zIndex` because the
  // scroll view is rendered after it and would otherwise cover it.
  return StyleSheet.create({
    container: { flex: 1, backgroundColor: BLACK_COLOR },
    back: { position: 'absolute', top: 0, start: 0, zIndex: 1, padding: GUTTER_X_SMALL },
    scrollContent: { flexGrow: 1, minHeight: 300 },
    comparison: { flexGrow: 1 },
    textColumn: {
      alignSelf: 'center',
      width: '100%',
      maxWidth: isTablet ? 380 : 480,
      paddingHorizontal: GUTTER_SMALL,
      paddingBottom: GUTTER + StyleMetrics.BOTTOM_SPACE_HEIGHT,
    },
    header: { flexDirection: 'row', gap: COLUMN_GAP },
    section: {
      marginTop: GUTTER_SMALL,
      paddingTop: GUTTER_SMALL,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: white(0.2),
    },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: COLUMN_GAP,
      minHeight: isTablet ? 40 : 32,
    },
    side: { flex: 3, gap: 2 },
    label: { ...small, flex: 2, color: GREY_COLOR, textAlign: 'center' },
    name: {
      ...text,
      fontFamily: fonts.primaryName,
      fontSize: isTablet ? 28 : 22,
      lineHeight: isTablet ? 32 : 26,
    },
    detail: { ...small, color: GREY_COLOR },
    streak: small,
    result: { ...text, fontSize: StyleMetrics.FONT_SIZE_SMALL },
    value: { ...text, fontFamily: fonts.secondaryBoldName, fontSize: StyleMetrics.FONT_SIZE },
  });
});
