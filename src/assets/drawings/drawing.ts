/** A single-colour vector icon, drawn with round caps on a 24 × 24 grid by default. */
export interface Drawing {
  /** Stroked path data. */
  lines?: string;
  /** Filled path data, also stroked to round the corners. Inner shapes are holes. */
  solids?: string;
  /** The stroke width. */
  pen?: number;
  grid?: readonly [width: number, height: number];
  /** The default rendered size; defaults to the grid size. */
  size?: readonly [width: number, height: number];
}

export const GRID = [24, 24] as const;
export const PEN = 1.75;

export const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

export const rect = (x: number, y: number, width: number, height: number, r = 0) =>
  r === 0
    ? `M${x} ${y}h${width}v${height}h${-width}z`
    : `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`;

export const dot = (x: number, y: number) => `M${x} ${y}h.01`;
