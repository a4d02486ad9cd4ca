/*
 * Fills a realm built around shared viewing: films and series first, then events and a channel,
 * then the home, browse and schedule sections that show them. Items that a row or button needs by
 * name are kept in variables; the live, upcoming and history rows take their lists from the
 * builder through callbacks.
 */
import type { CatalogueBuilder } from '../builder/builder';
import { addFilms } from './films';
import { addSeries } from './series';
import { SHOWS } from './shows';

/** Watch together, talk together. */
export function fenwick(builder: CatalogueBuilder) {
  const { vod, event, playlist, channel, row, hero, feature, section, schedule, watch } = builder;
  // Films come before anything else here, as addFilms asks, so that their ids match those of other
  // realms.
  const films = addFilms(builder);
  const series = addSeries(builder, 'twoLeftHands', 'nightKitchen', 'farStation');

  // This event is kept because the hero's button points at it. The others are reached through the
  // callback rows.
  const party = event(
    'Everybody watches “Low Season”',
    'Four thousand people, one hotel, and a chat that never checks out.',
    'sea',
    -0.5,
    { hours: 2 },
  );
  event('Ask the lighthouse keeper', 'Two hours of questions. He has time.', 'sea', -1, {
    hours: 3,
  });
  event('Guess the ending', 'We stop the film ten minutes early. You vote.', 'stage', 1.5);
  event('Karaoke for the shy', 'Cameras off, microphones on.', 'stage', 5, {
    accessLevel: 'GRANTED_ON_SIGN_IN',
  });
  event('Sunday soup, together', 'One pot each, one recipe for all.', 'city', 28);
  event(
    'The big pub quiz',
    'Forty questions. Looking it up is cheating, and we can hear you type.',
    'stage',
    52,
  );
  channel('Fenwick Lounge', 1, [SHOWS.longTable, SHOWS.quiz, SHOWS.kitchenShift]);

  const talk = [
    vod('Was it his brother?', 'Six viewers, one twist, no agreement.', 'stage', 31),
    vod('We watched the fog for an hour', 'And talked about everything else.', 'sea', 58),
    vod('The worst hat in cinema', 'You nominated ninety. Here is the final.', 'stage', 22),
    vod('Mothers explain the plot', 'None of them is wrong.', 'drama', 17),
    vod('Reading your letters aloud', 'Including the one in crayon.', 'drama', 26),
  ];
  // Four thrillers, then four comedies. A film has a single genre, so none can appear twice; the
  // comedies return as the same items in their own row.
  const twos = playlist('Better in company', 'Films that need somebody to hold on to.', 'drama', [
    ...films.of('thriller'),
    ...films.of('comedy'),
  ]);

  section('home', {
    heroes: [
      hero({
        title: 'All together now',
        description: 'Four thousand people, one hotel, and a chat that never checks out.',
        scene: 'sea',
        tagline: 'Live,Watch party',
        primaryButton: watch(party, 'Join in'),
      }),
    ],
    rows: [
      row('Parties on now', 'LIVE', ({ live }) => live),
      row('Save your seat', 'UPCOMING', ({ upcoming }) => upcoming),
      feature(twos, 'drama'),
      row('What you all said', 'VOD_VIDEO', talk),
      row('Carry on where you stopped', 'VOD_RESUME', ({ history }) => history),
      row('Series', 'PLAYLISTS', series, { playlistImageType: 'TITLE', hideMetadata: true }),
      row('Made you laugh', 'VOD_VIDEO', films.of('comedy')),
      row('For the whole family', 'VOD_VIDEO', films.of('family')),
    ],
  });
  section('browse', {
    rows: [row('Films', 'VOD_VIDEO', films.all), row('Series', 'PLAYLISTS', series)],
  });
  // The schedule is built last, after the events and the channel have been added.
  section('schedule', { rows: schedule() });
}
