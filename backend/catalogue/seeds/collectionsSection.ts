/*
 * Adds one section whose single row holds a playlist of 1000 videos, a series of 30 seasons and a
 * playlist with no videos. Both long lists are generated by counting, with templates translated
 * before their numbers are filled in.
 */
import type { CatalogueBuilder } from '../builder/builder';
import type { Episode } from '../builder/content';
import { fill } from '../translate';

/**
 * The number of stops must divide 1000: a sixth would give 166 whole laps and only 996 days.
 */
const STOPS = [
  ['The Harbour', 'sea'],
  ['The Pass', 'mountains'],
  ['The Old Town', 'city'],
  ['The Pines', 'forest'],
  ['The Dunes', 'desert'],
] as const;

const range = (length: number) => Array.from({ length }, (_, index) => index + 1);

/** A playlist and a series that are long enough to page, and an empty playlist. */
export function addCollectionsSection(builder: CatalogueBuilder) {
  const { vod, playlist, series, row, section, translate } = builder;
  const days = range(1000 / STOPS.length).flatMap(lap =>
    STOPS.map(([place, scene], index) => {
      // Days run on across laps: lap 2, index 0 is day 6, and lap 200, index 4 is day 1000.
      const day = (lap - 1) * STOPS.length + index + 1;
      const title = fill(translate('Day {day}: {place}'), { day, place: translate(place) });
      const diary = translate(
        'The diary of day {day}: the road, the weather, and the people we met.',
      );
      // Lengths cycle from 4 to 12 minutes.
      return vod(title, fill(diary, { day }), scene, 4 + (day % 9));
    }),
  );
  // The first season has 30 episodes, the other 29 have three.
  const seasons = range(30).map(season =>
    range(season === 1 ? 30 : 3).map(
      (episode): Episode => [
        fill(translate('Year {season}, Week {episode}'), { season, episode }),
        'The news from the quay.',
        22,
      ],
    ),
  );

  section('collections', {
    rows: [
      row('Long and short', 'PLAYLISTS', [
        playlist('A Thousand Days', 'Around the coast on foot, one day at a time.', 'sea', days),
        series('Quayside', 'Thirty years of one street by the water.', 'city', seasons),
        playlist('Nothing Yet', 'Its first video is still being cut.', 'stage', []),
      ]),
    ],
  });
}
