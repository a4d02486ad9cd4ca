/*
 * Registers the routes for recorded and for live video. Films are static files, apart from their
 * thumbnail index, which is rewritten to fit the origin of the request. The channel and the sports
 * share `serveLive`: a recording is read once at registration, and playlists and segments are then
 * worked out from the clock and the segment number, with no state kept between requests.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import serveFiles from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { ApiError } from '../apiError';
import type { Domain } from '../domain';
import { getOrigin } from '../getOrigin';
import { openChannel, SPORT_SEGMENTS } from './channel';
import { films } from './titles';

const FILES = join(__dirname, 'files');
const PLAYLIST_TYPE = 'application/vnd.apple.mpegurl';
const CHANNEL_DVR_MINUTES = 5;
/** Long enough to keep a match's earlier goals within reach. */
const SPORT_DVR_MINUTES = 20;

/** Serves the films as files, and assembles the live channel per request. */
export const media: Domain = () => ({
  root(app) {
    app.register(serveFiles, {
      root: FILES,
      prefix: '/media/films/',
      decorateReply: false,
      setHeaders(reply, path) {
        if (path.endsWith('.m3u8')) reply.header('content-type', PLAYLIST_TYPE);
        if (path.endsWith('.m4s')) reply.header('content-type', 'video/mp4');
      },
    });

    // The app uses a preview's URL as it is, so the URL must be absolute.
    app.get<{ Params: { film: string } }>(
      '/media/films/:film/thumbnails.vtt',
      async (request, reply) => {
        const { film } = request.params;
        // Just the folders listed in `films` get as far as the file path below.
        if (!films.some(({ folder }) => folder === film)) {
          throw new ApiError(404, 'NOT_FOUND', `There is no film ${film}`);
        }
        const cues = await readFile(join(FILES, film, 'thumbnails.vtt'), 'utf8');
        reply.type('text/vtt');
        // Matches at the start of a line, and covers both `preview-01.jpg` and the sprite's
        // `previews.jpg#xywh=…`.
        return cues.replace(/^preview/gm, `${getOrigin(request)}/media/films/${film}/preview`);
      },
    );

    serveLive(app, 'channel', openChannel(), CHANNEL_DVR_MINUTES);
    // The keys of SPORT_SEGMENTS become part of the URL, as in `/media/live/golf/index.m3u8`.
    for (const [sport, segments] of Object.entries(SPORT_SEGMENTS)) {
      serveLive(app, sport, openChannel(segments), SPORT_DVR_MINUTES);
    }
  },
});

function serveLive(
  app: FastifyInstance,
  name: string,
  channel: ReturnType<typeof openChannel>,
  dvrMinutes: number,
) {
  app.get(`/media/live/${name}/index.m3u8`, async (_request, reply) => {
    // The playlist moves on every four seconds, so a stored copy would hold the player back.
    reply.type(PLAYLIST_TYPE).header('cache-control', 'no-cache');
    return channel.playlist(Date.now(), dvrMinutes);
  });
  app.get(`/media/live/${name}/init.mp4`, async (_request, reply) => {
    reply.type('video/mp4');
    return channel.header;
  });
  app.get<{ Params: { number: string } }>(
    `/media/live/${name}/:number.m4s`,
    async ({ params }, reply) => {
      // Text that is no number becomes NaN, finds no recorded segment and so ends in the 404.
      const segment = channel.segment(Number(params.number));
      if (!segment) throw new ApiError(404, 'NOT_FOUND', 'The channel has no such segment');
      // A segment number stands for the same bytes as long as the recording is unchanged, so it
      // may be cached.
      reply.type('video/mp4').header('cache-control', 'public, max-age=3600');
      return segment;
    },
  );
}
