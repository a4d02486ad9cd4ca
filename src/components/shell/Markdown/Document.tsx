import { useMemo } from 'react';
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { openLink } from '@/navigation';
import { parseMarkdown } from './parseMarkdown';
import { rules as defaultRules, type Rules, renderElements } from './rules';
import { splitStyle } from './splitStyle';
import { buildStyles, type RoleStyles } from './styles';

export interface DocumentProps {
  children: string;
  /** The screen that links open from; without it they do nothing. */
  componentId?: string;
  /** Each entry replaces the whole default style of an element. */
  style?: Partial<RoleStyles>;
  /** Custom renderers by element name. */
  rules?: Rules;
}

export function Document({ children, componentId, style, rules }: DocumentProps) {
  const { theme } = useRealm();
  const elements = useMemo(() => parseMarkdown(children), [children]);
  const styles = { ...buildStyles(theme), ...style };
  const { box, text } = splitStyle(styles.body);
  return (
    <View style={box}>
      {renderElements(elements, {
        rules: { ...defaultRules, ...rules },
        styles,
        text,
        open: link => componentId && openLink(componentId, { link }),
      })}
    </View>
  );
}
