import { Screens } from '@/config/screens';
import { Analytics, type AnalyticsEventName, AnalyticsEvents } from '@/services/analytics';
import { NavigationState } from './NavigationState';

interface Events {
  CARD_CLICK: AnalyticsEventName;
  LOAD_MORE: AnalyticsEventName;
}

const { CarouselEvents, SearchEvents } = AnalyticsEvents;

const CAROUSEL: Events = {
  CARD_CLICK: CarouselEvents.CARD_CLICK,
  LOAD_MORE: CarouselEvents.PAGINATION_NEXT,
};

/** Full-screen lists have their own events; all other screens use the carousel's. */
const EVENTS_BY_SCREEN: Record<string, Events | undefined> = {
  [Screens.FAVOURITES]: AnalyticsEvents.FavoritesEvents,
  [Screens.HISTORY]: AnalyticsEvents.HistoryEvents,
  [Screens.SEARCH]: { CARD_CLICK: SearchEvents.CLICK, LOAD_MORE: SearchEvents.RESULTS },
  [Screens.LIVE]: AnalyticsEvents.LiveNowEvents,
  [Screens.PLAYLIST]: AnalyticsEvents.PlaylistEvents,
  [Screens.NEWS]: AnalyticsEvents.NewsEvents,
};

function send(event: keyof Events, parameters: Record<string, unknown>) {
  const screen = NavigationState.componentName;
  if (screen) Analytics.track((EVENTS_BY_SCREEN[screen] ?? CAROUSEL)[event], parameters);
}

interface CardClick {
  id: string;
  type: string;
  accessLevel: string;
  title: string;
  bucketId?: number;
}

/** Tracks a card press on the current screen. */
export const trackClick = (card: CardClick) => send('CARD_CLICK', { ...card });
/** Tracks a request for the next page of a list on the current screen. */
export const trackCarouselPagination = (payload: Record<string, unknown>) =>
  send('LOAD_MORE', payload);
