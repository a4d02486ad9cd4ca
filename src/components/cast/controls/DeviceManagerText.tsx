/*
 * Puts the realm's fonts and colours on cast text of one line; later styles win, so primary sets
 * the colour even over the caller's style, while numberOfLines can be replaced.
 */
import type { TextProps } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { VLKText } from '@/components/ui/VLKText';
import { buildTextStyles } from './styles';

interface Props extends TextProps {
  small?: boolean;
  primary?: boolean;
}

export function DeviceManagerText({ small, primary, style, ...props }: Props) {
  const text = buildTextStyles(useRealm().theme);
  return (
    <VLKText
      numberOfLines={1}
      {...props}
      style={[text.base, small && text.small, style, primary && text.primary]}
    />
  );
}
