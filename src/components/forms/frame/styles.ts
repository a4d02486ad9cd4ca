/*
 * Defines the look of the sign-in frame in two parts. `styles` holds the layout and is created
 * once, when the module loads. Text styles depend on the realm's fonts, so components call
 * `buildTextStyles` with their theme.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

const { FONT_SIZE, FONT_SIZE_SMALL, FONT_SIZE_TITLE, GUTTER, GUTTER_SMALL, WHITE_COLOR } =
  StyleMetrics;

/**
 * The growing containers fill a tall screen, so that their content can be centred, and still
 * become longer than the screen when the content needs it.
 */
export const styles = StyleSheet.create({
  fill: { flex: 1 },
  scrollContent: { flexGrow: 1, alignItems: 'center' },
  column: { flexGrow: 1, width: '100%', justifyContent: 'center' },
  welcomeContent: { flexGrow: 1, justifyContent: 'center' },
  header: { alignItems: 'center', gap: GUTTER_SMALL, marginBottom: 1.2 * GUTTER },
  logo: { width: '100%', height: 3 * FONT_SIZE_TITLE, marginBottom: GUTTER_SMALL },
  button: { marginTop: StyleMetrics.GUTTER_X_SMALL },
  divider: { marginTop: StyleMetrics.GUTTER_X_SMALL, marginBottom: GUTTER_SMALL },
  dividerLine: { height: 1, backgroundColor: 'rgba(255, 255, 255, 0.3)' },
  link: { alignSelf: 'center', marginVertical: 8, paddingVertical: 4 },
});

/**
 * `subtitle` sets its colour after spreading `body`, because the later value wins. `dividerText`
 * and `bold` are incomplete by themselves: one is combined with `text`, the other relies on the
 * text around it.
 */
export const buildTextStyles = ({ fonts }: RealmTheme) => {
  // Without `as const`, `textAlign` would widen to `string`, which the style types reject.
  const centred = { color: WHITE_COLOR, textAlign: 'center' } as const;
  const body = { ...centred, fontFamily: fonts.secondaryName };
  return StyleSheet.create({
    title: {
      ...centred,
      fontFamily: fonts.primaryName,
      fontSize: 1.2 * FONT_SIZE_TITLE,
      letterSpacing: 1,
    },
    hero: {
      ...centred,
      fontFamily: fonts.primaryName,
      fontSize: 1.4 * FONT_SIZE_TITLE,
      letterSpacing: 1,
    },
    subtitle: {
      ...body,
      color: 'rgba(255, 255, 255, 0.7)',
      fontSize: FONT_SIZE,
      lineHeight: 1.4 * FONT_SIZE,
    },
    text: { ...body, fontSize: FONT_SIZE_SMALL, lineHeight: 1.4 * FONT_SIZE_SMALL },
    dividerText: { flexShrink: 0 },
    bold: { fontFamily: fonts.secondaryBoldName },
  });
};
