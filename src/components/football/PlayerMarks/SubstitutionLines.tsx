/*
 * Renders substitutions as rows in the order given, each with its mark's icon and a minute such as
 * 63'. The result is a bare array without a wrapper, so the parent decides the layout and an empty
 * list draws nothing.
 */
import { StyleSheet, View } from 'react-native';
import { white } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { Text } from '@/components/ui/Text';
import { MarkIcon } from './MarkIcon';
import type { SubstitutionMark } from './marks';

interface Props {
  /**
   * Each id serves as a React key, so ids must be unique within the list.
   */
  substitutions: SubstitutionMark[];
  arrowSize: number;
  fontSize: number;
}

/** An arrow and the minute for each substitution of a player. */
export function SubstitutionLines({ substitutions, arrowSize, fontSize }: Props) {
  const fontFamily = useRealm().theme.fonts.secondaryName;
  return substitutions.map(mark => (
    <View key={mark.id} style={styles.line}>
      <MarkIcon mark={mark} size={arrowSize} />
      <Text style={[styles.minute, { fontFamily, fontSize }]}>{`${mark.matchTime}'`}</Text>
    </View>
  ));
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  minute: { color: white(0.5) },
});
