import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

export interface GradientProps {
  /** From top to bottom, evenly spread. */
  colours: readonly [string, string, ...string[]];
}

/** Lies over the whole parent, so that text can be read on a picture. */
export const Gradient = ({ colours }: GradientProps) => (
  <LinearGradient colors={colours} style={StyleSheet.absoluteFill} pointerEvents="none" />
);
