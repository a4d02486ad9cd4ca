/*
 * Supplies the pieces of SVG that scenes are built from: gradients, glows, skies and ridges. A sky
 * combines a gradient and a glow, and ridges stack single outlines from far to near. Their random
 * numbers, light and time come from the canvas; the one state kept here is the counter for glow
 * ids.
 */
import { mix } from './colours';
import { type Canvas, HEIGHT } from './scene';

const round = (value: number) => Math.round(value * 10) / 10;

/**
 * Spaces the stops evenly, so three colours sit at 0, 0.5 and 1. At least two are needed, as one
 * would divide zero by zero. A custom direction has to give both x2 and y2.
 */
export const gradient = (id: string, stops: readonly string[], direction = 'x2="0" y2="1"') =>
  `<linearGradient id="${id}" x1="0" y1="0" ${direction}>${stops
    .map((colour, index) => `<stop offset="${index / (stops.length - 1)}" stop-color="${colour}"/>`)
    .join('')}</linearGradient>`;

/**
 * Counts on for as long as the process runs, so that glows in one picture never share an id.
 * Drawing the same scene again therefore gives different text.
 */
let glows = 0;
/** A soft light around a point. */
export function glow(x: number, y: number, radius: number, colour: string, strength = 1) {
  const id = `glow${glows++}`;
  return `<radialGradient id="${id}"><stop offset="0" stop-color="${colour}" stop-opacity="${strength}"/><stop offset=".35" stop-color="${colour}" stop-opacity="${strength * 0.35}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient><circle cx="${round(x)}" cy="${round(y)}" r="${round(radius)}" fill="url(#${id})"/>`;
}

/** The sky down to the horizon, with its sun or moon, and stars at night. */
export function sky({ width, random, light, time }: Canvas, horizon: number) {
  const x = width * random.between(0.2, 0.8);
  const y =
    horizon - random.between(light.isNight ? 300 : 40, light.isNight ? 520 : 260) + time * 2;
  const size = random.between(26, 58);
  const stars = light.isNight
    ? Array.from(
        { length: 70 },
        () =>
          `<circle cx="${round(random.between(0, width))}" cy="${round(random.between(0, horizon * 0.8))}" r="${round(random.between(0.8, 2.6))}" opacity="${round(random.between(0.3, 1))}"/>`,
      ).join('')
    : '';
  return `${gradient('sky', light.sky)}<rect width="${width}" height="${HEIGHT}" fill="${light.sky[2]}"/><rect width="${width}" height="${horizon + 60}" fill="url(#sky)"/><g fill="#fff">${stars}</g>${glow(x, y, size * 11, light.sun, light.isNight ? 0.35 : 0.85)}<circle cx="${round(x)}" cy="${round(y)}" r="${round(size)}" fill="${light.sun}"/>`;
}

/** The outline of a range of hills across the canvas, filled down to its foot. */
function ridge({ width, random, time }: Canvas, { y, rise, rough, colour, pace = 0 }: RidgeStyle) {
  const curve = random.curve();
  const points: string[] = [];
  for (let x = -20; x <= width + 40; x += 20) {
    const at = (x + time * pace) / 260;
    // The first term has sharp crests where the curve crosses zero; the second rolls softly. With
    // rough 0.8, a first reading of 0 and a second of 0.5, the peak is 0.8 + 0.1 = 0.9, which at a
    // rise of 200 lifts the line by 180.
    const peak = (1 - 1.9 * Math.abs(curve(at))) * rough + curve(at * 0.6) * (1 - rough);
    points.push(`${x} ${round(y - peak * rise)}`);
  }
  return `<path d="M-20 ${HEIGHT}L${points.join('L')}L${width + 40} ${HEIGHT}Z" fill="${colour}"/>`;
}

interface RidgeStyle {
  y: number;
  rise: number;
  /** 0 for soft hills, 1 for sharp peaks. */
  rough: number;
  colour: string;
  /**
   * How far the outline slides to the left per unit of time.
   */
  pace?: number;
}

/** Layered ridges; distant ones fade into the sky colour. */
export function ridges(canvas: Canvas, count: number, style: Omit<RidgeStyle, 'colour'>) {
  const { light } = canvas;
  return Array.from({ length: count }, (_, index) => {
    // Runs up to 1 for the nearest layer, which comes last and covers the others. The values set
    // after the spread replace the style's own, so only rough passes through unchanged.
    const near = (index + 1) / count;
    return ridge(canvas, {
      ...style,
      y: style.y + (HEIGHT - style.y) * near * 0.72,
      rise: style.rise * (1.15 - near * 0.6),
      pace: 8 + 44 * near ** 2,
      colour: mix(mix(light.sky[2], light.sky[1], 0.55), light.shade, near ** 0.8),
    });
  }).join('');
}
