/*
 * Builds a team's badge as SVG from a shield outline, a pattern, a pair of colours and up to three
 * initials. The shield and colours are drawn first, through `pickCrestDesign`, and the pattern
 * last, so a caller that needs only the design can repeat the first two draws with a fresh
 * generator. The name decides the letters and, for a few teams, replaces the colours.
 */
import type { Random } from '../random';
import { lettering } from './lettering';

const SHIELDS = [
  'M100 6L186 28V112C186 164 146 196 100 214C54 196 14 164 14 112V28Z',
  'M100 8A98 98 0 0 1 100 208A98 98 0 0 1 100 8Z',
  'M16 14H184V120C184 172 140 200 100 214C60 200 16 172 16 120Z',
  'M100 6L190 60V160L100 214L10 160V60Z',
] as const;

const PATTERNS = [
  'M60 0H100V220H60ZM140 0H180V220H140ZM-20 0H20V220H-20Z',
  'M100 0H200V220H100Z',
  'M0 60H200V100H0ZM0 140H200V180H0Z',
  'M-20 20L40 -20L220 160V230L160 230Z',
  'M0 220L100 110L200 220Z',
  'M0 0H100V110H200V220H100V110H0Z',
] as const;

type Pair = readonly [string, string];
const COLOURS: readonly [Pair, ...Pair[]] = [
  ['#b5172e', '#f4f1ea'],
  ['#123f7c', '#f2c230'],
  ['#0f6b4a', '#f4f1ea'],
  ['#17171c', '#e0b13c'],
  ['#5fa8dc', '#f4f1ea'],
  ['#6b1f45', '#7fc4e0'],
  ['#e2661c', '#1b1d24'],
  ['#4a2b82', '#f4f1ea'],
];

/** By chance, these teams would have the same colours as another of their league. */
const OWN_COLOURS = new Map([
  ['Copperhill', COLOURS[5]],
  ['Lake Orsa Pikes', COLOURS[1]],
  ['Sunder Bay Herons', COLOURS[7]],
]);

/**
 * "Lake Orsa Pikes" gives "LOP". Digits and signs only separate words, so a name without letters
 * gives an empty string, for which `crest` shows a star.
 */
const initials = (name: string) =>
  name
    .split(/[^\p{L}]+/u)
    .map(word => word.charAt(0).toUpperCase())
    .join('')
    .slice(0, 3);

export const pickCrestDesign = (random: Random) => ({
  shield: random.pick(SHIELDS),
  colours: random.pick(COLOURS),
});

/** A team's badge with the first letters of its name, 200 by 220 units. */
export async function crest(random: Random, name: string) {
  const { shield, colours } = pickCrestDesign(random);
  // The colours were drawn even if the name has its own pair, so the later pattern draw is not
  // shifted.
  const [main, second] = OWN_COLOURS.get(name) ?? colours;
  const glyphs = await lettering(initials(name) || '★', 'condensed', 70);
  // Only shrinks: letters 140 wide get a scale of 0.8 to fit 112, while narrower ones keep their
  // size.
  const scale = Math.min(1, 112 / glyphs.width);
  // Centres the scaled letters on 100, 110, the middle of the dark band from 72 to 148.
  const [x, y] = [100 - (glyphs.width * scale) / 2, 110 - (glyphs.height * scale) / 2];
  return `<clipPath id="shield"><path d="${shield}"/></clipPath><g clip-path="url(#shield)"><rect width="200" height="220" fill="${main}"/><path d="${random.pick(PATTERNS)}" fill="${second}"/><rect y="72" width="200" height="76" fill="#14161c"/><path d="M0 72H200M0 148H200" stroke="${second}" stroke-width="4"/></g><path d="${shield}" fill="none" stroke="#14161c" stroke-width="11"/><path d="${shield}" fill="none" stroke="${second}" stroke-width="5"/>${glyphs.at(x, y, scale)}`;
}
