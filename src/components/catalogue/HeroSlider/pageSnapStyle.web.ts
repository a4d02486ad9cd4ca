/** Keeps a quick swipe from skipping pages. */
const snapping = { scrollSnapAlign: 'start', scrollSnapStop: 'always' };

export const pageSnapStyle = { flexShrink: 0, ...snapping };
