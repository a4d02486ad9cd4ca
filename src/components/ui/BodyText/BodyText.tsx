/*
 * Renders a string as themed text, with the styles built for the realm's theme. The caller's
 * `style` comes last in the array and therefore wins over the variant and `textAlign`.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { VLKText } from '../VLKText';
import { buildStyles } from './styles';

interface Props {
  children: string;
  textType?: 'regular' | 'bold';
  textAlign?: TextStyle['textAlign'];
  /** Truncates the text after `numberOfLines`. */
  ellipsise?: boolean;
  /**
   * Ignored unless `ellipsise` is set, and 3 when omitted.
   */
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
}

export function BodyText({
  children,
  textType = 'bold',
  textAlign,
  ellipsise = false,
  numberOfLines = 3,
  style,
}: Props) {
  const styles = buildStyles(useRealm().theme);
  return (
    <VLKText
      numberOfLines={ellipsise ? numberOfLines : undefined}
      ellipsizeMode="tail"
      style={[
        styles.text,
        textType === 'regular' ? styles.regular : styles.bold,
        { textAlign },
        style,
      ]}
    >
      {children}
    </VLKText>
  );
}
