import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

const OF_TEXT = /^(color|font|letter|line|text|writing)/;

/** A role has one style for its box and for the texts inside, which take over from it. */
export function splitStyle(style: TextStyle | undefined): { box: ViewStyle; text: TextStyle } {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  return {
    box: Object.fromEntries(entries.filter(([name]) => !OF_TEXT.test(name))),
    text: Object.fromEntries(entries.filter(([name]) => OF_TEXT.test(name))),
  };
}
