import type { Random } from '../random';
import { lettering, type Typeface } from './lettering';

const MARKS = [
  'M50 4A46 46 0 1 0 96 50H50Z',
  'M6 94V6H50A44 44 0 0 1 50 94Z',
  'M50 4L96 50L50 96L4 50ZM50 30L30 50L50 70L70 50Z',
  'M6 6H44V94H6ZM56 6H94V44H56ZM56 56H94V94H56Z',
  'M4 82L50 8L96 82H68L50 52L32 82Z',
  'M50 4A46 46 0 1 1 49.9 4ZM50 28A22 22 0 1 0 50.1 28Z',
] as const;
const COLOURS = ['#ff6b4a', '#4aa8ff', '#ffc247', '#56d19a', '#c58bff', '#ff7fb0'] as const;

/** A mark with the name beside it, for dark backgrounds, 120 units high. */
export async function logo(
  name: string,
  { mark, colour, typeface }: { mark: string; colour: string; typeface: Typeface },
) {
  const glyphs = await lettering(name, typeface, 84);
  const width = 130 + glyphs.width;
  const markup = `<path transform="translate(4 10)" d="${mark}" fill="${colour}" fill-rule="evenodd"/>${glyphs.at(124, 60 - glyphs.height / 2)}`;
  return { width, height: 120, markup };
}

/** A name on two lines, which stays legible in the guide's narrow cells. */
export async function channelLogo(random: Random, name: string) {
  const [mark, colour] = [random.pick(MARKS), random.pick(COLOURS)];
  const glyphs = await lettering(name.replace(/ (?=\D)/, '\n'), 'condensed', 64, 'left');
  const height = 170;
  const markup = `<path transform="translate(16 50) scale(.7)" d="${mark}" fill="${colour}" fill-rule="evenodd"/>${glyphs.at(100, (height - glyphs.height) / 2)}`;
  return { width: 116 + glyphs.width, height, markup };
}

/** The logo of a sponsor or a broadcaster that has no drawn mark of its own. */
export const inventedLogo = (random: Random, name: string) =>
  logo(name, {
    mark: random.pick(MARKS),
    colour: random.pick(COLOURS),
    typeface: random.pick(['condensed', 'round']),
  });
