/*
 * Draws a line of column titles, one per field, in the order given. Widths come from the styles
 * shared with the rows, so both need the same `fields` to line up.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { useLabels } from '../useLabels';
import { GOLF_COLORS } from './colors';
import { columnStyles, type GolfPlayerItemField } from './columns';

interface Props {
  fields: readonly GolfPlayerItemField[];
  containerStyle?: StyleProp<ViewStyle>;
  fontSizeMultiplier?: number;
}

export function GolfTableHeader({ fields, containerStyle, fontSizeMultiplier = 1 }: Props) {
  // A field without a translation still gets a title, because the lookup returns its key:
  // 'golfPos' shows as 'GOLFPOS'.
  const labels = useLabels(fields);
  return (
    <View style={[styles.line, containerStyle]}>
      {fields.map(field => (
        <View key={field} style={columnStyles[field]}>
          <Text style={[styles.text, { fontSize: 10 * fontSizeMultiplier }]}>
            {labels[field].value.toUpperCase()}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', marginBottom: 2 },
  text: { color: GOLF_COLORS.blue, fontWeight: '700', textAlign: 'center' },
});
