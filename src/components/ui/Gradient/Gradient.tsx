import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

export interface GradientProps {
  /** From top to bottom, or from left to right, evenly spread. */
  colours: readonly [string, string, ...string[]];
  isSideways?: boolean;
}

const TOP_LEFT = { x: 0, y: 0 };
const TOP_RIGHT = { x: 1, y: 0 };
const BOTTOM_LEFT = { x: 0, y: 1 };

/** Lies over the whole parent, so that text can be read on a picture. */
export const Gradient = ({ colours, isSideways = false }: GradientProps) => (
  <LinearGradient
    colors={colours}
    start={TOP_LEFT}
    end={isSideways ? TOP_RIGHT : BOTTOM_LEFT}
    style={StyleSheet.absoluteFill}
    pointerEvents="none"
  />
);
