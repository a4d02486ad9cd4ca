/**
 * How far text follows the system's font size, which can triple it. Rows, cards and bars have fixed
 * heights, and would crop larger text.
 */
export const MAX_FONT_SCALE = 1.3;
/** Articles scroll, so their text can follow the font size further. */
export const MAX_ARTICLE_FONT_SCALE = 2;
