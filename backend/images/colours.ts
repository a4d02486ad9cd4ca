/**
 * Blends two "#rrggbb" colours channel by channel and holds the named palettes that scenes are
 * painted with. `read` turns a string into three numbers from 0 to 255, and `mix` moves each
 * towards its target and writes the result in the same form, so that it can be mixed again.
 */
type Rgb = [number, number, number];

/**
 * Takes the digits by position, so all six are needed: "#fff" would make the last channel NaN.
 */
const read = (colour: string): Rgb => [
  Number.parseInt(colour.slice(1, 3), 16),
  Number.parseInt(colour.slice(3, 5), 16),
  Number.parseInt(colour.slice(5, 7), 16),
];

/** Interpolates between two "#rrggbb" colours: 0 is the first, 1 the second. */
export function mix(from: string, to: string, amount: number) {
  const [end, start] = [read(to), read(from)];
  // From 0 to 255 with an amount of 0.25 gives 63.75, rounded to 64 and written as "40".
  const parts = start.map((part, index) => Math.round(part + ((end[index] ?? 0) - part) * amount));
  // Without the padding a channel of 10 would become "a" and shorten the colour.
  return `#${parts.map(part => part.toString(16).padStart(2, '0')).join('')}`;
}

/** A scene's palette: the sky from top to horizon, the sun or moon, and the silhouettes. */
export interface Light {
  sky: readonly [string, string, string];
  sun: string;
  shade: string;
  isNight?: boolean;
}

export const LIGHTS = {
  dawn: { sky: ['#2a3a66', '#b0668a', '#ffc08a'], sun: '#fff0c8', shade: '#17142b' },
  dusk: { sky: ['#1b1f4b', '#8a3b6b', '#ff8552'], sun: '#ffd9a0', shade: '#130d22' },
  day: { sky: ['#2c74b3', '#74b5dd', '#e3f1f4'], sun: '#ffffff', shade: '#143042' },
  gold: { sky: ['#5c4a72', '#d98a5b', '#ffe0a1'], sun: '#fff8dc', shade: '#2a1a20' },
  storm: { sky: ['#27333d', '#5b6f78', '#c3ccc4'], sun: '#f5f0dc', shade: '#10181d' },
  night: {
    sky: ['#050a1c', '#10244a', '#39608a'],
    sun: '#e8f0ff',
    shade: '#03060f',
    isNight: true,
  },
  aurora: {
    sky: ['#06101f', '#0f4a52', '#4fb08c'],
    sun: '#d6ffe9',
    shade: '#02090d',
    isNight: true,
  },
} as const satisfies Record<string, Light>;
