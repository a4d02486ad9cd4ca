/*
 * Maps the name of each kind of image to a function that turns a seed into a drawing. Scenes go
 * through `scene`, which fixes the height and lets the aspect ratio set the width, while
 * portraits, crests, logos, icons and titles have sizes of their own and ignore the ratio. Some
 * kinds first draw a scene and then pass it on with the seed for more to be added. A new generator
 * is made from the seed for each drawing, so images share no random state.
 */
import { createRandom } from '../random';
import { badges, billing, opening } from './announcements';
import { LIGHTS, type Light } from './colours';
import { crest } from './crests';
import type { Drawing } from './drawing';
import { face } from './faces';
import { fighterInCorner, fighterPortrait } from './fighters';
import { icon } from './icons';
import { lettering } from './lettering';
import { channelLogo, inventedLogo } from './logos';
import { HEIGHT, type Scene } from './scene';
import { ball, gloves, green, hoop, rider } from './scenes/closeUps';
import { desert, forest, mountains, sea } from './scenes/nature';
import { arena, golf, ring, stadium } from './scenes/sport';
import { city, drama, newsroom, stage } from './scenes/town';

/** Draws the image for a seed; `shape` is the aspect ratio. */
type Kind = (seed: string, shape: number) => Drawing | Promise<Drawing>;

const ANY_LIGHT = Object.values(LIGHTS);
const INDOORS = [LIGHTS.dusk, LIGHTS.night, LIGHTS.storm, LIGHTS.aurora, LIGHTS.dawn];

/**
 * Called once per kind to fix the painter and its lights; the function it returns runs once per
 * image.
 */
const scene =
  (draw: Scene, lights: readonly Light[] = ANY_LIGHT): Kind =>
  (seed, shape) => {
    const random = createRandom(seed);
    // Of five lights, a draw of 3.7 gives index 3. The fallback covers an index outside the list.
    // This draw comes before the painter's own, from the same generator.
    const light = lights[Math.floor(random.between(0, lights.length))] ?? LIGHTS.dawn;
    // A ratio of 16 / 9 gives a width of 1600.
    const width = HEIGHT * shape;
    return { width, height: HEIGHT, markup: draw({ width, random, light, time: 0 }) };
  };

const FIELDS = [LIGHTS.dawn, LIGHTS.day, LIGHTS.gold, LIGHTS.storm];
/**
 * Named so that the sports event kinds reuse the very same scene: a match and its plain stadium
 * with one seed share a backdrop.
 */
const STADIUM = scene(stadium);
const ARENA = scene(arena, INDOORS);
const RING = scene(ring, INDOORS);
const OUTDOORS = [scene(mountains), scene(sea), scene(forest), scene(city)] as const;

export const KINDS = {
  mountains: scene(mountains),
  sea: scene(sea),
  forest: scene(forest),
  desert: scene(desert, [LIGHTS.dawn, LIGHTS.dusk, LIGHTS.gold, LIGHTS.night]),
  city: scene(city),
  drama: scene(drama, INDOORS),
  stage: scene(stage, INDOORS),
  news: scene(newsroom, INDOORS),
  stadium: STADIUM,
  arena: ARENA,
  ring: RING,
  golf: scene(golf, FIELDS),

  ball: scene(ball),
  hoop: scene(hoop, INDOORS),
  green: scene(green, FIELDS),
  gloves: scene(gloves, INDOORS),
  rider: scene(rider, [LIGHTS.dawn, LIGHTS.dusk, LIGHTS.gold, LIGHTS.day]),

  football: async (seed, shape) => badges(await STADIUM(seed, shape), seed),
  basketball: async (seed, shape) => badges(await ARENA(seed, shape), seed),
  bout: async (seed, shape) => billing(await RING(seed, shape), seed),
  // This generator only chooses the scene, which then makes its own from the same seed.
  opening: async (seed, shape) =>
    opening(await createRandom(seed).pick(OUTDOORS)(seed, shape), seed),

  face: seed => ({ width: 400, height: 400, markup: face(createRandom(seed)) }),
  woman: seed => ({ width: 400, height: 400, markup: face(createRandom(seed), { isWoman: true }) }),
  fighter: fighterPortrait,
  redCorner: seed => fighterInCorner(seed, 'red'),
  blueCorner: seed => fighterInCorner(seed, 'blue'),
  // The seed serves twice, for the random design and as the team's name.
  crest: async seed => ({
    width: 200,
    height: 220,
    markup: await crest(createRandom(seed), seed),
    isCutOut: true,
  }),
  /** A crest above the space that a card's title covers. */
  club: async seed => ({
    width: 320,
    height: 320,
    markup: `<g transform="translate(70 24) scale(.9)">${await crest(createRandom(seed), seed)}</g>`,
    isCutOut: true,
  }),
  logo: async seed => ({ ...(await inventedLogo(createRandom(seed), seed)), isCutOut: true }),
  channel: async seed => ({ ...(await channelLogo(createRandom(seed), seed)), isCutOut: true }),
  // Nothing is random here: the seed is the name of the icon.
  icon: name => ({ width: 24, height: 24, markup: icon(name), isCutOut: true }),
  // The seed is the text itself and also decides the typeface. The size comes from the rendered
  // letters, so the drawing fits them exactly.
  title: async seed => {
    const glyphs = await lettering(seed, createRandom(seed).pick(['condensed', 'round']), 140);
    return { ...glyphs, markup: glyphs.at(0, 0), isCutOut: true };
  },
} as const satisfies Record<string, Kind>;

export type ImageKind = keyof typeof KINDS;
/**
 * Own keys only, so an inherited name such as "constructor" is not taken for a kind. It must be
 * checked before KINDS is indexed with text from a URL.
 */
export const isImageKind = (name: string): name is ImageKind => Object.hasOwn(KINDS, name);
