/*
 * Translates the first word of a link's path into a route, with one table for Spanish and a
 * default one for other languages. `getRoutes` chooses the table, and the link parser then looks
 * the word up in it. A word that the chosen table lacks counts as an unknown route.
 */
import { Screens } from '@/config/screens';
import type { ValueOf } from '@/utils/valueOf';

/** The routes that run an action instead of opening a screen. */
export const DeepLinkAction = { LOGOUT: 'logout' } as const;

/** Maps the first word of a link's path to its route. */
export const DefaultRouteNames = {
  account: Screens.ACCOUNT,
  browse: Screens.BROWSE,
  epg: Screens.EPG,
  events: Screens.EVENTS,
  favourites: Screens.FAVOURITES,
  fighters: Screens.ATHLETES,
  history: Screens.HISTORY,
  home: Screens.HOME,
  live: Screens.LIVE,
  login: Screens.LOGIN,
  logout: DeepLinkAction.LOGOUT,
  news: Screens.NEWS,
  playlist: Screens.PLAYLIST,
  resetpwd: Screens.PASSWORD_RESET,
  schedule: Screens.SCHEDULE,
  search: Screens.SEARCH,
  season: Screens.SEASON,
  section: Screens.CUSTOM_SECTION,
  signup: Screens.REGISTER,
  video: Screens.VIDEO,
} as const;

/**
 * Taken from the values of the default table, so a new route there also needs an entry in
 * `RouteInfo` before the code compiles.
 */
export type RouteName = ValueOf<typeof DefaultRouteNames>;
export type RouteNames = Record<string, RouteName>;

/**
 * The default words are not merged in, so "home" is unknown here and "canales" leads to that
 * screen instead.
 */
export const SpanishRouteNames: RouteNames = {
  canales: Screens.HOME,
  cuenta: Screens.ACCOUNT,
  events: Screens.EVENTS,
  favourites: Screens.FAVOURITES,
  fighters: Screens.ATHLETES,
  guiacanales: Screens.EPG,
  historial: Screens.HISTORY,
  live: Screens.LIVE,
  login: Screens.LOGIN,
  news: Screens.NEWS,
  'on-demand': Screens.BROWSE,
  playlist: Screens.PLAYLIST,
  programacion: Screens.SCHEDULE,
  reestablecercontrasena: Screens.PASSWORD_RESET,
  search: Screens.SEARCH,
  season: Screens.SEASON,
  seccion: Screens.CUSTOM_SECTION,
  signup: Screens.REGISTER,
  video: Screens.VIDEO,
};

export const getRoutes = (language?: string): RouteNames =>
  language === 'es_ES' ? SpanishRouteNames : DefaultRouteNames;
