/**
 * The bold weight of text in a loaded font. Above it, React Native looks for the font's bold variant
 * on Android, and renders the text in the system's font because there is none.
 */
export const BOLD = '600';
