/**
 * Holds fixed hex colours; `as const` keeps each one a literal type.
 */
export const LIGHT_GREY = '#252528';
export const DARK_GREY = '#18191B';

export const STATS_UI_COLORS = {
  lightGrey: LIGHT_GREY,
  darkGrey: DARK_GREY,
  white: '#FFFFFF',
} as const;
