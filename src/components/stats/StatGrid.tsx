// biome-ignore-all lint/suspicious/noArrayIndexKey: a cell is identified by its position
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedText } from '@/components/ui/AnimatedText';
import { STATS_UI_COLORS } from './colors';
import { baseText } from './text';

interface Props {
  /** The first cell of a row is its heading. */
  rows: readonly (readonly string[])[];
  font?: string;
}

/**
 * The heading gets no width; each other cell gets 70% divided by the row's cell count, heading
 * included. With 5 cells that is 14% each, 56% together, and the heading grows from 30% to 44%.
 * Rows need equal cell counts for their columns to line up.
 */
export const StatGrid = ({ rows, font }: Props) => (
  <View style={styles.grid}>
    {rows.map((cells, row) => (
      <View key={row} style={styles.row} accessible>
        {cells.map((text, column) => (
          <GridCell
            key={column}
            text={text}
            font={font}
            percentWidth={column ? 70 / cells.length : undefined}
          />
        ))}
      </View>
    ))}
  </View>
);

interface CellProps {
  text: string;
  font?: string;
  /** A heading has none: it takes the width that the other cells leave. */
  percentWidth?: number;
}

/**
 * Takes only strings and a number, so the memo skips a cell whose text is unchanged even if the
 * rows are new arrays.
 */
const GridCell = memo(function GridCell({ text, font, percentWidth }: CellProps) {
  return (
    <View style={percentWidth ? [styles.cell, { width: `${percentWidth}%` }] : styles.firstCell}>
      <AnimatedText numberOfLines={1} style={[styles.text, { fontFamily: font }]}>
        {text}
      </AnimatedText>
    </View>
  );
});

/**
 * flexGrow on firstCell takes up the width that the other cells leave.
 */
const styles = StyleSheet.create({
  grid: { gap: 20, padding: 8, borderRadius: 4, backgroundColor: STATS_UI_COLORS.darkGrey },
  row: { flexDirection: 'row' },
  firstCell: { width: '30%', flexGrow: 1, flexDirection: 'row' },
  cell: { minWidth: 10, flexDirection: 'row', justifyContent: 'center', opacity: 0.6 },
  text: { ...baseText, flexShrink: 1, fontSize: 12 },
});
