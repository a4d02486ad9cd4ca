/** An SVG fragment and its size. */
export interface Drawing {
  width: number;
  height: number;
  markup: string;
  /** Has a transparent background and is never cropped. */
  isCutOut?: boolean;
}
