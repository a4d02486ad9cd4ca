/*
 * Builds the channel names for live updates and pairs them with the handlers that process their
 * messages. A name is composed from the realm, the environment, a topic and sometimes an id. The
 * plain functions return just the name, for callers that bring their own handler, and the variants
 * with handlers return a map that is ready for subscribing.
 */
import { apiConfig } from '@/config/api';
import { settings } from '@/config/settings';
import type { ChannelHandlerMap, MessageHandler } from '@/services/realtime';
import { getEnvironment } from '@/store/environment/selectors';
import type { ValueOf } from '@/utils/valueOf';
import { WebSocketHandlers } from './handlers';

const { subscribeKey, vcidSubscribeKey, annotationsSubscribeKey } = settings.realtime;
export const pubnubConfig = { subscribeKey };
/** For the viewer-id watermark. */
export const pubnubVCIDConfig = { subscribeKey: vcidSubscribeKey };
export const pubnubLiveAnnotationsConfig = { subscribeKey: annotationsSubscribeKey };

/**
 * These values become part of the channel names, so changing one means listening to a different
 * channel.
 */
export const WebSocketManagerTopic = {
  BASKETBALL_LIVE_STATS: 'basketball_live_stats',
  EPG_NOW_PLAYING: 'epg_now_playing',
  EVENTS_LIVE: 'events_live',
  EVENTS_NOT_LIVE: 'events_not_live',
  GOLF_LIVE_STATS: 'golf_live_stats',
  LIVE_STATS: 'live_stats',
  MMA_LIVE_STATS: 'mma_live_stats',
  PIN_LOGIN: 'pinLogin',
  VCID: 'vcid',
} as const;
type Topic = ValueOf<typeof WebSocketManagerTopic>;
type Id = number | string;

/** Unlisted environments use the production channels. */
const shortNames: Record<string, string | undefined> = {
  production: 'prod',
  staging: 'stag',
  development: 'dev',
};

/**
 * Realm vlk.sandbox, environment stag and topic epg_now_playing give
 * vlk.sandbox_stag_epg_now_playing. A falsy id, such as 0 or an empty string, adds no suffix.
 */
export const getPubnubChannelName = (
  { realm, environment }: { realm: string; environment?: string },
  topic: Topic,
  id?: Id,
) => [realm, environment || 'prod', topic, ...(id ? [id] : [])].join('_');

/**
 * The environment is read on each call, so a name must be requested again after a switch; one
 * obtained earlier still points to the old environment.
 */
const name = (topic: Topic, id?: Id) =>
  getPubnubChannelName(
    { realm: apiConfig.realm, environment: shortNames[getEnvironment()] },
    topic,
    id,
  );

const withHandler = (channel: string, handler: MessageHandler): ChannelHandlerMap => ({
  [channel]: { handler },
});

const {
  createBasketballMessageHandler,
  createEPGMessageHandler,
  createGolfMessageHandler,
  createLiveMessageHandler,
} = WebSocketHandlers;
const topics = WebSocketManagerTopic;

/** Channel names and handler maps for the current API environment. */
export const pubnubChannels = {
  epg: () => name(topics.EPG_NOW_PLAYING),
  epgWithHandlers: () => withHandler(pubnubChannels.epg(), createEPGMessageHandler()),
  // Both channels get the same handler, because the live flag in the message, not the channel,
  // decides whether an event is added or removed.
  liveWithHandlers: () => ({
    ...withHandler(name(topics.EVENTS_LIVE), createLiveMessageHandler()),
    ...withHandler(name(topics.EVENTS_NOT_LIVE), createLiveMessageHandler()),
  }),
  basketballMatchUp: (gameId: Id) => name(topics.BASKETBALL_LIVE_STATS, gameId),
  // One id goes into both the channel name and the handler, which keeps the updates tied to the
  // game that was subscribed to.
  basketballMatchUpWithHandlers: (gameId: Id) =>
    withHandler(
      pubnubChannels.basketballMatchUp(gameId),
      createBasketballMessageHandler({ gameId }),
    ),
  golfLeaderboard: (tournamentExid: Id) => name(topics.GOLF_LIVE_STATS, tournamentExid),
  golfLeaderboardWithHandlers: (tournamentExid: string) =>
    withHandler(
      pubnubChannels.golfLeaderboard(tournamentExid),
      createGolfMessageHandler({ tournamentExid }),
    ),
  /** Football statistics. */
  liveStat: () => name(topics.LIVE_STATS),
  mmaLiveStat: () => name(topics.MMA_LIVE_STATS),
  vcid: () => name(topics.VCID),
};
