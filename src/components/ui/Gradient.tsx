import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

export interface GradientProps {
  /** Evenly spaced from top to bottom, or from left to right. */
  colors: readonly [string, string, ...string[]];
  horizontal?: boolean;
}

const TOP_LEFT = { x: 0, y: 0 };
const TOP_RIGHT = { x: 1, y: 0 };
const BOTTOM_LEFT = { x: 0, y: 1 };

/** Fills its parent. */
export const Gradient = ({ colors, horizontal = false }: GradientProps) => (
  <LinearGradient
    colors={colors}
    start={TOP_LEFT}
    end={horizontal ? TOP_RIGHT : BOTTOM_LEFT}
    style={StyleSheet.absoluteFill}
    pointerEvents="none"
  />
);
