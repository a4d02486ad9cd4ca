import { GRID, PEN } from '@/assets/drawings';
import type { SvgIconProps } from './SvgIcon';

/** A plain SVG element, because the library is larger than all the icons together. */
export const SvgIcon = ({ drawing, fill, ...size }: SvgIconProps) => (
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
