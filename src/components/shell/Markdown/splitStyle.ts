import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

const TEXT_PROPERTY = /^(color|font|letter|line|text|writing)/;

/** Splits an element's style into that of its View and the one that its text inherits. */
export function splitStyle(style: TextStyle | undefined): { box: ViewStyle; text: TextStyle } {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  return {
    box: Object.fromEntries(entries.filter(([name]) => !TEXT_PROPERTY.test(name))),
    text: Object.fromEntries(entries.filter(([name]) => TEXT_PROPERTY.test(name))),
  };
}
