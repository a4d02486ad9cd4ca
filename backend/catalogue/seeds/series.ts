/*
 * Holds the scripted series as one constant table and adds chosen ones to a catalogue by name.
 * `SeriesName` is derived from the table's keys, so a misspelt name fails to compile and a new
 * entry can be used at once. `addSeries` hands each plan to the builder in the order asked for,
 * while `getSeriesScene` reads just the image kind and creates nothing. The table itself is never
 * changed, so several catalogues can be seeded from it.
 */
import type { ImageKind } from '../../images/kinds';
import type { CatalogueBuilder } from '../builder/builder';
import type { Episode } from '../builder/content';

/**
 * The shape each entry in the table is checked against.
 */
interface SeriesPlan {
  title: string;
  description: string;
  /**
   * Besides illustrating the series, this becomes the image of the first hero when a broadcaster
   * in `television.ts` lists the series first.
   */
  scene: ImageKind;
  /**
   * Kept as text, such as '6' or '16', and passed on without any conversion.
   */
  rating: string;
  /**
   * Seasons in order, each a list of episodes with title, text and minutes. "Two Left Hands" has
   * three seasons of five, four and two episodes, eleven in all. A series with one season still
   * needs the outer array.
   */
  seasons: (readonly Episode[])[];
}

/**
 * Checked with `satisfies` and not with a type annotation, because an annotation of
 * `Record<string, SeriesPlan>` would widen the keys to `string`, and `SeriesName` would then
 * accept any text. Episodes may repeat: "Salt Road" has "Kilometre Zero" twice in one season, so a
 * title does not identify an episode.
 */
const SERIES = {
  nightKitchen: {
    title: 'The Night Kitchen',
    description: 'It opens at eleven, and closes when the last secret has been told.',
    scene: 'city',
    rating: '12',
    seasons: [
      [
        ['Eleven O’Clock', 'A new cook, an old stove, and a critic at table four.', 44],
        ['The Onion Incident', 'Somebody has swapped the labels. Everybody has a theory.', 43],
        ['Table for Nobody', 'The same reservation, every night, for nine years.', 46],
        ['Slow Boil', 'The dishwasher gives notice in the middle of service.', 42],
        ['Bread at Four', 'The baker tells the truth. The bread does not rise.', 45],
        ['Last Orders', 'The landlord comes to eat, and stays to count.', 51],
      ],
      [
        ['Reopened', 'New paint, the same mice, and a menu in two handwritings.', 45],
        ['Salt', 'Marta finds her mother’s recipe in a rival’s window.', 44],
        ['The Inspector Calls Twice', 'Once for the kitchen, once for the soup.', 43],
        ['Power Cut', 'Sixty guests, forty candles, one gas ring.', 47],
        ['What the Regulars Know', 'They have been keeping a list.', 44],
        ['Morning', 'For the first time, they are open at dawn.', 53],
      ],
    ],
  },
  saltRoad: {
    title: 'Salt Road',
    description: 'A convoy of nine lorries, one road, and a load that nobody has looked at.',
    scene: 'desert',
    rating: '16',
    seasons: [
      [
        ['Kilometre Zero', 'Nine drivers sign. Eight of them read it first.', 52],
        ['The Ferry That Was Not There', 'The river has moved since the map was drawn.', 50],
        ['Dry Well', 'Somebody at the filling station was expecting them.', 49],
        ['Number Six', 'The sixth lorry is heavier than it was yesterday.', 51],
        ['Wind from the East', 'They drive by radio, and the radio is lying.', 48],
        ['The Border Is Closed', 'It opens for ten minutes. There are nine of them.', 50],
        // A rerun before the last episode.
        ['Kilometre Zero', 'Nine drivers sign. Eight of them read it first.', 52],
        ['Unloading', 'The doors open.', 61],
      ],
    ],
  },
  twoLeftHands: {
    title: 'Two Left Hands',
    description: 'He builds sets. She knocks them down. They share a workshop, and a wall.',
    scene: 'stage',
    rating: '6',
    seasons: [
      [
        ['Measure Once', 'The stage is four metres wide. The staircase is five.', 24],
        ['The Wrong Hammer', 'There is a right one. It is under the stage.', 23],
        ['Glue', 'Nobody move.', 24],
        ['A Tree, Indoors', 'The director wants it real. The tree has views of its own.', 25],
        ['Dress Rehearsal', 'Everything holds, apart from the door.', 24],
      ],
      [
        ['Measure Twice', 'A new season, a new stage, the same staircase.', 24],
        ['Fog', 'The machine has two settings: none, and harbour.', 23],
        ['The Trapdoor Question', 'Who opened it, and who is still down there?', 25],
        ['Applause', 'It comes from next door.', 26],
      ],
      [
        ['Flat Pack', 'An opera arrives in forty boxes. One is missing.', 25],
        ['Interval', 'Twenty minutes to rebuild a palace.', 24],
      ],
    ],
  },
  orchard: {
    title: 'Underneath the Orchard',
    description: 'When the old trees come down, the village remembers what was planted with them.',
    scene: 'forest',
    rating: '12',
    seasons: [
      [
        ['First Frost', 'A root, a ring, and a date that cannot be right.', 55],
        ['Grafting', 'Detective Sorrel Aune comes home, and is not expected.', 54],
        ['Windfall', 'Everybody in the photograph is accounted for. There is one too many.', 53],
        ['The Cider Press', 'It has not been used since the summer of the fire.', 56],
        ['Harvest', 'Somebody has been tending the trees all along.', 62],
      ],
    ],
  },
  farStation: {
    title: 'Far Station',
    description: 'Six people, one relay mast, and a voice on the frequency that should be empty.',
    scene: 'mountains',
    rating: '12',
    seasons: [
      [
        ['Handover', 'The outgoing crew leave a day early, and do not say goodbye.', 47],
        ['Frequency', 'The voice knows the duty roster.', 46],
        ['White-Out', 'Forty metres to the generator, and no rope.', 48],
        ['Seven Cups', 'There are six of them.', 45],
        ['Relay', 'They answer. It answers back.', 49],
        ['Relief', 'The helicopter lands. Count the passengers.', 57],
      ],
    ],
  },
  harbourNine: {
    title: 'Harbour Nine',
    description: 'The port police have one boat, two shifts, and the worst coffee on the coast.',
    scene: 'sea',
    rating: '12',
    seasons: [
      [
        ['Slack Water', 'A yacht drifts in with the table laid for dinner.', 45],
        ['The Eel Men', 'A quiet trade, worth more than the harbour.', 46],
        ['Fenders', 'Two captains, one berth, no witnesses.', 44],
        ['Pilot', 'He has brought in nine thousand ships. Not this one.', 47],
      ],
    ],
  },
} satisfies Record<string, SeriesPlan>;

/**
 * The union of the table's keys, such as 'orchard' and 'saltRoad'. Renaming a key therefore breaks
 * each call that still uses the old name at compile time.
 */
export type SeriesName = keyof typeof SERIES;

/**
 * Lets a caller know the image before or without adding the series, since it reads the table and
 * needs no builder.
 */
export const getSeriesScene = (name: SeriesName) => SERIES[name].scene;

/**
 * The result has one series for each name, in the same order, and `television.ts` relies on that
 * when it takes the first for its hero. No names give an empty array. A name given twice is added
 * twice, as nothing is remembered between calls.
 */
export const addSeries = ({ series }: CatalogueBuilder, ...names: SeriesName[]) =>
  names.map(name => {
    // The annotation brings the differing literal types of the entries back to one common shape,
    // so that `seasons` fits the builder whichever name is asked for.
    const { title, description, scene, seasons, rating }: SeriesPlan = SERIES[name];
    // The rating comes after the seasons here, unlike in the table, so the arguments can't simply
    // follow the order of the fields.
    return series(title, description, scene, seasons, rating);
  });
