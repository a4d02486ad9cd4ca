/** What is drawn, as a piece of SVG of this size. */
export interface Drawing {
  width: number;
  height: number;
  picture: string;
  /** Shows what is behind it, and is never cut to fit. */
  isCutOut?: boolean;
}
