/** Else a quick swipe would turn several pages at once. */
const snapping = { scrollSnapAlign: 'start', scrollSnapStop: 'always' };

export const pageStop = { flexShrink: 0, ...snapping };
