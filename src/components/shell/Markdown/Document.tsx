import { useMemo } from 'react';
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { openLink } from '@/navigation';
import { drawAll, rules as ownRules, type Rules } from './rules';
import { splitStyle } from './splitStyle';
import { buildStyles, type RoleStyles } from './styles';
import { treeOf } from './treeOf';

export interface DocumentProps {
  children: string;
  /** The screen that links are opened from. Without it they are text. */
  componentId?: string;
  /** Each replaces the look of a role as a whole. */
  style?: Partial<RoleStyles>;
  /** How elements are drawn, by their names. */
  rules?: Rules;
}

export function Document({ children, componentId, style, rules }: DocumentProps) {
  const { theme } = useRealm();
  const elements = useMemo(() => treeOf(children), [children]);
  const styles = { ...buildStyles(theme), ...style };
  const { box, text } = splitStyle(styles.body);
  return (
    <View style={box}>
      {drawAll(elements, {
        rules: { ...ownRules, ...rules },
        styles,
        text,
        open: link => componentId && openLink(componentId, { link }),
      })}
    </View>
  );
}
