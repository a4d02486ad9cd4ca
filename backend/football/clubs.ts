import { LEAGUE } from '../catalogue/seeds/football';
import type { Club as CatalogueClub } from '../catalogue/seeds/matches';
import { pickCrestDesign } from '../images/crests';
import { createRandom } from '../random';

export interface Player {
  id: number;
  name: { first: string; last: string };
  shirtNumber: number;
  position: string;
  /** 1 to 11 in the formation; higher on the bench. */
  place: number;
}

export interface Club extends CatalogueClub {
  id: number;
  shortName: string;
  stadium: string;
  colour: string;
  formation: string;
  manager: string;
  squad: Player[];
}

const words = (text: string) => text.split(' ');
const FIRST_NAMES = words(
  'Ada Bryn Carys Dana Edda Freya Greta Hana Imke Jorun Kaia Lene Mirel Noor Oda Pia Runa Signe Tove Una Vera Wren Yara',
);
const STEMS = words(
  'Ash Bel Cor Dun Eld Far Gal Hol Ing Jes Kel Lor Mal Nor Os Pen Quen Rad Sel Thal Ul Var Wen Yar Zel Brin Cad Dray Fen',
);
const ENDINGS = words('by ford ano wick ström ley ova mont etti dale sen acre ier');
/** The players whom the catalogue's interviews name in full. */
const KNOWN_FIRST_NAMES: Record<string, string> = { Maren: 'Ilse', Quist: 'Nia' };
const FORMATIONS = ['433', '4231', '442', '352', '4141', '343', '4411'];

const SQUAD_SIZE = 18;
/** The places of the four players whom the catalogue's descriptions name. */
const STAR_PLACES = [9, 10, 7, 11];
/** Too dark to show on the app's background, so such a club uses its crest's second colour. */
const BLACK = '#17171c';

/** The lists' lengths have no common factor, so the numbers that the league uses give no name twice. */
export const inventName = (number: number) => ({
  first: FIRST_NAMES[(number * 7) % FIRST_NAMES.length] ?? '',
  last: `${STEMS[number % STEMS.length]}${ENDINGS[number % ENDINGS.length]}`,
});

export const getFullName = ({ first, last }: Player['name']) => `${first} ${last}`;

function getPosition(place: number, formation: string) {
  if (place === 1) return 'GOALKEEPER';
  if (place > 11) return 'SUBSTITUTE';
  if ((formation.startsWith('3') ? [4, 5, 6] : [2, 3, 5, 6]).includes(place)) return 'DEFENDER';
  return place === 9 || place === 10 ? 'STRIKER' : 'MIDFIELDER';
}

function createClub(club: CatalogueClub, index: number): Club {
  const id = index + 1;
  const formation = FORMATIONS[index % FORMATIONS.length] ?? '442';
  const [main, second] = pickCrestDesign(createRandom(club.name)).colours;
  const squad = Array.from({ length: SQUAD_SIZE }, (_, at): Player => {
    const place = at + 1;
    const invented = inventName(index * SQUAD_SIZE + at);
    const last = club.players[STAR_PLACES.indexOf(place)] ?? invented.last;
    return {
      id: id * 100 + place,
      name: { first: KNOWN_FIRST_NAMES[last] ?? invented.first, last },
      shirtNumber: place > 11 ? place * 2 - 12 + (index % 2) : place,
      position: getPosition(place, formation),
      place,
    };
  });
  return {
    ...club,
    id,
    shortName: club.name.slice(0, 3).toUpperCase(),
    stadium: club.ground.replace(/^the/, 'The'),
    colour: main === BLACK ? second : main,
    formation,
    manager: getFullName(inventName(300 + index)),
    squad,
  };
}

/** The clubs of the football realm's catalogue. The first is every user's club. */
export const CLUBS = LEAGUE.clubs.map(createClub);
export const isUsersClub = (club: Club) => club === CLUBS[0];

export function getPlayer(club: Club, place: number) {
  const player = club.squad[place - 1];
  if (!player) throw new Error(`${club.name} has no player in place ${place}`);
  return player;
}
