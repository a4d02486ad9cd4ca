/*
 * Draws simplified national flags as SVG markup on a canvas of 30 by 22 units. Small helpers
 * return one shape or a set of stripes as a string, and a flag is their concatenation, so later
 * shapes paint over earlier ones. The flags are built once, when the module loads. drawFlag looks
 * one up, adds the outline and returns a drawing that still has to be rendered.
 */
import type { Drawing } from '../images/drawing';

const [WIDTH, HEIGHT] = [30, 22];
const [WHITE, RED, NAVY, GOLD, BLACK] = ['#FFFFFF', '#D2202F', '#14286E', '#FCCB0A', '#111111'];

const rect = (x: number, y: number, width: number, height: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}"/>`;
const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
const line = (path: string, colour: string, width: number) =>
  `<path d="${path}" stroke="${colour}" stroke-width="${width}" fill="none"/>`;

/**
 * Each stripe is drawn at full height and the next one covers its lower part, which leaves no gaps
 * at fractional edges such as 7.33. Repeating a colour widens its band: gold, gold, navy, red
 * makes gold half the flag. Eleven stripes are 2 units high each.
 */
const rows = (...colours: string[]) =>
  colours
    .map((colour, index) => rect(0, (index * HEIGHT) / colours.length, WIDTH, HEIGHT, colour))
    .join('');
/**
 * Works like rows, from left to right, so the order of the colours matters here too.
 */
const columns = (...colours: string[]) =>
  colours
    .map((colour, index) => rect((index * WIDTH) / colours.length, 0, WIDTH, HEIGHT, colour))
    .join('');
/**
 * The upright stands at x 11, left of the centre at 15. Two calls with a narrower second cross
 * leave a border in the first colour.
 */
const nordicCross = (colour: string, width = 4) => line('M11 0V22M0 11H30', colour, width);
const CROSS = 'M15 0V22M0 11H30';
/**
 * Runs from corner to corner. A white stroke of 4 under a red one of 1.5 leaves 1.25 units of
 * white on either side.
 */
const SALTIRE = 'M0 0L30 22M30 0L0 22';
/**
 * Sixteen dots in a four by four grid, placed to fit inside the navy field of 14.5 by 12 units.
 */
const STARS = [2, 5.5, 9, 12.5].flatMap(x => [2, 5, 8, 11].map(y => disc(x, y - 0.4, 0.7, WHITE)));

/** By country code, or by subdivision code for the nations that compete under their own flag. */
const FLAGS = new Map(
  Object.entries({
    ARG: rows('#74ACDF', WHITE, '#74ACDF') + disc(15, 11, 2.4, GOLD),
    AUT: rows(RED, WHITE, RED),
    BEL: columns(BLACK, GOLD, RED),
    COL: rows(GOLD, GOLD, NAVY, RED),
    DEU: rows(BLACK, RED, GOLD),
    DNK: rows(RED) + nordicCross(WHITE, 3.4),
    ENG: rows(WHITE) + line(CROSS, RED, 4.4),
    ESP: rows(RED, GOLD, GOLD, RED),
    FIN: rows(WHITE) + nordicCross('#0B3C8C', 5),
    FRA: columns(NAVY, WHITE, RED),
    GBR:
      rows(NAVY) +
      line(SALTIRE, WHITE, 4) +
      line(SALTIRE, RED, 1.5) +
      line(CROSS, WHITE, 7) +
      line(CROSS, RED, 4),
    IRL: columns('#169B62', WHITE, '#FF883E'),
    ITA: columns('#009246', WHITE, RED),
    JPN: rows(WHITE) + disc(15, 11, 6, '#BC002D'),
    NGA: columns('#008751', WHITE, '#008751'),
    NLD: rows(RED, WHITE, '#21468B'),
    NOR: rows(RED) + nordicCross(WHITE, 6) + nordicCross(NAVY, 3),
    SCO: rows('#005EB8') + line(SALTIRE, WHITE, 4),
    SWE: rows('#006AA7') + nordicCross(GOLD),
    THA: rows(RED, WHITE, NAVY, NAVY, WHITE, RED),
    USA:
      rows(...Array.from({ length: 11 }, (_, index) => (index % 2 ? WHITE : RED))) +
      rect(0, 0, 14.5, 12, NAVY) +
      STARS.join(''),
  }),
);

/** Keeps a white flag visible on a white row. */
const OUTLINE = line(`M0 0H${WIDTH}V${HEIGHT}H0Z`, 'rgba(0,0,0,0.2)', 2);

/**
 * Codes are matched exactly, including case, and an unknown one gives undefined. The outline comes
 * last so that no stripe covers it; half of its stroke of 2 lies outside the canvas.
 */
export function drawFlag(code: string): Drawing | undefined {
  const markup = FLAGS.get(code);
  return markup
    ? { width: WIDTH, height: HEIGHT, markup: markup + OUTLINE, isCutOut: true }
    : undefined;
}
