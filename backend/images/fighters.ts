/*
 * Draws a fighter from a text seed and frames the figure either as a portrait or at full height in
 * a corner's colour. `figure` makes the generator, picks the skin and build, and hands the same
 * generator to `head`, so the order of these calls decides the looks. The colour affects no draw,
 * which lets both framings of a seed take the same sequence. Symmetrical parts are described once,
 * on the left, and mirrored.
 */
import { createRandom, type Random } from '../random';
import { mix } from './colours';
import type { Drawing } from './drawing';
import { HAIRCUTS, HAIRS, SKINS } from './faces';

const CORNER_COLOURS = { red: '#c8202f', blue: '#1f5fc4' };
const KIT = '#23252b';

/**
 * Unpacked by position, with a gap for the long cut, so this depends on the order in faces.ts.
 * BALD is the empty path.
 */
const [PARTED, , BUN, CURLS, FRINGE, BALD] = HAIRCUTS;
const CROPPED =
  'M129 184C120 108 158 84 200 84S280 108 271 184C266 160 260 142 250 134C220 128 180 128 150 134C140 142 134 160 129 184Z';
const BRAIDS =
  'M128 190C114 104 160 80 200 80S286 104 272 190C262 150 232 132 200 122C168 132 138 150 128 190ZM132 226C112 270 126 330 112 396L132 402C150 340 142 290 150 264ZM268 226C288 270 274 330 288 396L268 402C250 340 258 290 250 264Z';

/** Adds the mirror image of the left half of a figure that is centred on x = 200. */
const mirrored = (half: string) => `${half}<g transform="matrix(-1 0 0 1 400 0)">${half}</g>`;

function head(random: Random, isWoman: boolean, skin: string, shadow: string) {
  const hair = mix(random.pick(HAIRS), '#3a2c26', 0.3);
  // Repeated entries are weights: the bun takes two of four places for a woman, the cropped cut
  // two of six for a man.
  const cut = random.pick(
    isWoman ? [BUN, BRAIDS, BUN, CURLS] : [CROPPED, CROPPED, PARTED, CURLS, FRINGE, BALD],
  );
  // Half the distance between the control points of the chin. The curve's S command reflects the
  // right one, so 40 puts them at 240 and 160, and a larger value makes a squarer jaw.
  const jaw = isWoman ? 40 : random.between(50, 64);
  // A woman uses up no draw here, and the opacity is drawn only if there is a beard. The lower
  // opacity lets the skin show through like stubble.
  const beard =
    !isWoman && random.between(0, 1) < 0.55
      ? `<path d="M130 208C130 290 160 308 200 308S270 290 270 208C258 246 236 244 200 241C164 244 142 246 130 208Z" fill="${hair}" opacity="${random.pick([0.35, 1])}"/>`
      : '';
  // Lowers the inner end of the brow to between 181 and 187 while the outer end stays near 178,
  // which gives a stern look.
  const frown = random.between(3, 9);
  const eye = `<path d="M157 197Q171 187 186 199Q171 206 157 197Z" fill="#f4efe9"/><circle cx="172" cy="196.5" r="6" fill="#241a18"/><path d="M156 197Q171 186 187 199" fill="none" stroke="#241a18" stroke-width="3"/><path d="M152 178Q168 173 189 ${178 + frown}" fill="none" stroke="${mix(hair, '#241a18', 0.5)}" stroke-width="${isWoman ? 5 : 8}" stroke-linecap="round"/>`;
  // Painted in this order: the face covers the inner half of the ears, and the nose and mouth come
  // after the beard, which would otherwise hide them.
  return [
    mirrored(`<ellipse cx="129" cy="204" rx="12" ry="21" fill="${shadow}"/>`),
    `<path d="M130 180C130 110 160 92 200 92S270 110 270 180C270 256 ${200 + jaw} 300 200 300S130 256 130 180Z" fill="${skin}"/>`,
    `<path d="M236 100C260 112 270 140 270 180C270 256 ${200 + jaw} 300 200 300C246 272 262 190 236 100Z" fill="${shadow}" opacity=".4"/>`,
    beard,
    `<path d="${cut}" fill="${hair}"/>`,
    mirrored(eye),
    `<g fill="none" stroke-linecap="round" stroke-linejoin="round"><path d="M196 204L189 229Q200 236 211 229" stroke="${shadow}" stroke-width="5"/><path d="M180 262Q200 ${random.between(257, 266)} 220 262" stroke="${mix(skin, '#6e2426', 0.7)}" stroke-width="${isWoman ? 8 : 6}"/></g>`,
  ].join('');
}

/** A fighter from the head to the thighs, centred on x = 200. The seed starts with "woman" or "man". */
function figure(seed: string, colour: string) {
  const random = createRandom(seed);
  // A seed without this prefix is drawn as a man, whatever else it contains.
  const isWoman = seed.startsWith('woman');
  const skin = random.pick(SKINS);
  const shadow = mix(skin, '#40201a', 0.28);
  // Stretches the body sideways only. A fixed build for a woman takes no draw.
  const build = isWoman ? 0.86 : random.between(0.95, 1.05);
  const line = `fill="none" stroke="${shadow}" stroke-width="6" stroke-linecap="round"`;
  const top = `<path d="M96 338L128 328C136 384 166 404 201 404V566H72L56 476C86 440 100 392 96 338Z" fill="${KIT}"/><path d="M68 546H201V570H73Z" fill="${colour}"/>`;
  // The middle edges stop at 201, one unit past the centre, so that the two mirrored halves
  // overlap and show no seam. The arm comes first, behind the torso, and the hand last, in front
  // of the shorts.
  const half = [
    `<path d="M70 354C8 346-28 392-26 456C-46 510-50 560-44 610C-60 670-46 740-34 800H26C40 740 52 680 40 618C62 570 70 520 72 470Z" fill="${mix(skin, shadow, 0.3)}"/>`,
    `<path d="M201 262H156C156 322 130 334 62 356C36 410 52 480 66 540C80 600 94 660 86 760H201Z" fill="${skin}"/>`,
    `<path d="M96 372Q140 366 180 386M184 612H150M184 668H154M112 590Q128 660 122 716" ${line} opacity=".55"/>`,
    isWoman ? top : `<path d="M74 478C96 530 160 530 192 506" ${line}/>`,
    `<path d="M84 760H201V940L192 1000H46Z" fill="${KIT}"/><path d="M86 738H201V784H80ZM78 796H96L66 1000H46Z" fill="${colour}"/>`,
    `<rect x="-52" y="800" width="96" height="112" rx="36" fill="${KIT}"/><rect x="-42" y="772" width="76" height="42" rx="8" fill="${colour}"/><rect x="-36" y="888" width="68" height="36" rx="16" fill="${shadow}"/>`,
  ].join('');
  // Moving x = 200 to the origin and back keeps the body centred while it is scaled: at 0.86 a
  // point at 0 lands on 28. The head stays outside the group, so the build does not distort it,
  // and comes last to overlap the neck.
  return `<g transform="translate(200 0) scale(${build} 1) translate(-200 0)">${mirrored(half)}<path d="M156 262H244C244 300 232 334 200 338S156 300 156 262Z" fill="${shadow}"/></g>${head(random, isWoman, skin, shadow)}`;
}

/** Head and shoulders. */
export const fighterPortrait = (seed: string): Drawing => ({
  width: 520,
  height: 460,
  markup: `<g transform="translate(60 -10)">${figure(seed, KIT)}</g>`,
  isCutOut: true,
});

/**
 * In a mask white keeps and black hides, and a stop without a colour is black. The figure is
 * therefore solid down to 880 and fades out by 1000. The rectangle must match the size of the
 * drawing below.
 */
const FADE_OUT =
  '<linearGradient id="fade" x2="0" y2="1"><stop offset=".88" stop-color="#fff"/><stop offset="1"/></linearGradient><mask id="fadeOut"><rect width="600" height="1000" fill="url(#fade)"/></mask>';

/**
 * Shifting by 100 puts the figure's centre at 300, half the width. The mask sits outside the
 * shift, so it stays aligned with the frame.
 */
export const fighterInCorner = (seed: string, corner: keyof typeof CORNER_COLOURS): Drawing => ({
  width: 600,
  height: 1000,
  markup: `${FADE_OUT}<g mask="url(#fadeOut)"><g transform="translate(100 0)">${figure(seed, CORNER_COLOURS[corner])}</g></g>`,
  isCutOut: true,
});
