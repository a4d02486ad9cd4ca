/** Android and iOS measure the scroll offset from the left even in RTL layouts. */
export const isScrollOffsetFromLeft = true;
