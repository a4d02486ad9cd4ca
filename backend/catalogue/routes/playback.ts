/*
 * Answers how an item is played. The stream endpoints check that the item exists and is granted to
 * the viewer, then return a player URL; the playback routes at the root return the streams
 * themselves, and the last route redirects to an ad tag. Videos and events share findItem and
 * streamEndpoint, with kind choosing the map to search.
 */
import type { FastifyRequest } from 'fastify';
import { ApiError } from '../../apiError';
import { getAnnotationSource } from '../../football/annotations';
import { getOrigin } from '../../getOrigin';
import type { Sport } from '../../media/channel';
import { mediaUrls } from '../../media/urls';
import { brands } from '../../realms/brands';
import { getRealm } from '../catalogueCache';
import { ADS } from '../playbackCases';
import { getPlayerUrl, getVodStreams } from '../streams';
import type { CatalogueRoutes } from './types';

interface ById {
  Params: { id: string };
  Querystring: { position?: string };
}

/**
 * A feed named here decides the sport before the realm's brand does.
 */
const SPORT_BY_FEED: Record<string, Sport> = { NBA: 'basketball', SMT: 'golf' };

/** The stream endpoints, the player URLs that they return, and the ad tag. */
export const playback: CatalogueRoutes = ({ getViewer }) => {
  function findItem(request: FastifyRequest<ById>, kind: 'vod' | 'event') {
    const { catalogue, personalise } = getViewer(request);
    const items = kind === 'vod' ? catalogue.vods : catalogue.events;
    const item = items.get(Number(request.params.id));
    // Gives undefined for an unknown id, so that the caller decides what that means.
    return item && personalise(item);
  }

  const streamEndpoint = (kind: 'vod' | 'event') => async (request: FastifyRequest<ById>) => {
    const item = findItem(request, kind);
    // Existence is checked first, so an unknown id gives 404 and a known but locked item 403.
    if (!item) throw new ApiError(404, 'NOT_FOUND', 'There is no such item');
    if (item.accessLevel !== 'GRANTED') throw new ApiError(403, 'FORBIDDEN', 'Access denied');
    return { playerUrlCallback: getPlayerUrl(getOrigin(request), kind, item) };
  };

  return {
    v2: api => void api.get<ById>('/stream/event/:id', streamEndpoint('event')),
    v3: api => void api.get<ById>('/stream/vod/:id', streamEndpoint('vod')),

    root(app) {
      app.get<ById>('/playback/vod/:id', async request => {
        // Still a string, so '0' is truthy and sends watchProgress 0; without a position the key
        // is absent.
        const { position } = request.query;
        return {
          ...getVodStreams(getOrigin(request), Number(request.params.id)),
          // The app lays this response over the item, so the player resumes in film time.
          ...(position && { watchProgress: Number(position) }),
        };
      });

      /** An event has no stream before its start. */
      app.get<ById>('/playback/event/:id', async request => {
        const {
          live,
          startDate = 0,
          stats,
          externalDataProvider,
        } = findItem(request, 'event') ?? {};
        const eventId = Number(request.params.id);
        // Live wins over the date, so an event that begins early gets its stream at once.
        if (!live && startDate > Date.now()) return { eventId };
        const origin = getOrigin(request);
        const annotations = stats && getAnnotationSource(origin, stats.id);
        // Annotations settle on football; otherwise the data feed decides, then the realm's brand.
        // With none of them, sport stays undefined and the general live stream is used.
        const sport = annotations
          ? 'football'
          : (SPORT_BY_FEED[externalDataProvider?.provider ?? ''] ??
            brands[getRealm(request)]?.sport);
        const hlsUrl = sport ? mediaUrls.liveSport(origin, sport) : mediaUrls.live(origin);
        return { eventId, hlsUrl, annotations };
      });

      app.get<{ Querystring: { video?: string } }>('/ads/tag', async (request, reply) =>
        reply.redirect(
          mediaUrls.adTag(getOrigin(request), ADS[request.query.video ?? ''] ?? 'empty'),
        ),
      );
    },
  };
};
