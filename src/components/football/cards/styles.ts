/*
 * Supplies the look of the football cards in two halves. Boxes, rows and spacing do not depend on
 * the realm, so they are created once when the module loads. Text needs the realm's fonts, so it
 * comes from a builder that components call with the current theme while rendering. Components lay
 * entries of both over each other in style arrays, where the later entry wins.
 */
import { StyleSheet } from 'react-native';
import { white } from '@/assets/colours';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

/** The colours of a won, drawn and lost match. */
export const FootballMatchResultColor = {
  DRAW: '#6C6C6C',
  LOSE: '#BC0000',
  WIN: '#159315',
} as const;

const { BORDER_RADIUS, GUTTER, GUTTER_SMALL, GUTTER_X_SMALL, GUTTER_XX_SMALL } = StyleMetrics;
const { FONT_SIZE_SMALL, FONT_SIZE_SMALLER, WHITE_COLOR } = StyleMetrics;
/**
 * The featured centre is this high and starts at the top of its row, so its content is centred
 * within the top 36 units even where the sides grow taller.
 */
const CREST_SIZE = 36;

/**
 * Several entries hold only differences and must follow their base, as mirrored follows team in
 * TeamSide to reverse the row. In result, the 3 wide border and the padding of GUTTER_SMALL - 3
 * add up to GUTTER_SMALL, so the content keeps its distance from the edge.
 */
export const layout = StyleSheet.create({
  // Also without a date: a postponed match may have none.
  separate: { marginTop: GUTTER },
  card: {
    alignItems: 'center',
    gap: GUTTER_X_SMALL,
    padding: GUTTER_SMALL,
    borderRadius: BORDER_RADIUS,
    backgroundColor: white(0.1),
  },
  smallCard: { paddingTop: GUTTER_X_SMALL, backgroundColor: 'transparent' },
  pressed: { backgroundColor: white(0.2) },
  result: { borderEndWidth: 3, paddingEnd: GUTTER_SMALL - 3, paddingBottom: GUTTER },
  competitionLogo: { width: 120, height: 30 },
  stackedLogo: { width: 60, height: 35 },
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: GUTTER_SMALL },
  highlights: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: GUTTER_XX_SMALL,
    marginBottom: -GUTTER_SMALL,
    opacity: 0.5,
  },
  side: { flex: 1 },
  team: { flexDirection: 'row', alignItems: 'center', gap: GUTTER_X_SMALL },
  mirrored: { flexDirection: 'row-reverse' },
  centre: { alignItems: 'center' },
  scoreBox: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: GUTTER_X_SMALL,
    minWidth: 64,
    padding: GUTTER_XX_SMALL,
    borderRadius: BORDER_RADIUS,
    backgroundColor: white(0.2),
  },
  featuredCentre: { alignSelf: 'flex-start', height: CREST_SIZE, justifyContent: 'center' },
  featuredSide: { alignSelf: 'flex-start', alignItems: 'flex-start' },
  featuredLeftSide: { alignItems: 'flex-end' },
  teamWithForm: { maxWidth: '100%', gap: GUTTER_X_SMALL },
  timeBox: {
    padding: GUTTER_X_SMALL,
    borderRadius: BORDER_RADIUS,
    backgroundColor: StyleMetrics.MEDIUM_DARK_GREY_COLOR,
  },
  form: { flexDirection: 'row', justifyContent: 'center' },
  formMarker: {
    width: 2 * GUTTER_XX_SMALL,
    height: 2 * GUTTER_XX_SMALL,
    marginHorizontal: 2,
    borderWidth: 1,
  },
});

/**
 * Overrides must come after the spread of text or bold, or the spread would undo them. Entries
 * without a spread, such as smallScore, need a full text style before them.
 */
export const buildStyles = perTheme(({ fonts }) => {
  const text = { color: WHITE_COLOR, fontFamily: fonts.secondaryName, fontSize: FONT_SIZE_SMALLER };
  const bold = { ...text, fontFamily: fonts.secondaryBoldName };
  return StyleSheet.create({
    date: { ...bold, marginBottom: GUTTER_X_SMALL, fontSize: FONT_SIZE_SMALL },
    competition: { ...text, color: white(0.9), textAlign: 'center' },
    stackedName: { width: 60, fontSize: StyleMetrics.FONT_SIZE_SMALLEST },
    note: text,
    // The Arabic font would otherwise set the two lines of a name far apart.
    team: { ...text, flexShrink: 1, minWidth: 0, lineHeight: 1.3 * FONT_SIZE_SMALLER },
    score: { ...bold, fontSize: StyleMetrics.FONT_SIZE_TITLE },
    smallScore: { fontSize: FONT_SIZE_SMALL },
    clock: {
      ...text,
      position: 'absolute',
      bottom: -12,
      color: white(0.6),
      fontSize: StyleMetrics.FONT_SIZE_SMALLEST,
      lineHeight: 10,
    },
    time: bold,
    secondary: { ...text, color: white(0.6) },
    fixtureTime: { minWidth: 60, textAlign: 'center' },
  });
});
