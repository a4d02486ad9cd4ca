import type { TextStyle } from 'react-native';
import { STATS_UI_COLORS } from './colors';

export interface FontProps {
  /** A font family name. */
  font?: string;
  /** Multiplies every text size of the widget. */
  fontSizeMultiplier?: number;
}

/** Figures have equal widths, so that columns align and a running clock does not jitter. */
export const baseText = {
  color: STATS_UI_COLORS.white,
  fontVariant: ['tabular-nums'],
} satisfies TextStyle;

export const getFontStyle = (baseSize: number, { font, fontSizeMultiplier = 1 }: FontProps) => ({
  fontFamily: font,
  fontSize: baseSize * fontSizeMultiplier,
});
