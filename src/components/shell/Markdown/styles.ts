import { Platform, type TextStyle } from 'react-native';
import { white } from '@/assets/colours';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

/** Styles by element name. */
export type RoleStyles = Record<string, TextStyle | undefined>;

const { FONT_SIZE, GUTTER, GUTTER_X_SMALL, GUTTER_SMALL, WHITE_COLOR } = StyleMetrics;

const code: TextStyle = {
  marginBottom: GUTTER,
  padding: GUTTER_SMALL,
  borderWidth: 1,
  borderColor: white(0.3),
  borderRadius: StyleMetrics.BORDER_RADIUS,
  backgroundColor: white(0.1),
  fontFamily: Platform.select({ ios: 'Menlo', default: 'monospace' }),
  fontSize: StyleMetrics.FONT_SIZE_SMALL,
};
const cell: TextStyle = {
  flex: 1,
  padding: GUTTER_X_SMALL,
  borderRightWidth: 1,
  borderColor: white(0.3),
};

export const buildStyles = ({ colors }: RealmTheme): RoleStyles => ({
  body: { color: WHITE_COLOR, fontSize: FONT_SIZE, lineHeight: 1.4 * FONT_SIZE },
  paragraph: {
    marginBottom: GUTTER,
    color: StyleMetrics.LONG_TEXT_COLOR,
    fontSize: FONT_SIZE,
    lineHeight: 1.4 * FONT_SIZE,
  },
  heading: { marginBottom: GUTTER_SMALL, fontWeight: 'bold' },
  h1: { fontSize: StyleMetrics.FONT_SIZE_BIGGER, lineHeight: 1.2 * StyleMetrics.FONT_SIZE_BIGGER },
  h2: { fontSize: StyleMetrics.FONT_SIZE_TITLE, lineHeight: 1.3 * StyleMetrics.FONT_SIZE_TITLE },

  strong: { fontWeight: 'bold' },
  em: { fontStyle: 'italic' },
  s: { textDecorationLine: 'line-through' },
  link: { color: colors.primary, textDecorationLine: 'underline' },
  code_inline: { backgroundColor: white(0.25), fontFamily: code.fontFamily },

  blockquote: {
    marginBottom: GUTTER,
    paddingStart: GUTTER_SMALL,
    borderStartWidth: 3,
    borderRadius: 3,
    borderColor: white(0.5),
    backgroundColor: 'transparent',
  },
  bullet_list: { marginBottom: GUTTER, color: WHITE_COLOR },
  ordered_list: { marginBottom: GUTTER },
  list_item: { flexDirection: 'row', gap: GUTTER_X_SMALL, marginBottom: GUTTER_X_SMALL },
  list_content: { flex: 1 },

  code_block: code,
  fence: code,
  hr: { height: 1, marginBottom: GUTTER, backgroundColor: white(0.3) },

  table: {
    marginBottom: GUTTER,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: white(0.3),
    backgroundColor: white(0.1),
  },
  tr: { flexDirection: 'row', borderBottomWidth: 1, borderColor: white(0.3) },
  th: { ...cell, fontWeight: 'bold' },
  td: cell,
});
