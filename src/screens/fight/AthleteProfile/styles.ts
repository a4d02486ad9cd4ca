import { StyleSheet } from 'react-native';
import { perTheme } from '@/components/ui/perTheme';
import { em, StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

const {
  CONTENT_PADDING,
  FONT_SIZE_SMALLER,
  GREY_COLOR,
  GUTTER,
  GUTTER_SMALL,
  GUTTER_X_SMALL,
  WHITE_COLOR,
} = StyleMetrics;
const RULE_COLOR = StyleMetrics.DARK_GREY_COLOR;

export const buildStyles = perTheme(({ colors, fonts }) => {
  const title = { color: WHITE_COLOR, fontFamily: fonts.primaryName };
  const label = { color: GREY_COLOR, fontFamily: fonts.secondaryName, fontSize: FONT_SIZE_SMALLER };
  const value = { color: WHITE_COLOR, fontFamily: fonts.secondaryBoldName };
  return StyleSheet.create({
    screen: { backgroundColor: StyleMetrics.BLACK_COLOR },
    content: {
      paddingHorizontal: CONTENT_PADDING,
      paddingBottom: GUTTER + StyleMetrics.BOTTOM_SPACE_HEIGHT,
    },
    label: { ...label, flexShrink: 1 },
    centred: { textAlign: 'center' },
    value: { ...value, fontSize: StyleMetrics.FONT_SIZE },

    header: { justifyContent: 'flex-end', minHeight: isTablet ? 400 : 270 },
    photo: { position: 'absolute', top: 0, bottom: 0, end: 0, width: isTablet ? '100%' : '50%' },
    fade: { ...StyleSheet.absoluteFill, top: '50%' },
    headerTexts: isTablet
      ? { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' }
      : { gap: StyleMetrics.GUTTER_BIG },
    names: { alignItems: 'flex-start', gap: GUTTER_X_SMALL, maxWidth: isTablet ? '50%' : '70%' },
    fullName: { alignItems: 'flex-start' },
    nickname: { ...label, fontSize: StyleMetrics.FONT_SIZE_SMALL },
    firstName: { ...title, fontSize: isTablet ? 64 : 40, lineHeight: isTablet ? 72 : 46 },
    lastName: { ...title, fontSize: isTablet ? 40 : 26, lineHeight: isTablet ? 48 : 32 },
    record: { flexDirection: 'row', width: isTablet ? 270 : '100%' },
    figure: { flex: 1, alignItems: 'center' },
    figureValue: { ...title, fontSize: StyleMetrics.FONT_SIZE_BIG },

    section: { marginTop: isTablet ? StyleMetrics.GUTTER_BIG : GUTTER + GUTTER_X_SMALL },
    sectionHeader: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingBottom: GUTTER_X_SMALL,
    },
    sectionTitle: { ...title, fontSize: StyleMetrics.FONT_SIZE_TITLE },
    sectionBody: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      columnGap: '4.9%',
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: GREY_COLOR,
    },
    link: { flexDirection: 'row', alignItems: 'center' },
    linkIcon: { padding: 0 },
    meta: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: GUTTER_SMALL,
      minHeight: 44,
      borderBottomWidth: 1,
      borderBottomColor: RULE_COLOR,
    },
    pair: isTablet ? { flexDirection: 'row', justifyContent: 'space-between' } : {},
    pairedSection: isTablet ? { width: '45%' } : {},
    records: { flex: 1, flexDirection: 'row', paddingTop: GUTTER },
    // The row scrolls from one edge of the screen to the other.
    videos: { flex: 1, marginHorizontal: -CONTENT_PADDING, marginTop: GUTTER_X_SMALL },
    videoRow: { paddingHorizontal: CONTENT_PADDING - StyleMetrics.CARD_GAP },

    fight: { width: '100%', marginTop: GUTTER },
    corners: { flexDirection: 'row' },
    corner: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    secondCorner: { flexDirection: 'row-reverse' },
    cornerNames: { flex: 1 },
    // A portrait has empty space at its sides, which a phone needs for the names.
    portrait: { alignItems: 'center', marginHorizontal: isTablet ? 0 : -GUTTER_SMALL },
    cornerName: {
      ...title,
      fontSize: isTablet ? StyleMetrics.FONT_SIZE_TITLE : FONT_SIZE_SMALLER,
    },
    winBadge: {
      ...value,
      position: 'absolute',
      bottom: 0,
      paddingHorizontal: GUTTER_SMALL,
      backgroundColor: colors.primary,
      fontSize: FONT_SIZE_SMALLER,
      lineHeight: em(1.1),
    },
    result: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: GUTTER_X_SMALL,
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: RULE_COLOR,
    },
    resultItem: { flex: 1, alignItems: 'center' },
    resultLabel: { ...label, fontSize: 10 },
    resultText: { ...value, fontSize: FONT_SIZE_SMALLER, textAlign: 'center' },
  });
});
