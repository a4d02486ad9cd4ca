import { GRID, PEN } from '@/assets/drawings';
import type { DrawnIconProps } from './DrawnIcon';

/** Browsers draw this themselves: the library would weigh more than all the drawings. */
export const DrawnIcon = ({ drawing, fill, ...size }: DrawnIconProps) => (
  <svg
    {...size}
    viewBox={`0 0 ${(drawing.grid ?? GRID).join(' ')}`}
    fill="none"
    stroke={fill}
    strokeWidth={drawing.pen ?? PEN}
    strokeLinecap="round"
    strokeLinejoin="round"
    aria-hidden
  >
    {drawing.solids && <path d={drawing.solids} fill={fill} fillRule="evenodd" />}
    {drawing.lines && <path d={drawing.lines} />}
  </svg>
);
