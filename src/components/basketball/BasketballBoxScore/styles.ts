/*
 * Holds the sizes and the themed styles of the box score table. Colours and fonts come from the
 * theme through perTheme, while the measurements are shared constants.
 */
import { StyleSheet } from 'react-native';
import { tint, white } from '@/assets/colours';
import { baseText } from '@/components/stats/text';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

/**
 * Serves as both the width of the player cell and the start padding of the statistics, so the
 * first statistic begins at 140, just clear of the fixed column.
 */
const PLAYER_COLUMN_WIDTH = 140;
export const PHOTO_SIZE = 36;

const HEADER_HEIGHT = 32;
/**
 * FixedColumnTable lays out the column and the rows separately, so a fixed height keeps both
 * halves of a row level.
 */
const ROW_HEIGHT = 56;
const FADE_WIDTH = 12;

/** Opaque, because the player column covers the statistics that scroll beneath it. */
export const getRowColour = (background: string, isShaded: boolean) =>
  isShaded ? tint(background) : background;

export const buildStyles = perTheme(({ colors, fonts }) => {
  // Spread first in the styles below, so later keys win: heading ends with fontSize 11, not 12.
  const line = { flexDirection: 'row', alignItems: 'center' } as const;
  const text = { ...baseText, fontFamily: fonts.secondaryName, fontSize: 12 };
  return StyleSheet.create({
    top: { gap: 6, paddingHorizontal: StyleMetrics.GUTTER, paddingTop: StyleMetrics.GUTTER_SMALL },
    header: { ...line, height: HEADER_HEIGHT, backgroundColor: colors.background },
    heading: {
      ...text,
      color: white(0.6),
      fontFamily: fonts.secondaryBoldName,
      fontSize: 11,
    },
    row: { ...line, height: ROW_HEIGHT },
    statistics: { paddingStart: PLAYER_COLUMN_WIDTH },
    centred: { textAlign: 'center' },
    value: { ...text, textAlign: 'center' },
    player: { width: PLAYER_COLUMN_WIDTH, gap: 8, paddingStart: StyleMetrics.GUTTER_SMALL },
    photo: { width: PHOTO_SIZE, height: PHOTO_SIZE, borderRadius: PHOTO_SIZE / 2 },
    name: { ...text, flex: 1, minWidth: 0, lineHeight: 16, fontFamily: fonts.secondaryBoldName },
    fade: { position: 'absolute', top: 0, bottom: 0, end: -FADE_WIDTH, width: FADE_WIDTH },
  });
});
