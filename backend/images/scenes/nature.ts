/*
 * Builds landscapes as strings of SVG, with width, light, random numbers and time supplied by the
 * canvas. Parts are joined from back to front, because later shapes cover earlier ones. Time only
 * moves shapes; it never decides how many there are.
 */
import { mix } from '../colours';
import { figure } from '../figures';
import { HEIGHT, type Scene } from '../scene';
import { ridges, sky } from '../shapes';

export const mountains: Scene = canvas => {
  const { random } = canvas;
  const horizon = random.between(430, 520);
  return [sky(canvas, horizon), ridges(canvas, 5, { y: horizon, rise: 230, rough: 0.8 })].join('');
};

export const desert: Scene = canvas => {
  const { width, random, light } = canvas;
  const horizon = random.between(500, 560);
  // Places both the figure and the dune's control point. At half the width the dune's edge lies at
  // 742.5 (a quarter of 800, half of 690, a quarter of 790), so feet at 752 stand just inside it.
  const x = random.between(0.3, 0.7) * width;
  return [
    sky(canvas, horizon),
    ridges(canvas, 4, { y: horizon, rise: 90, rough: 0.1 }),
    `<path d="M-40 ${HEIGHT}V800Q${x} 690 ${width + 40} 790V${HEIGHT}Z" fill="${light.shade}"/>`,
    figure('standing', x, 752, 150, light.shade),
  ].join('');
};

export const sea: Scene = canvas => {
  const { width, random, light, time } = canvas;
  const horizon = random.between(480, 560);
  const middle = width * random.between(0.3, 0.7);
  const boat = width * random.between(0.2, 0.8) + time * 6;
  const glitter = Array.from({ length: 46 }, (_, index) => {
    // The power crowds the streaks towards the horizon: index 23 gives 0.5 ** 1.6, about 0.33, so
    // half of them lie in the upper third of the water.
    const near = (index / 46) ** 1.6;
    const y = horizon + 6 + near * (HEIGHT - horizon);
    const spread = 30 + near * 260;
    const x = middle + random.between(-spread, spread) + Math.sin(time * 1.4 + index * 2) * 14;
    const half = random.between(20, 60) * (0.4 + near * 2);
    return `<path d="M${x - half} ${y}H${x + half}" stroke-width="${2 + near * 7}" opacity="${random.between(0.15, 0.6)}"/>`;
  }).join('');
  const sail = `<g transform="translate(${boat} ${horizon + 26})" fill="${light.shade}"><path d="M-34 0H38L26 14H-24Z"/><path d="M0-4V-92L40-8Z"/><path d="M-5-6V-74L-30-8Z"/></g>`;
  return [
    sky(canvas, horizon),
    `<linearGradient id="water" x2="0" y2="1"><stop stop-color="${mix(light.sky[2], light.sky[1], 0.5)}"/><stop offset="1" stop-color="${mix(light.sky[0], light.shade, 0.55)}"/></linearGradient>`,
    `<rect y="${horizon}" width="${width}" height="${HEIGHT - horizon}" fill="url(#water)"/>`,
    `<g stroke="${light.sun}" stroke-linecap="round">${glitter}</g>`,
    sail,
  ].join('');
};

export const forest: Scene = canvas => {
  const { width, random, light, time } = canvas;
  const rows = [0.25, 0.5, 0.75, 1].map(near => {
    const colour = mix(light.sky[1], light.shade, near ** 0.7);
    const foot = 560 + near * 300;
    const gap = 34 + near * 60;
    let trees = '';
    // Runs 400 past the right edge because the trees slide left, the front row by 14 per unit of
    // time. The loop counts in x, not in the shifted left, so time does not change how many there
    // are.
    for (let x = -gap; x < width + 400; x += gap * random.between(0.6, 1.2)) {
      const tall = random.between(170, 300) * (0.5 + near);
      const half = tall * random.between(0.2, 0.27);
      const left = x - time * near * 14;
      trees += `M${left - half} ${foot + 20}L${left - half * 0.35} ${foot - tall * 0.45}H${left - half * 0.7}L${left} ${foot - tall}L${left + half * 0.7} ${foot - tall * 0.45}H${left + half * 0.35}L${left + half} ${foot + 20}Z`;
    }
    return `<path d="${trees}" fill="${colour}"/><rect y="${foot}" width="${width}" height="${HEIGHT}" fill="${colour}"/>`;
  });
  return [sky(canvas, 640), ...rows].join('');
};
