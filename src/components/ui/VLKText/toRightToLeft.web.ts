import { isLatin } from './isLatin';

const rightToLeft = { writingDirection: 'rtl' } as const;
const leftToRight = { writingDirection: 'ltr' } as const;
const alignedRight = { textAlign: 'right' } as const;

/**
 * Latin text becomes a left-to-right paragraph on the right, because browsers truncate a
 * right-to-left paragraph on the left, where Latin text begins.
 */
export const toRightToLeft = <Style, Content>(style: Style, children: Content) => ({
  style: isLatin(children) ? [alignedRight, style, leftToRight] : [style, rightToLeft],
  children,
});
