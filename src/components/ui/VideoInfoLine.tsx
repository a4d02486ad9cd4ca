/*
 * Puts a translated label, followed by a colon, beside a value that fills the rest of the row. The
 * styles are built from the current realm's theme on each render.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import type { RealmTheme } from '@/services/realm';
import { getLabel, type LabelKey } from '@/services/translations';
import { StyleMetrics } from './StyleMetrics';
import { VLKText } from './VLKText';

interface Props {
  label: LabelKey;
  value?: string | number | null;
  labelStyle?: StyleProp<TextStyle>;
}

/** A label and its value in one row. Renders nothing for an empty value. */
export function VideoInfoLine({ label, value, labelStyle }: Props) {
  const styles = buildStyles(useRealm().theme);
  // Zero is a real value and still gets its row, while null, undefined and an empty string end
  // here. The hook above has to stay before this return, because React needs the same hooks in
  // each render.
  if (!value && value !== 0) return null;
  return (
    <View style={styles.row}>
      <VLKText style={[styles.text, styles.label, labelStyle]}>{`${getLabel(label)}:`}</VLKText>
      <VLKText style={[styles.text, styles.value]}>{value}</VLKText>
    </View>
  );
}

/**
 * A label narrower than 110 still takes that width, so the values of stacked lines start at the
 * same place.
 */
const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', marginBottom: StyleMetrics.GUTTER_SMALL },
    text: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.tertiaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      lineHeight: 1.45 * StyleMetrics.FONT_SIZE_SMALL,
    },
    label: { minWidth: 110, paddingEnd: StyleMetrics.GUTTER_SMALL, opacity: 0.75 },
    value: { flex: 1, minWidth: 0 },
  });
