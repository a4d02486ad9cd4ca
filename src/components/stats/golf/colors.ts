/**
 * Holds the golf palette: general colours, then one colour for each kind of score.
 */
export const GOLF_COLORS = {
  white: '#FFFFFF',
  black: '#000000',
  red: '#C8102E',
  blue: '#003865',
  lightSilver: '#F2F3F3',
  silver: '#E5E7E7',
  lightGrey: 'rgba(255, 255, 255, 0.85)',
  eagle: '#038FF4',
  par: '#909090',
  birdie: '#58CCE1',
  bogey: '#F6AF36',
  doubleBogey: '#F65D01',
} as const;
