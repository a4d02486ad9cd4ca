/*
 * Draws one text as a rounded tag in the realm's colours and font, cut to a single line.
 */
import { memo } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { VLKText } from '@/components/ui/VLKText';
import { buildStyles } from './styles';

interface Props {
  text: string;
  /** The last tag has no trailing margin. */
  isLast?: boolean;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The caller's styles come last in both arrays and so win over the built-in ones. Since isLast
 * defaults to false, a lone tag has a trailing gap.
 */
export const ContentTag = memo(function ContentTag({
  text,
  isLast = false,
  textStyle,
  containerStyle,
}: Props) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={[styles.tag, !isLast && styles.withGap, containerStyle]}>
      <VLKText numberOfLines={1} style={[styles.text, textStyle]}>
        {text}
      </VLKText>
    </View>
  );
});
