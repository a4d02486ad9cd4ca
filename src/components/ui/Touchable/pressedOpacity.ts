/** What is pressed steps back, and can still be read. */
export const PRESSED_OPACITY = 0.6;
