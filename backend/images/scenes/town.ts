/*
 * Draws a skyline, a pair of people, a globe and a speaker as strings of SVG, joined from back to
 * front. Where parts must meet, one position is drawn first and shared: the globe's with its
 * rings, the speaker's with the beams and the pool of light. Gradients are found by fixed ids, so
 * a definition has to be in the same string as the shape that uses it.
 */
import { mix } from '../colours';
import { figure } from '../figures';
import { HEIGHT, type Scene } from '../scene';
import { glow, gradient, sky } from '../shapes';

export const city: Scene = canvas => {
  const { width, random, light, time } = canvas;
  const rows = [0.35, 0.65, 1].map(near => {
    const colour = mix(light.sky[1], light.shade, near ** 0.6);
    let houses = '';
    let windows = '';
    // Has no step of its own: x moves on at the end of the body by the house's random width and a
    // gap of up to 14. Widths are at least 37, so the loop ends.
    for (let x = -60; x < width + 180; ) {
      const wide = random.between(50, 120) * (0.5 + near * 0.7);
      // Nearer rows are lower, at 0.8 of the drawn height in front against about 1.09 at the back,
      // so that the far roofs show above them.
      const top = HEIGHT - random.between(170, 470) * (1.25 - near * 0.45);
      const left = x - time * near * 5;
      houses += `M${left} ${HEIGHT}V${top}H${left + wide}V${HEIGHT}Z`;
      // The test on near leaves the farthest row, at 0.35, without windows.
      for (let row = top + 18; near > 0.5 && row < HEIGHT - 20; row += 26) {
        // Snaps to columns 15 apart. A house 60 wide gives a range up to 2.8, so the window starts
        // 9, 24 or 39 from the left, and its width of 7 still fits inside the wall.
        const lit = left + 9 + Math.floor(random.between(0, (wide - 18) / 15)) * 15;
        if (random.between(0, 1) < 0.6) windows += `M${lit} ${row}h7v11h-7z`;
      }
      x += wide + random.between(0, 14);
    }
    return `<path d="${houses}" fill="${colour}"/><path d="${windows}" fill="${light.sun}" opacity=".75"/>`;
  });
  return [sky(canvas, 760), ...rows].join('');
};

/**
 * The hair shapes share the coordinates of the body outline in `drama`, with y negative upwards
 * from the bottom edge, so head and hair have to be changed together. They set no fill and take
 * that of the group around them.
 */
const LONG_HAIR =
  '<path d="M56-424C-10-486-124-462-128-350C-130-290-150-250-138-170C-110-140-60-150-40-200Z"/>';
const SHORT_HAIR = '<path d="M72-420C40-480-60-482-98-424C-116-390-106-330-90-310L-20-380Z"/>';
const BUN =
  '<circle cx="-104" cy="-436" r="40"/><path d="M60-426C10-474-80-464-100-390L-20-390Z"/>';
const CAP = '<path d="M-98-388C-104-486 62-496 82-400L134-392L130-378L-96-376Z"/>';

/** Two people against a window or a street at night: what a drama's key art looks like. */
export const drama: Scene = ({ width, random, light, time }) => {
  const lights = Array.from({ length: 16 }, () => {
    const [x, y] = [random.between(0, width), random.between(60, 620)];
    const colour = random.pick([light.sun, light.sky[2], light.sky[1], '#ffb36b']);
    const drift = Math.sin(time * 0.5 + x) * 10;
    return `<circle cx="${x + drift}" cy="${y}" r="${random.between(16, 62)}" fill="${colour}" opacity="${random.between(0.1, 0.42)}"/>`;
  }).join('');
  // A turn of -1 mirrors the outline, hair included, so that the second person faces the first.
  // The body starts 20 below the bottom edge, which leaves no gap there.
  const person = (x: number, size: number, turn: number, hair: string) =>
    `<g transform="translate(${x} ${HEIGHT}) scale(${size * turn} ${size})"><path d="M-190 20C-185-120-120-165-52-188L-44-232C-92-262-104-330-84-384C-62-446 28-458 66-408C90-376 84-338 88-316L106-284L88-272C90-244 80-228 46-230L52-190C124-168 186-120 192 20Z"/>${hair}</g>`;
  const [first, second] = random.pick([
    [LONG_HAIR, CAP],
    [BUN, SHORT_HAIR],
    [SHORT_HAIR, LONG_HAIR],
    [CAP, BUN],
  ]);
  const middle = width / 2;
  // The cap holds on wide canvases: a width of 1600 would give 384 but is held to 290, which the
  // random factor turns into 232 to 319.
  const apart = Math.min(width * 0.24, 290) * random.between(0.8, 1.1);
  return [
    gradient('room', [light.sky[0], light.sky[1], light.shade]),
    `<rect width="${width}" height="${HEIGHT}" fill="url(#room)"/>`,
    lights,
    glow(middle, 470, 560, light.sky[2], 0.8),
    `<g fill="${light.shade}">${person(middle - apart, random.between(1, 1.25), 1, first)}${person(middle + apart, random.between(0.9, 1.15), -1, second)}</g>`,
  ].join('');
};

/** Bands of light around a globe, as news programmes have them. */
export const newsroom: Scene = ({ width, random, light, time }) => {
  const x = width * random.between(0.55, 0.7);
  const arcs = Array.from({ length: 7 }, (_, index) => {
    const radius = 230 + index * random.between(38, 62);
    // Dashes and gaps grow with the radius, so outer rings look as broken as inner ones. The speed
    // runs from -9 to 9 degrees per unit of time, and the ring with index 3 stands still.
    return `<circle cx="${x}" cy="470" r="${radius}" stroke-width="${random.between(2, 16)}" stroke-dasharray="${radius * random.between(0.8, 2.6)} ${radius * 1.7}" transform="rotate(${random.between(0, 360) + time * (index - 3) * 3} ${x} 470)" opacity="${random.between(0.25, 0.8)}"/>`;
  }).join('');
  // Each value gives a meridian and a parallel. The square root makes the parallel end on the
  // globe's edge: at 0.4 it lies 76 below the centre and reaches about 174 to either side. At 0
  // the ellipse has no width and is not drawn, while the line is the full equator.
  const lines = [-0.75, -0.4, 0, 0.4, 0.75]
    .map(
      at =>
        `<ellipse cx="${x}" cy="470" rx="${Math.abs(at) * 190}" ry="190"/><path d="M${x - 190 * Math.sqrt(1 - at * at)} ${470 + at * 190}H${x + 190 * Math.sqrt(1 - at * at)}"/>`,
    )
    .join('');
  return [
    gradient(
      'studio',
      [light.sky[0], mix(light.sky[0], light.shade, 0.5), light.shade],
      'x2="1" y2="1"',
    ),
    `<rect width="${width}" height="${HEIGHT}" fill="url(#studio)"/>`,
    glow(x, 470, 640, light.sky[1], 0.9),
    `<g fill="none" stroke="${light.sky[2]}">${arcs}</g>`,
    `<circle cx="${x}" cy="470" r="190" fill="${mix(light.sky[1], light.shade, 0.35)}"/>`,
    `<g fill="none" stroke="${light.sun}" stroke-width="2.5" opacity=".55">${lines}</g>`,
  ].join('');
};

/** A speaker on a small stage. */
export const stage: Scene = ({ width, random, light }) => {
  const x = width / 2 + random.between(-60, 60);
  const beam = (from: number, spread: number) =>
    `<path d="M${from} -20L${x - spread} 800H${x + spread}Z" fill="${light.sun}" opacity=".13"/>`;
  return [
    gradient('curtain', [light.shade, light.sky[0], light.sky[1]]),
    `<rect width="${width}" height="${HEIGHT}" fill="url(#curtain)"/>`,
    `<rect y="740" width="${width}" height="${HEIGHT - 740}" fill="${light.shade}" opacity=".6"/>`,
    beam(x - 420, 190),
    beam(x + 30, 150),
    beam(x + 460, 200),
    `<ellipse cx="${x}" cy="800" rx="330" ry="42" fill="${light.sun}" opacity=".5"/>`,
    figure(random.pick(['standing', 'cheering']), x, 800, 400, light.shade),
  ].join('');
};
