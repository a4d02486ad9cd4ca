/** How far beyond the window a list renders. The library's default is twice this in a browser. */
export const DRAW_DISTANCE = 250;
