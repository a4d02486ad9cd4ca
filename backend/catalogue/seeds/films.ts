/*
 * Holds the shared film table and adds it to a realm's catalogue. Each row becomes one video, in
 * table order, and the row's position also decides its resolution and access limits. The caller
 * gets back a small library with the whole list and a lookup by genre, both of which hand out the
 * items that were added, without creating new ones.
 */
import type { ContentItem } from '@/api/contentModel';
import type { ImageKind } from '../../images/kinds';
import type { CatalogueBuilder } from '../builder/builder';

/**
 * The third and the last field can hold the same word with different meanings. Signal Fires has
 * the image “drama” but the genre “thriller”, so a lookup for drama films does not return it.
 */
type Film = readonly [string, string, ImageKind, number, string];

/** Title, description, image, minutes, genre. The first two have real media. */
const FILMS: readonly Film[] = [
  [
    'The Long Light',
    'Eleven mornings on one ridge, and the minute of sun that all of them waited for.',
    'mountains',
    94,
    'documentary',
  ],
  [
    'Signal Fires',
    'A harbour town, one night, and two people who each saw a different light.',
    'drama',
    108,
    'thriller',
  ],
  [
    'The Lock-Keeper of Orrin',
    'She was meant to inherit the gates. She wanted what lay beyond them.',
    'sea',
    101,
    'drama',
  ],
  [
    'Paper Tides',
    'Every spring a printer finds a letter in the canal. This year it is addressed to him.',
    'city',
    97,
    'mystery',
  ],
  [
    'A Horse Called Thursday',
    'Two sisters, one debt, and four hundred miles of salt flat.',
    'desert',
    112,
    'western',
  ],
  [
    'Nine Winters at Station Vey',
    'The weather reports kept coming. The man who sent them had left in March.',
    'mountains',
    104,
    'thriller',
  ],
  [
    'What the Mapmaker Left Out',
    'A valley is to be flooded, and it is not on any map. He drew them all.',
    'forest',
    118,
    'drama',
  ],
  [
    'The Second Understudy',
    'On opening night she is three fevers away from the lead.',
    'stage',
    89,
    'comedy',
  ],
  [
    'Low Season',
    'A seaside hotel, eleven empty rooms and a guest who will not check out.',
    'sea',
    92,
    'comedy',
  ],
  [
    'Thirteen Steps to the Roof',
    'A lift engineer, a blackout, and the neighbours he has never met.',
    'city',
    86,
    'comedy',
  ],
  ['An Honest Forgery', 'The painting is false. The signature is hers.', 'drama', 109, 'thriller'],
  [
    'The Orchard Ledger',
    'Four brothers, one harvest, and a sum that has never added up.',
    'forest',
    121,
    'drama',
  ],
  [
    'Salt in the Radio',
    'A pirate station broadcasts from a trawler until somebody answers.',
    'sea',
    99,
    'drama',
  ],
  [
    'The Extraordinary and Mostly True Account of the Three Brothers Who Rowed Home from the Edge of the Map',
    'They left with one oar each. It got worse from there.',
    'sea',
    134,
    'adventure',
  ],
  [
    'ليالي المرفأ القديم',
    'ثلاثة أصدقاء يعودون إلى المرفأ الذي تركوه قبل عشرين عامًا، وليلة واحدة لا تكفي.',
    'city',
    103,
    'drama',
  ],
  [
    'Red Dust, Green Door',
    'The last shop before the desert sells only one thing: directions.',
    'desert',
    95,
    'western',
  ],
  [
    'The Cloud Appraiser',
    'He puts a price on the weather. Then it stops raining.',
    'mountains',
    98,
    'adventure',
  ],
  [
    'Encore for a Locksmith',
    'He opened every safe in the theatre. Only one was supposed to be empty.',
    'stage',
    106,
    'thriller',
  ],
  [
    'Half a Mile of Summer',
    'Three children, one creek, and the dam that is coming in September.',
    'forest',
    88,
    'family',
  ],
  [
    'Tomorrow Is a Tuesday',
    'The newsreader reads tomorrow’s headlines. Nobody notices but the intern.',
    'news',
    91,
    'mystery',
  ],
  [
    'Forty Winters of Wool',
    'One valley, nine thousand sheep, and the last shepherd’s first holiday.',
    'mountains',
    84,
    'documentary',
  ],
  [
    'The Bridge That Hums',
    'When the wind is right it plays a chord. Engineers hate it. Nobody else does.',
    'city',
    76,
    'documentary',
  ],
  [
    'Two Tickets to Nowhere Else',
    'They swap trains, then lives, then hats.',
    'city',
    102,
    'comedy',
  ],
  [
    'The Sandglass Robbery',
    'They have one hour. It is the hourglass that they came for.',
    'desert',
    99,
    'adventure',
  ],
  [
    'A Dog for the Lighthouse',
    'The job advert asked for a keeper. It did not ask for two.',
    'sea',
    87,
    'family',
  ],
  [
    'Marigold and the Cloud Machine',
    'She built it to water the tomatoes. It has other ideas.',
    'forest',
    81,
    'family',
  ],
  [
    'The Widow of Platform Two',
    'Every evening she meets the 18:40. Tonight somebody gets off.',
    'drama',
    111,
    'mystery',
  ],
  [
    'Who Rang the Harbour Bell?',
    'It has no rope, no clapper, and a witness who is nine.',
    'sea',
    93,
    'mystery',
  ],
  [
    'The Preacher’s Other Boots',
    'He walks into town at noon. His footprints leave at dawn.',
    'desert',
    104,
    'western',
  ],
  [
    'Over the Glass Pass',
    'A piano has to cross the mountains before the thaw.',
    'mountains',
    116,
    'adventure',
  ],
];

/**
 * What a seed keeps after adding the films, so that it can fill rows and playlists without knowing
 * the table.
 */
export interface FilmLibrary {
  /**
   * In table order, whatever the genre.
   */
  all: ContentItem[];
  /**
   * Compares the genre exactly, including case. An unknown genre gives an empty list, not an
   * error, so a misspelt one shows up as an empty row.
   */
  of: (genre: string) => ContentItem[];
}

/** Call this first, so that the films have the same ids in every realm. */
export function addFilms({ vod, geoblocked }: CatalogueBuilder): FilmLibrary {
  // The rules go by position, so inserting or moving a row shifts them for every film after it.
  // Every third film from index 0 gets the higher resolution. Indexes 4, 10, 16, 22 and 28 ask for
  // sign-in; none of these divides by three, so no film has both. Index 12, Salt in the Radio, is
  // the one with a regional block. A condition that fails spreads false, which adds no keys.
  const films = FILMS.map(([title, description, scene, minutes, genre], index) => ({
    genre,
    item: vod(title, description, scene, minutes, {
      tags: ['film', genre],
      maxHeight: index % 3 === 0 ? 2160 : 1080,
      ...(index % 6 === 4 && { accessLevel: 'GRANTED_ON_SIGN_IN' }),
      ...(index === 12 && geoblocked('TeleMarisma')),
    }),
  }));
  // The genre was kept beside each item only for the lookup; the wrapper is dropped here and
  // callers see plain content items.
  return {
    all: films.map(({ item }) => item),
    // Filters again on each call and returns a new array, so a caller may reorder its list without
    // touching another's. The items inside are shared.
    of: wanted => films.filter(({ genre }) => genre === wanted).map(({ item }) => item),
  };
}
