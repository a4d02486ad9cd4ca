/*
 * Renders text in a font that the variant picks from the player's theme, so it works only inside
 * the player's context.
 */
import { StyleSheet, type TextProps } from 'react-native';
import { VLKText } from '@/components/ui/VLKText';
import { colors } from './design';
import { usePlayer } from './PlayerContext';

/**
 * Maps each variant to a key of the theme's fonts. The styles below need the same variant names.
 */
const FONTS = {
  title: 'primaryFontName',
  body: 'secondaryFontName',
  caption: 'secondaryFontName',
  badge: 'tertiaryFontName',
} as const;

interface Props extends TextProps {
  variant?: keyof typeof FONTS;
}

/** Text in the theme's fonts. */
export function PlayerText({ variant = 'body', style, ...props }: Props) {
  const fontFamily = usePlayer().theme.fonts[FONTS[variant]];
  // The caller's style comes last and can override even the font.
  return <VLKText selectable={false} {...props} style={[styles[variant], { fontFamily }, style]} />;
}

const styles = StyleSheet.create({
  title: { color: colors.text, fontSize: 17 },
  body: { color: colors.text, fontSize: 15 },
  caption: { color: colors.dimText, fontSize: 13 },
  badge: { color: colors.text, fontSize: 13 },
});
