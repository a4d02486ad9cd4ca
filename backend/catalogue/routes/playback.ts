import { getOrigin } from '../../getOrigin';
import { films } from '../../media/titles';
import type { CatalogueRoutes } from './types';

interface ById {
  Params: { id: string };
}

/** Stream info endpoints. Every title plays one of the two films or the live channel. */
export const playback: CatalogueRoutes = () => ({
  v2(api) {
    for (const kind of ['vod', 'event']) {
      api.get<ById>(`/stream/${kind}/:id`, async request => ({
        playerUrlCallback: `${getOrigin(request)}/playback/${kind}/${request.params.id}?for=player`,
      }));
    }
  },

  root(app) {
    app.get<ById>('/playback/vod/:id', async request => {
      const id = Number(request.params.id);
      const film = films.find(it => it.id === id) ?? films[id % films.length];
      const folder = `${getOrigin(request)}/media/films/${film?.folder}`;
      const hasSubtitles = film?.folder === 'long-light';
      return {
        hls: [
          {
            url: `${folder}/master.m3u8`,
            subtitles: hasSubtitles
              ? ['en', 'es'].map(language => ({
                  language,
                  format: 'vtt',
                  url: `${folder}/subtitles/${language}.vtt`,
                }))
              : [],
          },
        ],
        annotations: {
          ...(hasSubtitles && { titles: `${folder}/chapters.vtt` }),
          thumbnails: `${folder}/thumbnails.vtt`,
        },
      };
    });
    app.get<ById>('/playback/event/:id', async request => ({
      eventId: Number(request.params.id),
      // The app appends an "&" parameter to the URL.
      hlsUrl: `${getOrigin(request)}/media/live/channel/index.m3u8?from=${request.params.id}`,
    }));
  },
});
