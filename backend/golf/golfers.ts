/**
 * Describes a golfer and builds the tournament's field from lists of names by country. Each family
 * name yields one golfer, paired with a first name from the same country, and the countries are
 * then interleaved by a seed between 0 and 1. The resulting order stands for strength, and ids
 * count up from 7001 along it. The tournament seeds its scores with these ids and treats the first
 * three golfers as the featured group, so adding, removing or reordering names can change ids and
 * results.
 */
export interface Golfer {
  /**
   * A number in string form, given by position in the sorted field, so it isn't stable when the
   * names change.
   */
  id: string;
  firstName: string;
  lastName: string;
  /**
   * The subdivision is set for nations listed with two codes, such as GBR with ENG, and undefined
   * for the rest.
   */
  nationality: { countryCode: string; countryCodeSubdivision?: string };
}

/** The country (and subdivision), then its first names and its family names. */
const NAMES = [
  ['NOR', 'Eivind Sindre Torkel', 'Thorsen Halvard Brekkan Myrvoll Skogland Nesheim'],
  ['NGA', 'Tunde Emeka Dayo', 'Abara Okonedo Falade Nwachi'],
  [
    'IRL',
    'Cormac Fintan Odhran Ronan',
    'Quill Devaney Mulhare Tansey Garrihy Loughnane Keaveney Hanratty',
  ],
  [
    'USA',
    'Tanner Boone Wyatt Colby Reid Marcus Dalton',
    'Ashgrove Pruett Vandermolen Kessling Birchard Tolliver Renshaw Maddux Oakes Stroud Callender Whitlow Denning Farrow Lathrop Mabry Northcutt Ostrander Pell Rudd Sayre Thackery Upshaw Voss Winslett Yarrow Zeller Hatcher',
  ],
  [
    'GBR ENG',
    'Alfie Rupert Callum Joss Toby',
    'Fennimore Ackroyd Blythe Cattermole Dimmock Ellery Fairclough Garside Hebden Inchley Jessop Kettle Lumb Marchbank Nuttall Orpin',
  ],
  [
    'JPN',
    'Haruto Ren Sota Kaito',
    'Idemitsu-Grey Kurosaki Morishita Hanamura Tachibana Onodera Shirai Wakabe Fujino Amano',
  ],
  [
    'SWE',
    'Melker Arvid Nils',
    'Lindvall Sjöholm Ekdahl Rosander Tornqvist Hagelin Almgren Byström',
  ],
  [
    'GBR SCO',
    'Euan Lachlan Murdo',
    'Strachan Kinnaird Dalgleish Rennie Buchan Geddes Imrie Tulloch',
  ],
  [
    'ESP',
    'Iker Unai Gonzalo Bruno',
    'Valcárcel Otxoa Berrocal Ledesma Quiroga Sanchís Urrutia Montalbán',
  ],
  ['FRA', 'Bastien Loïc Émile', 'Duchemin Varenne Lacombe Thibaud Marchal Rocher Sauvage Perrault'],
  ['DNK', 'Asger Mads Villum', 'Kjeldgaard Bundgaard Thrane Lykke Vestby Holmgaard'],
  ['DEU', 'Jannik Til Lorenz', 'Achterberg Rehbein Wendland Kuhnert Seidler Brandhorst'],
  ['ITA', 'Elio Tommaso Nico', 'Bellandi Carraro Sartorio Venturi Malaspina Zanon'],
  ['ARG', 'Facundo Lautaro Ciro', 'Echagüe Irigoyen Salvatierra Bustos Olmedo'],
  ['THA', 'Anan Kiet Niran', 'Srisawat Boonmee Rattanakul Chaiyo Thongdee'],
  ['NLD', 'Joris Sem Teun', 'Veldkamp Hoekstra Zandvliet Terpstra Oudijk'],
  ['FIN', 'Eetu Veikko Onni', 'Rautio Kallas Niemelä Haavisto'],
  ['GBR', 'Emrys Iolo Gethin', 'Prosser Bevan Maddock Gwynne'],
  ['AUT', 'Florian Veit', 'Aigner Moosbrugger Pichl Zeilinger'],
  ['BEL', 'Wout Lander', 'Verhaegen Claessens Dewulf Maertens'],
  ['COL', 'Matías Jerónimo', 'Arboleda Cifuentes Zuluaga'],
] as const;

/**
 * The order of the countries matters: each one's first golfer has seed 0, and the stable sort
 * keeps those in list order. The first three countries therefore supply the featured group.
 */
const byCountry = NAMES.map(([codes, first, last]) => {
  // "GBR ENG" splits into both codes, while "NOR" leaves the subdivision undefined.
  const [countryCode = '', countryCodeSubdivision] = codes.split(' ');
  const firstNames = first.split(' ');
  // First names are reused in turn when a country has more family names: with three first names,
  // the fourth golfer gets the first one again. With six family names the seeds are 0, 0.17, 0.33
  // and so on.
  return last.split(' ').map((lastName, index) => ({
    firstName: firstNames[index % firstNames.length] ?? '',
    lastName,
    nationality: { countryCode, countryCodeSubdivision },
    // Spreads each country's golfers over the field, with its first one near the top.
    seed: index / last.split(' ').length,
  }));
});

/** The field, strongest first. */
export const GOLFERS: Golfer[] = byCountry
  .flat()
  .sort((a, b) => a.seed - b.seed)
  .map(({ seed: _, ...golfer }, index) => ({ ...golfer, id: String(7001 + index) }));
