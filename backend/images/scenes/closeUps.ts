/*
 * Paints five close-up sports scenes, each as a list of SVG pieces joined in painting order, so
 * that later pieces cover earlier ones. Heights are plain numbers because a scene is always 900
 * high, while the subject's x follows from the canvas width to suit different aspect ratios.
 * Random values come from the canvas's generator in the order of the code, so moving a draw
 * changes the picture for a seed. Outdoor scenes start from a sky, indoor ones from `hall`.
 */
import { mix } from '../colours';
import { type Canvas, HEIGHT, type Scene } from '../scene';
import { glow, gradient, ridges, sky } from '../shapes';

/**
 * Covers the whole canvas, so it has to be the first piece of a scene. The rectangle finds its
 * gradient by the id "hall".
 */
const hall = ({ width, light }: Canvas) =>
  `${gradient('hall', [light.shade, light.sky[0], light.sky[1]])}<rect width="${width}" height="${HEIGHT}" fill="url(#hall)"/>`;

/** A football on the spot, and the goal behind it. */
export const ball: Scene = canvas => {
  const { width, random, light } = canvas;
  // Keeps the ball near the middle: between 576 and 1024 on a canvas 1600 wide.
  const x = width * random.between(0.36, 0.64);
  // The pattern repeats after a fifth of a turn, so 72 degrees cover its different positions.
  const turn = random.between(0, 72);
  // Each step adds two crossing diagonals: at index 10, one runs from 620 at the top down to 200,
  // the other from 200 to 620. They end at 640, where the grass begins.
  const net = Array.from({ length: 40 }, (_, index) => {
    const at = index * 62;
    return `M${at} 60L${at - 420} 640M${at - 420} 60L${at} 640`;
  }).join('');
  // Five copies, 72 degrees apart, around the ball's centre. Each has a seam from a corner of the
  // middle patch to an outer patch, which extends past the radius of 190 and is cut off by the
  // clip path.
  const seams = [0, 72, 144, 216, 288]
    .map(
      angle =>
        `<g transform="rotate(${angle})"><path d="M0 -62V-118" stroke="#20242c" stroke-width="7"/><path d="M-52 -176L0 -118L52 -176L70 -240H-70Z" fill="#20242c"/></g>`,
    )
    .join('');
  // The ball's centre is at 610 and its radius 190, so it touches the ground at 800, where its
  // shadow is centred. The tint in the shade colour comes last to fit the ball to the light.
  return [
    sky(canvas, 640),
    `<path d="${net}" stroke="#fff" stroke-width="4" opacity=".22"/><path d="M0 60H${width}" stroke="#fff" stroke-width="26"/>`,
    gradient('grass', ['#4f9a4a', '#12402a']),
    `<rect y="640" width="${width}" height="260" fill="url(#grass)"/>`,
    `<ellipse cx="${x}" cy="800" rx="250" ry="34" fill="#06210f" opacity=".5"/>`,
    '<clipPath id="ball"><circle r="190"/></clipPath><radialGradient id="leather" cx=".36" cy=".3" r=".8"><stop offset=".3" stop-color="#fff"/><stop offset="1" stop-color="#9aa3b5"/></radialGradient>',
    `<g transform="translate(${x} 610)"><circle r="190" fill="url(#leather)"/><g clip-path="url(#ball)"><g transform="rotate(${turn})"><path d="M0 -62L59 -19L36 50H-36L-59 -19Z" fill="#20242c"/>${seams}</g></g><circle r="190" fill="${light.shade}" opacity=".14"/></g>`,
  ].join('');
};

/** A basket from below, with the ball on its way. */
export const hoop: Scene = canvas => {
  const { width, random, light } = canvas;
  const x = width * random.between(0.4, 0.6);
  // Nine pairs of strings, 40 apart at the rim and 24 at the bottom, so the net narrows: step 2
  // goes from 80 to 48 beside the centre. Both strings of a pair share their ends but bend 24 to
  // opposite sides, which forms the mesh.
  const strings = [-4, -3, -2, -1, 0, 1, 2, 3, 4]
    .map(
      step =>
        `M${x + step * 40} 520Q${x + step * 30 + 24} 620 ${x + step * 24} 740M${x + step * 40} 520Q${x + step * 30 - 24} 620 ${x + step * 24} 740`,
    )
    .join('');
  // Up to the left of the rim, which is at 520, so the ball is still above it on its way in.
  const [ballX, ballY] = [x + random.between(-260, -150), random.between(210, 300)];
  return [
    hall(canvas),
    glow(x, 300, 760, light.sun, 0.55),
    `<rect x="${x - 330}" y="90" width="660" height="400" rx="14" fill="#fff" opacity=".12"/><rect x="${x - 330}" y="90" width="660" height="400" rx="14" fill="none" stroke="#fff" stroke-width="14"/><rect x="${x - 120}" y="260" width="240" height="180" fill="none" stroke="#fff" stroke-width="11"/>`,
    `<path d="${strings}" fill="none" stroke="#fff" stroke-width="6" opacity=".85"/><ellipse cx="${x}" cy="520" rx="170" ry="34" fill="none" stroke="#ef6a2c" stroke-width="18"/>`,
    `<g transform="translate(${ballX} ${ballY}) rotate(${random.between(0, 90)})"><circle r="112" fill="#e07b39"/><path d="M-112 0H112M0 -112V112M-80 -78Q0 0 -80 78M80 -78Q0 0 80 78" fill="none" stroke="#3a1c10" stroke-width="7"/></g>`,
  ].join('');
};

/** A golf ball on the lip of the hole. */
export const green: Scene = canvas => {
  const { width, random, light } = canvas;
  // The ball lies 250 to the left of the hole. Moving the hole 130 to the right therefore keeps
  // the pair roughly centred: on a width of 1600 the hole is between 850 and 1010.
  const hole = width / 2 + 130 + width * random.between(-0.05, 0.05);
  const dimples = Array.from({ length: 30 }, (_, index) => {
    // Five rows from -2 to 2 and six columns from -2.5 to 2.5, both centred on the ball. Index 13
    // gives row 0, column -1.5.
    const [row, column] = [Math.floor(index / 6) - 2, (index % 6) - 2.5];
    // A line of almost no length with round caps appears as a dot as wide as the stroke. Odd rows
    // move by 20, half a column; row -1 moves left, as its remainder is negative, and row 1 right.
    return `M${column * 40 + (row % 2) * 20} ${row * 42}h.1`;
  }).join('');
  return [
    sky(canvas, 460),
    ridges(canvas, 2, { y: 420, rise: 60, rough: 0.15 }),
    gradient('grass', ['#8cc063', '#23603a']),
    `<rect y="450" width="${width}" height="450" fill="url(#grass)"/>`,
    `<ellipse cx="${hole}" cy="724" rx="170" ry="40" fill="#0b2416"/><path d="M${hole} 724V-20" stroke="#fff" stroke-width="15"/>`,
    `<ellipse cx="${hole - 250}" cy="766" rx="130" ry="20" fill="#0b2416" opacity=".45"/>`,
    `<g transform="translate(${hole - 250} 640)"><circle r="124" fill="#fff"/><path d="${dimples}" stroke="#c9d1da" stroke-width="17" stroke-linecap="round"/><path d="M-96 78A124 124 0 0 0 124 0A140 140 0 0 1 -96 78Z" fill="${light.shade}" opacity=".25"/></g>`,
  ].join('');
};

/** A pair of gloves after the last bell. */
export const gloves: Scene = canvas => {
  const { width, random } = canvas;
  const x = width * random.between(0.42, 0.58);
  const colour = random.pick(['#c62a35', '#1f55a8', '#d9a12b', '#e8e6e1', '#2a8a62']);
  // Drawn around its own origin so that it can be placed twice. The cuff and the thumb are mixed
  // from the one random colour, so they match it whichever is picked.
  const glove = `<path d="M-62 0H62V70H-62Z" fill="${mix(colour, '#ffffff', 0.75)}"/><path d="M-66 62H66C74 130 120 160 112 250C104 330 30 352 -36 336C-104 318 -112 230 -84 160C-72 130 -66 100 -66 62Z" fill="${colour}"/><path d="M-84 160C-140 150 -150 230 -104 258C-76 268 -66 240 -62 210Z" fill="${mix(colour, '#000000', 0.22)}"/><path d="M-20 96C40 100 72 150 74 214" fill="none" stroke="#fff" stroke-width="14" stroke-linecap="round" opacity=".35"/>`;
  // The cords end 10 units below the tops of the gloves, which are painted later and cover the
  // ends. The second glove is flipped, so the thumbs point to opposite sides.
  return [
    hall(canvas),
    glow(x, 330, 720, '#fff3da', 0.6),
    `<path d="M${x} 60L${x - 120} 330M${x} 60L${x + 130} 380" stroke="#f1ece2" stroke-width="9"/><circle cx="${x}" cy="58" r="15" fill="#f1ece2"/>`,
    `<g transform="translate(${x - 120} 320) rotate(9)">${glove}</g><g transform="translate(${x + 130} 370) rotate(-8) scale(-1 1)">${glove}</g>`,
    `<g fill="none" stroke="#d23a3a" stroke-width="15"><path d="M0 800H${width}"/></g>`,
  ].join('');
};

/** A rider on a bucking horse. */
export const rider: Scene = canvas => {
  const { width, random, light } = canvas;
  // The figure's origin is its left edge, and it is about 600 wide once scaled, so 330 is taken
  // off to centre it.
  const x = width / 2 - 330 + width * random.between(-0.08, 0.08);
  // Built once and painted twice, behind and in front of the horse, so that its legs seem to stand
  // in the dust.
  const dust = Array.from({ length: 14 }, () => {
    const [at, size] = [random.between(-60, 620), random.between(40, 110)];
    // Bigger puffs sit higher, but their lower edges stay close together: 810 for a size of 40,
    // 825 for 100.
    return `<ellipse cx="${x + at}" cy="${800 - size * 0.3}" rx="${size}" ry="${size * 0.55}" fill="${light.sky[2]}" opacity=".11"/>`;
  }).join('');
  // Each entry is a path and its thickness in the figure's small units. The later scale of 3.6
  // applies to both, so the body's 36 becomes about 130.
  const lines: [string, number][] = [
    ['M60 82L120 70', 36],
    ['M122 64L148 40', 21],
    ['M148 38L170 58', 13],
    ['M146 34L144 24', 5],
    ['M118 84L128 112L120 140', 8.5],
    ['M106 86L104 114L94 140', 8.5],
    ['M56 76L32 60L10 66', 10],
    ['M58 88L36 82L14 96', 10],
    ['M46 68Q22 46 22 22', 6],
    ['M96 54L88 26', 14],
    ['M88 30L68 18L58 -2', 5.5],
    ['M90 32L108 48L122 50', 5.5],
    ['M96 58L112 78L106 98', 8.5],
    ['M70 7L98 11', 4],
    ['M78 3L90 4', 9],
  ];
  const figure = lines
    .map(([path, thickness]) => `<path d="${path}" stroke-width="${thickness}"/>`)
    .join('');
  // The figure starts at 290, so hooves at 140 land on 794, well inside the ground that begins at
  // 700. Its strokes share one opaque colour, so overlapping limbs merge into a single silhouette.
  return [
    sky(canvas, 620),
    ridges(canvas, 3, { y: 560, rise: 90, rough: 0.2 }),
    `<rect y="700" width="${width}" height="200" fill="${mix(light.shade, light.sky[2], 0.3)}"/>`,
    dust,
    `<g transform="translate(${x} 290) scale(3.6)" fill="none" stroke="${light.shade}" stroke-linecap="round" stroke-linejoin="round">${figure}<circle cx="84" cy="12" r="7" fill="${light.shade}" stroke="none"/></g>`,
    dust,
  ].join('');
};
