import { Screens } from '../config/screens';
import { track } from './analytics';
import { NavigationState } from './NavigationState';

interface Events {
  click: string;
  more: string;
}

const CAROUSEL: Events = { click: 'carousel.card.click', more: 'carousel.pagination.next' };

/** Lists that are screens of their own have events of their own. */
const eventsOfScreens: Record<string, Events | undefined> = {
  [Screens.FAVOURITES]: { click: 'favorites.card.click', more: 'favorites.more' },
  [Screens.HISTORY]: { click: 'history.card.click', more: 'history.more' },
  [Screens.SEARCH]: { click: 'search.results.click', more: 'search.results' },
  [Screens.LIVE]: { click: 'live-now.card.click', more: 'live-now.more' },
  [Screens.PLAYLIST]: { click: 'playlist.card.click', more: 'playlist.more' },
  [Screens.NEWS]: { click: 'news.card.click', more: 'news.more' },
};

function send(event: keyof Events, parameters: Record<string, unknown>) {
  const screen = NavigationState.componentName;
  if (screen) track((eventsOfScreens[screen] ?? CAROUSEL)[event], parameters);
}

interface CardClick {
  id: string;
  type: string;
  accessLevel: string;
  title: string;
  bucketId?: number;
}

/** A card of the current screen was pressed. */
export const trackClick = (card: CardClick) => send('click', { ...card });
/** A list of the current screen was asked for more cards. */
export const trackCarouselPagination = (payload: Record<string, unknown>) => send('more', payload);
