/**
 * Provides a light grey and a touch margin of 10 on each side.
 */
export const UNCHECKED_COLOUR = '#D8D8D8';
export const TOUCH_MARGIN = { top: 10, bottom: 10, left: 10, right: 10 };
