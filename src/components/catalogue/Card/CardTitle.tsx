/*
 * Renders a card's title in the realm's font, with sizes multiplied by the realm's scale for card
 * text. The scale is also available as a hook, so that other texts on a card can grow with the
 * title.
 */
import { memo } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { getRealmCustomizations, getRealmFontSize } from '@/services/realm/customizations';
import { styles } from './styles';

interface Props {
  title?: string;
  /**
   * Selects the smaller of the two font sizes.
   */
  half?: boolean;
  /** Leaves room for the badges above it. */
  isCrowded?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The realm's scale factor for text on cards. */
export const useTitleScale = () =>
  getRealmCustomizations(useRealm().settings).fonts.cardTitle.scale;

export const CardTitle = memo(function CardTitle({
  title,
  half = false,
  isCrowded = false,
  containerStyle,
  textStyle,
}: Props) {
  const { theme } = useRealm();
  const scale = useTitleScale();
  const { FONT_SIZE, FONT_SIZE_SMALL, FONT_SIZE_SMALLER } = StyleMetrics;
  // The line height is derived from `FONT_SIZE` for both font sizes, so a half card keeps the same
  // line spacing. `textStyle` comes last and can therefore override the font and the sizes.
  return (
    <View style={[styles.title, containerStyle]}>
      <VLKText
        numberOfLines={isCrowded ? 1 : 2}
        style={[
          styles.titleText,
          {
            fontFamily: theme.fonts.primaryName,
            fontSize: getRealmFontSize(half ? FONT_SIZE_SMALLER : FONT_SIZE_SMALL, scale),
            lineHeight: getRealmFontSize(1.2 * FONT_SIZE, scale),
          },
          textStyle,
        ]}
      >
        {title}
      </VLKText>
    </View>
  );
});
