/** Spares the browser the layout and paint of a fixed-size view while it is far from the window. */
export const skippable = { contentVisibility: 'auto' };
