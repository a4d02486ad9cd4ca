/** Browsers measure the offset from the start of the content, with negative values in RTL. */
export const isScrollOffsetFromLeft = false;
