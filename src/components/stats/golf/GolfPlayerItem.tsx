import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AnimatedText } from '@/components/ui/AnimatedText';
import { Touchable } from '@/components/ui/Touchable';
import { useLabels } from '../useLabels';
import { GOLF_COLORS } from './colors';
import { columnStyles, GolfPlayerItemField as Field, type GolfPlayerItemValues } from './columns';

interface Props {
  fields: readonly Field[];
  data: GolfPlayerItemValues;
  id: string;
  onPress: (id: string) => void;
  isSelected?: boolean;
  /** Rendered under the row while it is selected. */
  FooterComponent?: ReactNode;
  fontSizeMultiplier?: number;
}

const isUnderPar = (field: Field, value: unknown) =>
  (field === Field.PAR || field === Field.ROUND) && Number(value) < 0;

export function GolfPlayerItem({
  fields,
  data,
  id,
  onPress,
  isSelected = false,
  FooterComponent,
  fontSizeMultiplier = 1,
}: Props) {
  const labels = useLabels(fields);
  const { golfFirstName: firstName, golfLastName: lastName, golfFlagComponent: flag } = data;
  // One text, so that a Latin name keeps its order in a right-to-left row.
  const name = [firstName, lastName].filter(Boolean).join(' ');
  const size = { fontSize: 14 * fontSizeMultiplier };
  const description = fields.flatMap(field => {
    if (field === Field.PLAYER) return name;
    return data[field] ? `${labels[field].value} ${data[field]}` : [];
  });

  return (
    <>
      <Touchable
        onPress={() => onPress(id)}
        accessibilityRole="button"
        accessibilityLabel={description.join(', ')}
        aria-expanded={isSelected}
        style={[styles.line, isSelected && styles.selected]}
      >
        {fields.map(field =>
          field === Field.PLAYER ? (
            <View key={field} style={columnStyles[field]}>
              {flag && <View style={styles.flag}>{flag}</View>}
              <Text style={[styles.name, size]}>{name}</Text>
            </View>
          ) : (
            <View key={field} style={columnStyles[field]}>
              <AnimatedText
                style={[styles.value, size, isUnderPar(field, data[field]) && styles.underPar]}
              >
                {data[field] || ''}
              </AnimatedText>
            </View>
          ),
        )}
      </Touchable>
      {isSelected && FooterComponent}
    </>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    minHeight: 44,
    paddingVertical: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: GOLF_COLORS.silver,
  },
  selected: { backgroundColor: GOLF_COLORS.lightSilver },
  flag: { marginEnd: 8 },
  name: { flexShrink: 1, color: GOLF_COLORS.blue },
  // The sign stays before its number in right-to-left languages.
  value: { color: GOLF_COLORS.blue, fontVariant: ['tabular-nums'], writingDirection: 'ltr' },
  underPar: { color: GOLF_COLORS.red },
});
