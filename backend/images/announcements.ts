import { createRandom } from '../random';
import { crest } from './crests';
import type { Drawing } from './drawing';
import { lettering } from './lettering';

/** The two sides, from a seed such as "Kelder Harbour v Port Ennis". */
const getSides = (seed: string) => seed.split(' v ').slice(0, 2);

const darken = ({ width, height, markup }: Drawing) =>
  `${markup}<rect width="${width}" height="${height}" fill="#080a10" opacity=".55"/>`;

/** Two teams' badges in front of the venue. */
export async function badges(scene: Drawing, seed: string): Promise<Drawing> {
  const { width, height } = scene;
  const scale = Math.min(2, width / 520);
  const badgeGroups = await Promise.all(
    getSides(seed).map(async (name, index) => {
      const badge = await crest(createRandom(name), name);
      const x = width * (index === 0 ? 0.29 : 0.71) - 100 * scale;
      // Each badge needs its own clip path id.
      const uniqueBadge = badge.replaceAll('shield', `shield-${index}`);
      return `<g transform="translate(${x} ${height / 2 - 110 * scale}) scale(${scale})">${uniqueBadge}</g>`;
    }),
  );
  return { ...scene, markup: darken(scene) + badgeGroups.join('') };
}

/** Two names, one above the other, as on a fight poster. */
export async function billing(scene: Drawing, seed: string): Promise<Drawing> {
  const { width, height } = scene;
  const names = await Promise.all(
    getSides(seed).map(name => lettering(name.toUpperCase(), 'condensed', 210)),
  );
  const widest = Math.max(...names.map(name => name.width));
  const scale = Math.min(0.85, (width * 0.7) / widest);
  // A card has badges above and its title below.
  const middle = 0.47 * height;
  const lines = names.map((name, index) => {
    const y = middle + (index === 0 ? -name.height * scale - 28 : 28);
    return name.at((width - name.width * scale) / 2, y, scale);
  });
  const rule = `<path d="M${width / 2 - 90} ${middle}H${width / 2 + 90}" stroke="#e4132e" stroke-width="12"/>`;
  return { ...scene, markup: darken(scene) + rule + lines.join('') };
}

/** A series' title card. */
export async function opening(scene: Drawing, seed: string): Promise<Drawing> {
  const { width, height } = scene;
  const name = await lettering(seed, createRandom(seed).pick(['condensed', 'round']), 210);
  const scale = Math.min(1, (width * 0.84) / name.width);
  const [x, y] = [(width - name.width * scale) / 2, (height - name.height * scale) / 2];
  return { ...scene, markup: darken(scene) + name.at(x, y, scale) };
}
