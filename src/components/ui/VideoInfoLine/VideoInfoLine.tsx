/*
 * Renders one labelled value from the realm's theme and the translations, with its style sheet
 * kept in a separate module.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { getLabel, type LabelKey } from '@/services/translations';
import { VLKText } from '../VLKText';
import { buildStyles } from './styles';

interface Props {
  label: LabelKey;
  value?: string | number | null;
  labelStyle?: StyleProp<TextStyle>;
}

/** A label and its value in one row. Renders nothing for an empty value. */
export function VideoInfoLine({ label, value, labelStyle }: Props) {
  const styles = buildStyles(useRealm().theme);
  // A plain `!value` would also drop a count of 0, so zero is let through and prints as "0".
  if (!value && value !== 0) return null;
  return (
    <View style={styles.row}>
      <VLKText style={[styles.text, styles.label, labelStyle]}>{`${getLabel(label)}:`}</VLKText>
      <VLKText style={[styles.text, styles.value]}>{value}</VLKText>
    </View>
  );
}
