/*
 * Draws a portrait as SVG by picking colours, a haircut and perhaps a beard from one generator,
 * then painting the parts from back to front. The skins, hairs and haircuts are exported because
 * the fighters are drawn from the same lists.
 */
import type { Random } from '../random';
import { mix } from './colours';

export const SKINS = ['#f3cfb3', '#e2ac86', '#c98a5e', '#9a6240', '#6d432c'] as const;
export const HAIRS = ['#1c1715', '#3b2519', '#6b4226', '#a5672f', '#d7b06a', '#8d8d92'] as const;
const CLOTHES = [
  '#1f4e8c',
  '#b3263a',
  '#1d7a5a',
  '#3a3f4b',
  '#d98324',
  '#5b3f8f',
  '#e9e6df',
] as const;
const WALLS = ['#31465f', '#5a3d55', '#2f5a54', '#6a5038', '#3f4357'] as const;

/**
 * The order is a contract: `face` treats index 1 as the long cut and index 2 as the bun, and
 * fighters.ts unpacks the list by position. The empty path draws nothing.
 */
export const HAIRCUTS = [
  // Short, with a parting; long; a bun; curls; a fringe; none at all.
  'M128 186C112 96 160 66 206 68C258 70 288 104 274 188C266 156 248 138 214 136C176 142 142 146 128 186Z',
  'M118 330C96 220 100 74 200 68C302 74 306 220 284 330C262 322 262 270 268 196C250 150 220 136 196 130C166 142 140 160 132 196C138 270 140 322 118 330Z',
  'M128 190C112 100 160 76 200 76C244 76 288 100 272 190C258 150 236 128 200 128C164 128 142 150 128 190ZM200 22A30 30 0 1 1 199.9 22Z',
  'M124 200C96 180 104 146 118 136C112 104 142 84 160 88C176 62 224 62 240 86C268 84 288 108 282 136C300 152 300 182 276 200C274 166 256 146 236 144C214 150 186 150 164 144C144 148 128 168 124 200Z',
  'M126 196C108 92 164 68 202 68C250 68 290 100 274 196C270 180 268 170 262 164C222 168 176 166 138 160C132 170 128 182 126 196Z',
  '',
] as const;

/** A head and shoulders, 400 units square. */
export function face(random: Random, { isWoman = false } = {}) {
  // The draws share one sequence, so adding or moving one changes the later features of a face for
  // the same seed.
  const skin = random.pick(SKINS);
  const hair = random.pick(HAIRS);
  const wall = random.pick(WALLS);
  const cloth = random.pick(CLOTHES);
  // An empty path is falsy, so a woman who draws it gets the bun, while a man stays bald.
  const cut = random.pick(HAIRCUTS) || (isWoman ? HAIRCUTS[2] : '');
  // For a woman or the long cut the condition stops before the random call. No number is used up
  // then, and the mouth takes the next one instead.
  const beard =
    !isWoman && cut !== HAIRCUTS[1] && random.between(0, 1) < 0.35
      ? `<path d="M131 212C136 292 168 312 200 312C232 312 264 292 269 212C258 244 238 250 200 248C162 250 142 244 131 212Z" fill="${hair}"/>`
      : '';
  // Derived from the skin so that ears, neck and nose suit each tone: "#f3cfb3" gives "#c19e88".
  const shadow = mix(skin, '#40201a', 0.28);
  // Long hair is painted twice: a darker, slightly larger copy goes before the shoulders and so
  // falls behind the neck, and the cut itself goes over the face. The mouth's control point is at
  // least 6 units below its ends at 258, so it always curves into a smile.
  return `<radialGradient id="wall" cy=".35" r=".8"><stop stop-color="${mix(wall, '#ffffff', 0.35)}"/><stop offset="1" stop-color="${mix(wall, '#000000', 0.25)}"/></radialGradient><rect width="400" height="400" fill="url(#wall)"/>${cut === HAIRCUTS[1] ? `<path d="${cut}" fill="${mix(hair, '#000000', 0.25)}" transform="translate(-10 0) scale(1.05 1.02)"/>` : ''}<path d="M34 410C40 342 108 330 164 316H236C292 330 360 342 366 410Z" fill="${cloth}"/><path d="M164 262H236V318C226 346 174 346 164 318Z" fill="${shadow}"/><path d="M150 322L200 372L250 322" fill="none" stroke="${mix(cloth, '#ffffff', 0.5)}" stroke-width="9"/><ellipse cx="130" cy="204" rx="12" ry="20" fill="${shadow}"/><ellipse cx="270" cy="204" rx="12" ry="20" fill="${shadow}"/><path d="M130 180C130 110 160 92 200 92S270 110 270 180C270 256 238 300 200 300S130 256 130 180Z" fill="${skin}"/>${beard}<path d="${cut}" fill="${hair}"/><g fill="#241a18"><ellipse cx="172" cy="198" rx="6" ry="7.5"/><ellipse cx="228" cy="198" rx="6" ry="7.5"/></g><g fill="none" stroke-linecap="round" stroke-linejoin="round"><path d="M158 178Q172 169 186 177M214 177Q228 169 242 178" stroke="${mix(hair, '#241a18', 0.4)}" stroke-width="6"/><path d="M200 200L194 228Q200 234 208 230" stroke="${shadow}" stroke-width="5"/><path d="M178 258Q200 ${random.between(264, 278)} 222 258" stroke="#8c3f3a" stroke-width="6"/></g>`;
}
