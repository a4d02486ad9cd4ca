import { isLatin } from './isLatin';

const LEFT_TO_RIGHT_EMBEDDING = '\u202A';
const END_OF_EMBEDDING = '\u202C';

const rightToLeft = { writingDirection: 'rtl' } as const;

/** Embeds Latin text, because a final "?" would otherwise move to its beginning. */
export const toRightToLeft = <Style, Content>(style: Style, children: Content) => ({
  style: [style, rightToLeft],
  children: isLatin(children)
    ? `${LEFT_TO_RIGHT_EMBEDDING}${children}${END_OF_EMBEDDING}`
    : children,
});
