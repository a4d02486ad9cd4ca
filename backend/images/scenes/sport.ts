/*
 * Draws sports venues as strings of SVG, joined from back to front so that the ground covers the
 * foot of a crowd and the athletes stand in front of both. The helpers take the same canvas as the
 * scenes and use its light and random numbers. Three of the floors have literal tops and heights
 * that add up to 900, such as 560 and 340, while other shapes use HEIGHT, so these have to change
 * together.
 */
import { mix } from '../colours';
import { figure, type PoseName } from '../figures';
import { type Canvas, HEIGHT, type Scene } from '../scene';
import { glow, gradient, ridges, sky } from '../shapes';

/** A dark bank of people with here and there a phone or a flag. */
function crowd({ width, random, light }: Canvas, top: number, bottom: number) {
  let heads = '';
  for (let y = top + 10; y < bottom; y += 17) {
    for (let x = random.between(-10, 6); x < width; x += random.between(13, 24)) {
      // A line of 0.1 with round caps shows as a dot as wide as the stroke, which lets one path
      // hold the whole crowd.
      heads += `M${Math.round(x)} ${y}h.1`;
    }
  }
  const colour = mix(light.sky[1], light.shade, 0.72);
  return `<rect y="${top}" width="${width}" height="${bottom - top}" fill="${light.shade}"/><path d="${heads}" stroke="${colour}" stroke-width="12" stroke-linecap="round"/>`;
}

function floodlights({ width, light }: Canvas, y: number) {
  return [0.08, 0.36, 0.64, 0.92]
    .map(at => {
      const x = width * at;
      return `<path d="M${x} ${y}V420" stroke="${light.shade}" stroke-width="9"/><rect x="${x - 46}" y="${y - 22}" width="92" height="34" rx="5" fill="#fff"/>${glow(x, y, 330, '#eaf4ff', 0.8)}`;
    })
    .join('');
}

/**
 * Picks one pose and a place left of or near the centre, then drifts right by 3 per unit of time.
 * The tuple type demands at least one pose, so there is something to pick.
 */
const player = (
  { width, random, time }: Canvas,
  poses: readonly [PoseName, ...PoseName[]],
  foot: number,
  height: number,
  colour: string,
) => figure(random.pick(poses), width * random.between(0.36, 0.6) + time * 3, foot, height, colour);

export const stadium: Scene = canvas => {
  const { width, light } = canvas;
  const stripes = Array.from({ length: 9 }, (_, index) => {
    // Stripes are 420 wide at the bottom edge and 190 at the far side, so they converge with
    // distance. Index 4 is centred: it runs from 210 left of the middle to 210 right of it. Odd
    // ones stay empty and show the grass.
    const [near, far] = [width / 2 + (index - 4.5) * 420, width / 2 + (index - 4.5) * 190];
    return index % 2 ? '' : `M${near} ${HEIGHT}L${far} 560H${far + 190}L${near + 420} ${HEIGHT}Z`;
  }).join('');
  return [
    sky(canvas, 420),
    floodlights(canvas, 130),
    crowd(canvas, 360, 560),
    gradient('grass', ['#4f9a4a', '#1c5a33']),
    `<rect y="560" width="${width}" height="340" fill="url(#grass)"/><path d="${stripes}" fill="#fff" opacity=".07"/>`,
    `<path d="M0 580H${width}" stroke="#fff" stroke-width="5" opacity=".8"/>`,
    `<ellipse cx="${width * 0.48}" cy="846" rx="230" ry="20" fill="#06210f" opacity=".4"/>`,
    player(canvas, ['kicking', 'running', 'cheering'], 842, 440, mix(light.shade, '#0a1a12', 0.5)),
  ].join('');
};

export const arena: Scene = canvas => {
  const { width, random, light, time } = canvas;
  const beams = Array.from({ length: 6 }, (_, index) => {
    const x = (width * (index + 0.5)) / 6;
    // Adding the index to the phase keeps the beams from swaying in step.
    const aim = width / 2 + random.between(-260, 260) + Math.sin(time * 0.8 + index) * 70;
    return `<path d="M${x - 8} 0L${aim - 130} 760H${aim + 130}L${x + 8} 0Z" fill="${light.sky[2]}" opacity=".11"/>`;
  }).join('');
  // The floor comes after the beams and covers them below 690, although they reach down to 760.
  return [
    gradient('hall', [light.shade, light.sky[0], light.sky[1]]),
    `<rect width="${width}" height="${HEIGHT}" fill="url(#hall)"/>`,
    crowd(canvas, 470, 690),
    glow(width / 2, 600, 620, light.sun, 0.5),
    beams,
    gradient('floor', ['#e0a35c', '#8d5426']),
    `<rect y="690" width="${width}" height="210" fill="url(#floor)"/>`,
    `<path d="M0 724H${width}M${width / 2 - 330} 900A330 120 0 0 1 ${width / 2 + 330} 900" fill="none" stroke="#fff" stroke-width="5" opacity=".7"/>`,
    player(canvas, ['jumping', 'running'], 800, 440, light.shade),
  ].join('');
};

export const ring: Scene = canvas => {
  const { width, light, time } = canvas;
  const middle = width / 2;
  // The slow sway of 60 is common to both boxers and the one of 22 has its own pace. The second
  // boxer is mirrored, so his step is subtracted to move him the same way on screen. Their
  // distance is thus 290 give or take 44, and they neither meet nor drift apart.
  const step = (pace: number) => Math.sin(time * 0.7) * 60 + Math.sin(time * pace) * 22;
  // The absolute value keeps this between 0 and 12, so feet rise from 822 but never sink below it.
  const bounce = (pace: number) => Math.abs(Math.sin(time * pace)) * 12;
  const ropes = [600, 668, 736]
    .map(y => `<path d="M0 ${y + 14}Q${middle} ${y} ${width} ${y + 14}"/>`)
    .join('');
  return [
    gradient('hall', [light.shade, light.sky[0], light.sky[1], light.shade]),
    `<rect width="${width}" height="${HEIGHT}" fill="url(#hall)"/>`,
    crowd(canvas, 560, 790),
    glow(middle, 40, 760, '#fff3da', 0.95),
    glow(middle, 640, 520, '#fff3da', 0.4),
    `<rect y="790" width="${width}" height="110" fill="${mix(light.sky[2], light.shade, 0.55)}"/>`,
    figure('boxing', middle - 150 + step(2.6), 822 - bounce(4), 470, light.shade),
    `<g transform="translate(${middle * 2} 0) scale(-1 1)">${figure('boxing', middle - 140 - step(1.9), 822 - bounce(4.6), 450, mix(light.shade, light.sky[0], 0.35))}</g>`,
    `<g fill="none" stroke="#d23a3a" stroke-width="11">${ropes}</g>`,
  ].join('');
};

export const golf: Scene = canvas => {
  const { width, random, light } = canvas;
  // The golfer stands at no more than 0.42 of the width, so the flag is always to the right of the
  // swing.
  const hole = width * random.between(0.66, 0.8);
  return [
    sky(canvas, 560),
    ridges(canvas, 3, { y: 500, rise: 70, rough: 0.15 }),
    gradient('grass', ['#7fb557', '#2c6a3a']),
    `<path d="M-20 ${HEIGHT}V700Q${width * 0.35} 630 ${width * 0.7} 680T${width + 20} 650V${HEIGHT}Z" fill="url(#grass)"/>`,
    `<ellipse cx="${hole}" cy="742" rx="170" ry="26" fill="#a9d479" opacity=".8"/>`,
    `<path d="M${hole} 740V520" stroke="#fff" stroke-width="6"/><path d="M${hole} 520L${hole + 78} 546L${hole} 574Z" fill="#e5484d"/>`,
    figure('swinging', width * random.between(0.3, 0.42), 842, 400, light.shade),
  ].join('');
};
