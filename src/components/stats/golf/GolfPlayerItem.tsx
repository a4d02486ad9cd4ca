/*
 * Draws one pressable table row, with a cell for each field in the given order. The name cell
 * joins the player's names beside a flag, and the other cells look up their value in `data` by the
 * field itself. The row keeps no selection state: a press reports the id, and the parent answers
 * through `isSelected`. The same fields also build the single description that a screen reader
 * gets for the row.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedText } from '@/components/ui/AnimatedText';
import { Text } from '@/components/ui/Text';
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

interface NameCellProps {
  name: string;
  flag: ReactNode;
  fontSize: number;
}

/**
 * `memo` compares props by identity, so the cell skips a render only if the parent passes the same
 * `flag` element again; a new element renders it anew.
 */
const NameCell = memo(function NameCell({ name, flag, fontSize }: NameCellProps) {
  return (
    <View style={columnStyles[Field.PLAYER]}>
      {flag}
      <Text style={[styles.name, { fontSize }]}>{name}</Text>
    </View>
  );
});

interface ValueCellProps {
  /**
   * Passed on as the text's subject, so a row reused for another player does not fade as if a
   * score had changed.
   */
  id: string;
  field: Field;
  value: string | number;
  fontSize: number;
}

const ValueCell = memo(function ValueCell({ id, field, value, fontSize }: ValueCellProps) {
  // Text is converted first: '-4' is red, '+1' gives 1, and 'E' gives NaN, which is not below 0.
  // Other columns are left out, whatever their sign.
  const isUnderPar = (field === Field.PAR || field === Field.ROUND) && Number(value) < 0;
  return (
    <AnimatedText
      subject={id}
      style={[columnStyles[field], styles.value, { fontSize }, isUnderPar && styles.underPar]}
    >
      {value}
    </AnimatedText>
  );
});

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
  const fontSize = 14 * fontSizeMultiplier;
  // An empty array makes `flatMap` drop a field whose value is missing, null or 0, which its cell
  // also shows as blank. With keys as labels, the second demo row reads "golfPos 2, Tunde Abara,
  // golfPar E, golfThru 12*, golfRound +1".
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
            <NameCell key={field} name={name} flag={flag} fontSize={fontSize} />
          ) : (
            <ValueCell
              key={field}
              id={id}
              field={field}
              value={data[field] || ''}
              fontSize={fontSize}
            />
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
    alignItems: 'center',
    minHeight: 44,
    paddingVertical: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: GOLF_COLORS.silver,
  },
  selected: { backgroundColor: GOLF_COLORS.lightSilver },
  name: { flexShrink: 1, minWidth: 0, color: GOLF_COLORS.blue },
  // The sign stays before its number in right-to-left languages.
  value: {
    color: GOLF_COLORS.blue,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    writingDirection: 'ltr',
  },
  underPar: { color: GOLF_COLORS.red },
});
