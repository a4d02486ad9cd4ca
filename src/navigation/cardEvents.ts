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

/** Lists that are screens of their own have events of their own. */
const eventsOfScreens: Record<string, Events | undefined> = {
  [Screens.FAVOURITES]: AnalyticsEvents.FavoritesEvents,
  [Screens.HISTORY]: AnalyticsEvents.HistoryEvents,
  [Screens.SEARCH]: { CARD_CLICK: SearchEvents.CLICK, LOAD_MORE: SearchEvents.RESULTS },
  [Screens.LIVE]: AnalyticsEvents.LiveNowEvents,
  [Screens.PLAYLIST]: AnalyticsEvents.PlaylistEvents,
  [Screens.NEWS]: AnalyticsEvents.NewsEvents,
};

function send(event: keyof Events, parameters: Record<string, unknown>) {
  const screen = NavigationState.componentName;
  if (screen) Analytics.track((eventsOfScreens[screen] ?? CAROUSEL)[event], parameters);
}

interface CardClick {
  id: string;
  type: string;
  accessLevel: string;
  title: string;
  bucketId?: number;
}

/** A card of the current screen was pressed. */
export const trackClick = (card: CardClick) => send('CARD_CLICK', { ...card });
/** A list of the current screen was asked for more cards. */
export const trackCarouselPagination = (payload: Record<string, unknown>) =>
  send('LOAD_MORE', payload);
