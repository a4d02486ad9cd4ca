// biome-ignore-all lint/suspicious/noArrayIndexKey: a cell is identified by its position
import { View } from 'react-native';
import { AnimatedText } from '@/components/ui/AnimatedText';
import { styles } from './styles';

interface Props {
  /** The first cell of a row is its heading. */
  rows: readonly (readonly string[])[];
  font?: string;
}

export const StatGrid = ({ rows, font }: Props) => (
  <View style={styles.grid}>
    {rows.map((cells, row) => (
      <View key={row} style={styles.row} accessible>
        {cells.map((cell, column) => (
          <View
            key={column}
            style={column ? [styles.cell, { width: `${70 / cells.length}%` }] : styles.firstCell}
          >
            <AnimatedText numberOfLines={1} style={[styles.text, { fontFamily: font }]}>
              {cell}
            </AnimatedText>
          </View>
        ))}
      </View>
    ))}
  </View>
);
