/*
 * Builds a catalogue by running the whole Ostrel editor first, then adding one more section and a
 * row on that home which links to it. The rows of the new section draw on one short list of videos
 * with unusual titles, lengths or access levels.
 */
import type { Editor } from '../editor';
import { ostrel } from './ostrel';

/** The home of Ostrel, and a section with all that is out of the ordinary. */
export function sandbox(editor: Editor) {
  ostrel(editor);
  const { vod, row, section, sectionLink, catalogue } = editor;
  const home = catalogue.sections.get('home');
  // Without a section named home the row is skipped, and the odd section is still added. The fixed
  // exid follows the spread, so it wins over one that comes from row.
  home?.rows.push({
    ...row('Try it', 'SECTION_LINK', [sectionLink('odd', 'Odd things', 'stage')]),
    exid: 'home-odd',
  });

  // The spread makes a copy, so the object that vod returned keeps its own title and description.
  const untitled = { ...vod('', '', 'sea', 3), title: undefined, description: undefined };
  const oneWord = vod(
    'Donaudampfschifffahrtsgesellschaftskapitänskajüte',
    'A title that does not break.',
    'sea',
    4,
  );
  const markup = vod('<b>Bold</b> & “quoted” $& 100%', 'Nothing of this is markup.', 'city', 5);
  const done = vod('Watched to the last second', 'Its progress equals its length.', 'forest', 6, {
    duration: 360,
    watchProgress: 360,
  });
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
  const odd = [untitled, oneWord, markup, done, beyond, future];

  // The slices shift the same list: slice(1) leaves out untitled, slice(1, 2) holds just oneWord,
  // and slice(2) starts at markup.
  section('odd', {
    rows: [
      row('Advertisement', 'AD_SOURCE', []),
      row('Odd things', 'VOD_VIDEO', odd),
      row('', 'VOD_VIDEO', odd.slice(1)),
      row('Just one', 'VOD_VIDEO', odd.slice(1, 2)),
      row('A list that moves', 'DYNAMIC_WATCHLIST', odd.slice(2)),
    ],
  });
}
