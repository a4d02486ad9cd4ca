/*
 * Shares size multipliers through context; 1 keeps the base size, and readers without a provider
 * get these defaults.
 */
import { createContext } from 'react';

export const DEFAULT_SCORECARD_SCALE_VALUES = {
  golfHoleFontSizeMultiplier: 1,
  golfHoleHeightMultiplier: 1,
  marginMultiplier: 1,
  summaryValueFontSizeMultiplier: 1,
  summaryLabelFontSizeMultiplier: 1,
};

export const GolfScorecardScaleContext = createContext(DEFAULT_SCORECARD_SCALE_VALUES);
