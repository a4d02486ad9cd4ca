/*
 * Creates the fighters of both promotions once, when the module loads, and gives access to them
 * and their image addresses. The headliners fill the top ranks of two weight classes, and invented
 * names fill the remaining places. Name, record and images follow from the id or the name, so a
 * restart brings back the same people. Other modules compare these objects by identity, so they
 * should be shared rather than copied.
 */
import { FighterMediaTypes } from '@/api/fight/enumerations';
import { imageUrl } from '../images/imageUrl';
import { createRandom } from '../random';
import { NORTH, type Promotion, SOUTH } from './promotions';

export interface RosterFighter {
  /** The platform's id. */
  id: number;
  /** The id at the statistics feed. Videos and fight cards use it with the prefix "fm". */
  feedId: string;
  name: string;
  firstName: string;
  lastName: string;
  nickname?: string;
  isWoman: boolean;
  /** Appears in the catalogue's fight nights. */
  isHeadliner: boolean;
  category: string;
  /** In pounds. */
  weight: number;
  /** The place in the weight class; the champion has 0. */
  rank: number;
  record: { wins: number; losses: number; draws: number };
}

/** The weight limit of each class, in pounds. */
const WEIGHT_CLASSES = {
  LIGHTWEIGHT: 155,
  WOMENS_FLW: 125,
  FLYWEIGHT: 125,
  BANTAMWEIGHT: 135,
  FEATHERWEIGHT: 145,
  WELTERWEIGHT: 170,
  MIDDLEWEIGHT: 185,
  LIGHT_HEAVYWEIGHT: 205,
  HEAVYWEIGHT: 255,
  WOMENS_SW: 115,
  WOMENS_BW: 135,
  WOMENS_FTW: 145,
};
/**
 * The prelims in bouts.ts reach up to place 11, so a smaller class would lose some of those bouts.
 */
const CLASS_SIZE = 12;

const words = (text: string) => text.split(/\s+/);
const MEN = words(`Aldo Bastian Corvin Dov Emeka Florin Goran Hale Idris Joren Kasimir Lev Mateo
  Nuno Oren Pavo Quill Rasmus Soren Tomas Ugo Viktor Wim Yusuf Zoltan Kenji Malik Anselm Teo`);
const WOMEN = words(`Alba Brisa Carys Dalia Edda Freya Greta Hana Imke Jorun Kaia Liv Mirel Noor
  Odile Pia Runa Saskia Thea Una Vesna Yara Zofia`);
/** More than a page of names start with A, and none with X. */
const SURNAME_STARTS = words(`Ald Arn Ash Av Ang Bar Brek Cald Dun Eld Falk Gar Hol Isk Jar Kel Lom
  Mor Nar Osk Pel Quar Rav Sten Tor Ulm Var Wend Yar Zel`);
const SURNAME_ENDS = words('ovar etti wick ano strom eda mont');
/**
 * Split at commas rather than by words(), since many nicknames contain spaces. The pattern also
 * swallows the line breaks.
 */
const NICKNAMES = `the Anvil,Night Shift,the Ferryman,Low Tide,Short Notice,the Plumber,Gravel,
  the Metronome,Second Wind,Bad Weather,the Librarian,Overtime,Flint,the Landlord,Last Orders,
  the Wasp,Cold Start,the Surveyor,Northpaw,Small Print,the Crane,Rush Hour,Black Ice`.split(
  /,\s*/,
);

/** With list lengths that share no factor, no two indexes give the same combination. */
const cycle = (list: string[], index: number) => list[index % list.length] ?? '';

/**
 * Different strides through the lists keep neighbours from sharing names. Index 25 gives "Ulm" +
 * "strom", the first name Rasmus and the nickname "the Librarian". Every third index has no
 * nickname.
 */
function inventName(index: number, isWoman: boolean) {
  const lastName = cycle(SURNAME_STARTS, index * 7) + cycle(SURNAME_ENDS, index);
  const nickname = index % 3 === 2 ? undefined : cycle(NICKNAMES, index * 5);
  return [`${cycle(isWoman ? WOMEN : MEN, index * 3)} ${lastName}`, nickname] as const;
}

function createRoster(promotion: Promotion, firstId: number): RosterFighter[] {
  const headliners: Record<string, Promotion['men']> = {
    LIGHTWEIGHT: promotion.men,
    WOMENS_FLW: promotion.women,
  };
  return Object.entries(WEIGHT_CLASSES).flatMap(([category, weight], classIndex) =>
    Array.from({ length: CLASS_SIZE }, (_, rank) => {
      // Ids run through the classes in the order of WEIGHT_CLASSES: the northern Flyweight
      // champion is 1 + 2 * 12 + 0 = 25. A class inserted before others would shift their ids and,
      // with them, the invented names and the images.
      const id = firstId + classIndex * CLASS_SIZE + rank;
      const isWoman = category.startsWith('WOMENS');
      // Undefined beyond the end of the list: the four southern women take ranks 0 to 3, and the
      // places from 4 on get invented names.
      const headliner = headliners[category]?.[rank];
      const [name, nickname] = headliner ?? inventName(id, isWoman);
      // Only the first two words are kept, so a double surname needs its hyphen.
      const [firstName = '', lastName = ''] = words(name);
      // Seeded with the name, so a record doesn't change between starts. Lower places get fewer
      // wins and more losses: place 5 has 4 wins less than the same draw would give a champion.
      const { between } = createRandom(`${name} record`);
      return {
        id,
        feedId: String(id + 7000),
        name,
        firstName,
        lastName,
        nickname,
        isWoman,
        isHeadliner: Boolean(headliner),
        category,
        weight,
        rank,
        record: {
          wins: Math.round(between(18, 27) - rank * 0.8),
          losses: Math.round(between(3, 5) + rank * 0.3),
          draws: between(0, 1) < 0.2 ? 1 : 0,
        },
      };
    }),
  );
}

const northRoster = createRoster(NORTH, 1);
/**
 * The twelve classes use ids 1 to 144 in the north, so starting at 501 keeps the two rosters
 * apart. The feed ids, 7000 higher, don't overlap either.
 */
const southRoster = createRoster(SOUTH, 501);

/** All fighters of a promotion, by weight class and then by rank. */
export const getRoster = (promotion: Promotion) =>
  promotion === SOUTH ? southRoster : northRoster;

/**
 * Throws instead of returning undefined, so a fight card that names an unknown fighter fails at
 * once.
 */
export function getFighterByName(promotion: Promotion, name: string) {
  const fighter = getRoster(promotion).find(candidate => candidate.name === name);
  if (!fighter) throw new Error(`${name} is not on the roster of ${promotion.name}`);
  return fighter;
}

/**
 * The portrait and both corner pictures share this seed and differ only in the kind of image
 * requested.
 */
const getImageSeed = ({ id, isWoman }: RosterFighter) => `${isWoman ? 'woman' : 'man'}-${id}`;

export const getPortraitUrl = (origin: string, fighter: RosterFighter) =>
  imageUrl(origin, 'fighter', getImageSeed(fighter));

export const getGallery = (origin: string, fighter: RosterFighter) => [
  { mediaType: FighterMediaTypes.PROFILE_PHOTO, imgUrl: getPortraitUrl(origin, fighter) },
  {
    mediaType: FighterMediaTypes.RED_CORNER,
    imgUrl: imageUrl(origin, 'redCorner', getImageSeed(fighter)),
  },
  {
    mediaType: FighterMediaTypes.BLUE_CORNER,
    imgUrl: imageUrl(origin, 'blueCorner', getImageSeed(fighter)),
  },
];
