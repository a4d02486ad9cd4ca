/*
 * Starts from Ostrel's catalogue and rebuilds its home page so that one row of each kind comes
 * first. It then adds an "odd" section with awkward titles, progress values and access levels, and
 * the player and collections sections. Ostrel has to be seeded first, because its home rows are
 * read back and reused.
 */
import type { CatalogueBuilder } from '../builder/builder';
import type { Row } from '../model';
import { addCollectionsSection } from './collectionsSection';
import { ostrel } from './ostrel';
import { addPlayerSection } from './playerSection';

/** Ostrel's content with every kind of row at the top, and sections of edge cases. */
export function sandbox(builder: CatalogueBuilder) {
  ostrel(builder);
  const { vod, row, hero, section, sectionLink, catalogue } = builder;
  const rows = catalogue.sections.get('home')?.rows ?? [];
  // A set keeps the order of first appearance, so the samples follow the order of the original
  // page.
  const kinds = new Set(rows.map(getRowKind));
  // Takes the first row of each kind. From rows A1, A2, B1 it picks A1 and B1, and A2 comes after
  // the links further down. That later filter compares objects, so these must be the same rows and
  // not copies.
  const samples = [...kinds].flatMap(kind => rows.find(it => getRowKind(it) === kind) ?? []);
  section('home', {
    hasShortcuts: true,
    heroes: [
      hero({
        title: 'Try it first',
        description: 'Everything here is new, and some of it will not stay.',
        scene: 'forest',
        alignmentHorizontal: 'RIGHT',
        alignmentVertical: 'TOP',
        textAlignment: 'RIGHT',
        tagline: 'New',
        primaryButton: builder.open('odd', 'Odd things'),
        secondaryButton: builder.open('player', 'Player'),
      }),
    ],
    rows: [
      ...samples,
      row('Try it', 'SECTION_LINK', [
        sectionLink('odd', 'Odd things', 'stage'),
        sectionLink('player', 'Player', 'sea'),
        sectionLink('collections', 'Long lists', 'mountains'),
      ]),
      ...rows.filter(it => !samples.includes(it)),
    ],
  });

  // Title and description are removed on a copy, as `vod` is called with strings for both.
  const untitled = { ...vod('', '', 'sea', 3), title: undefined, description: undefined };
  const oneWord = vod(
    'Donaudampfschifffahrtsgesellschaftskapitänskajüte',
    'A title that does not break.',
    'sea',
    4,
    { type: 'VOD_VIDEO' },
  );
  // `$&` stands for the matched text in a JavaScript replacement string, so this title shows if a
  // replacement treats it as a pattern.
  const markup = vod('<b>Bold</b> & “quoted” $& 100%', 'Nothing of this is markup.', 'city', 5);
  const done = vod('Watched to the last second', 'Its progress equals its length.', 'forest', 6, {
    duration: 360,
    watchProgress: 360,
  });
  // Six minutes are 360 seconds, and 420 puts the progress a full minute past the end.
  const beyond = vod(
    'Watched beyond its end',
    'Its progress is more than its length.',
    'forest',
    6,
    { duration: 360, watchProgress: 420 },
  );
  const future = vod('No access level', 'An app has to decide what that means.', 'desert', 7, {
    accessLevel: undefined,
  });
  // The rows below slice this by position: `untitled` must stay first and `oneWord` second, or
  // "Just one" shows another item.
  const odd = [untitled, oneWord, markup, done, beyond, future];

  section('odd', {
    rows: [
      row('Advertisement', 'AD_SOURCE', []),
      row('Odd things', 'VOD_VIDEO', odd),
      row('', 'VOD_VIDEO', odd.slice(1)),
      row('Just one', 'VOD_VIDEO', odd.slice(1, 2)),
      row('A list that moves', 'DYNAMIC_WATCHLIST', odd.slice(2)),
    ],
  });

  addPlayerSection(builder);
  addCollectionsSection(builder);
}

/** Rows with the same kind render the same way. */
const getRowKind = ({ type, rowTypeData }: Row) =>
  [type, rowTypeData.rowType, rowTypeData.rowCount, rowTypeData.displayPosters].join(' ');
