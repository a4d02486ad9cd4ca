/**
 * How far text follows the system's font size, which can triple it. Rows, cards and bars have fixed
 * heights, and would crop larger text.
 */
export const MAX_FONT_SCALE = 1.3;
