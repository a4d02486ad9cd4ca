import { EContentType } from '@/api/contentModel';
import { auth } from '@/auth';
import { getPrimaryAuthProvider } from '@/auth/flow/realmProviders';
import { Screens } from '@/config/screens';
import {
  checkConnection,
  dismissUserOverlays,
  dynamicTarget,
  getTabIndex,
  NavigationState,
  NavigationWrapper,
  navigate,
  navigateToPlaylist,
  navigateToScreenOrTab,
  navigateToVideo,
  type ScreenTarget,
  toggleSideMenu,
} from '@/navigation';
import { navigateToVideoIfHasAccess } from '@/routing/accessGate';
import { SupportedFeatures } from '@/services/features';
import { getLabel, type LabelKey } from '@/services/translations';
import { DeepLinkAction, type RouteName } from './routeNames';

/** The path and query parameters of a link. */
export type LinkProps = Partial<Record<string, string>>;
type Handler = (props: LinkProps | undefined, componentId: string) => unknown;

export interface Route {
  /** The names of the path values, as in "/:feedName/:itemId". */
  pathParams?: string;
  /** A guest must sign in first. */
  requiresFullAccess?: boolean;
  /** Part of signing in, and so ignored for a signed-in user. */
  isAuthRoute?: boolean;
  /** Opens without a sign-in, also over the sign-in screens. */
  isPublic?: boolean;
  handler: Handler;
}

/** The partition picker stays, because it opens only once. */
const dismissSheets = () => dismissUserOverlays(Screens.PARTITIONS);

/** A modal would hide a tab, and the player's modal would play on below a pushed screen. */
function uncoverScreens() {
  dismissSheets();
  return NavigationWrapper.dismissAllModals();
}

/** The id of the root screen of the tab that shows the screen, if there is one. */
const getTabId = (screen: Screens, props?: LinkProps) =>
  NavigationState.getBottomTabComponentId(getTabIndex(screen, props));

/** The titles of the screens that are not a tab in every realm. */
const TITLES: Partial<Record<Screens, LabelKey>> = {
  [Screens.ACCOUNT]: 'account',
  [Screens.ATHLETES]: 'athletes',
  [Screens.BROWSE]: 'tabBrowse',
  [Screens.EPG]: 'tabEPG',
  [Screens.EVENTS]: 'events',
  [Screens.FAVOURITES]: 'favourites',
  [Screens.HISTORY]: 'history',
  [Screens.LIVE]: 'live',
  [Screens.NEWS]: 'news',
  [Screens.SCHEDULE]: 'schedule',
};

async function openScreen(screen: Screens, props?: LinkProps) {
  const tabId = getTabId(screen, props);
  if (!tabId && !checkConnection(screen)) return;
  await uncoverScreens();
  if (tabId) {
    toggleSideMenu(false);
    NavigationWrapper.popToRoot(tabId);
  }
  const title = TITLES[screen];
  navigateToScreenOrTab(screen, {
    title: title && getLabel(title),
    ...dynamicTarget(screen, props),
  });
}

const screenRoute =
  (screen: Screens): Handler =>
  props =>
    openScreen(screen, props);

const toNumericId = (id = '') => (/^\d{1,15}$/.test(id) ? Number(id) : undefined);

const liveEventRoute = (listScreen: Screens): Route => ({
  pathParams: '/:id',
  handler(props, componentId) {
    const id = toNumericId(props?.id);
    if (id === undefined) return openScreen(listScreen);
    if (!checkConnection(Screens.VIDEO_OVERLAY)) return;
    dismissSheets();
    return navigateToVideo(componentId, { id, type: EContentType.LIVE });
  },
});

function openSignUp(componentId: string) {
  // The legacy `openRegistration` may start at the provider list, but this link names the form.
  if (SupportedFeatures.config.enableNewAuthflow) auth().openRegistration(componentId);
  else navigate({ componentId, screen: Screens.REGISTER, type: 'modal' });
}

function openPasswordReset(componentId: string) {
  const target: ScreenTarget = SupportedFeatures.config.enableNewAuthflow
    ? { screen: Screens.NEW_PASSWORD_RESET, passProps: { provider: getPrimaryAuthProvider() } }
    : { screen: Screens.PASSWORD_RESET };
  if (NavigationState.componentName === target.screen || !checkConnection(target.screen)) return;
  dismissSheets();
  // Above a sign-in screen, the way back leads to it.
  const type = NavigationState.isInMainLayout ? 'modal' : 'push';
  navigate({ ...target, componentId, type });
}

export const RouteInfo: Record<RouteName, Route> = {
  [Screens.ACCOUNT]: { requiresFullAccess: true, handler: screenRoute(Screens.ACCOUNT) },
  [Screens.ATHLETES]: {
    pathParams: '/:id',
    handler: props =>
      props?.id ? openScreen(Screens.ATHLETE_PROFILE, props) : openScreen(Screens.ATHLETES),
  },
  [Screens.BROWSE]: { handler: screenRoute(Screens.BROWSE) },
  [Screens.CUSTOM_SECTION]: {
    pathParams: '/:section',
    handler(props) {
      // Only a tab has a section of its own to show when the link names none.
      if (props?.section || getTabId(Screens.CUSTOM_SECTION))
        openScreen(Screens.CUSTOM_SECTION, props);
    },
  },
  [Screens.EPG]: { handler: screenRoute(Screens.EPG) },
  [Screens.EVENTS]: liveEventRoute(Screens.EVENTS),
  [Screens.FAVOURITES]: { requiresFullAccess: true, handler: screenRoute(Screens.FAVOURITES) },
  [Screens.HISTORY]: { handler: screenRoute(Screens.HISTORY) },
  [Screens.HOME]: { handler: screenRoute(Screens.HOME) },
  [Screens.LIVE]: liveEventRoute(Screens.LIVE),
  [Screens.LOGIN]: {
    isAuthRoute: true,
    handler: (_, componentId) => auth().openSignIn(componentId),
  },
  [DeepLinkAction.LOGOUT]: { handler: () => auth().logOut() },
  [Screens.NEWS]: {
    pathParams: '/:feedName/:itemId',
    handler(props) {
      if (props?.feedName || props?.itemId) openScreen(Screens.NEWS_ITEM, props);
      else openScreen(Screens.NEWS);
    },
  },
  [Screens.PASSWORD_RESET]: {
    isAuthRoute: true,
    isPublic: true,
    handler: (_, componentId) => openPasswordReset(componentId),
  },
  [Screens.PLAYLIST]: {
    pathParams: '/:playlistId',
    async handler({ playlistId: id } = {}) {
      if (!id || !checkConnection(Screens.PLAYLIST)) return;
      await uncoverScreens();
      const playlistInfo = { id, type: EContentType.PLAYLIST };
      navigateToPlaylist(NavigationState.componentId ?? '', { playlistInfo });
    },
  },
  [Screens.REGISTER]: {
    isAuthRoute: true,
    handler: (_, componentId) => openSignUp(componentId),
  },
  [Screens.SCHEDULE]: { handler: screenRoute(Screens.SCHEDULE) },
  [Screens.SEARCH]: {
    handler: props => openScreen(Screens.SEARCH, { initialQuery: props?.query }),
  },
  [Screens.SEASON]: {
    pathParams: '/:seasonId',
    handler({ seasonId } = {}) {
      if (seasonId) openScreen(Screens.SEASON, { seasonId });
    },
  },
  [Screens.VIDEO]: {
    pathParams: '/:id',
    async handler({ id: idText, playlistID: playlistId } = {}, componentId) {
      const id = toNumericId(idText);
      if (id === undefined || !checkConnection(Screens.VIDEO_OVERLAY)) return;
      dismissSheets();
      await navigateToVideoIfHasAccess(componentId, {
        id,
        type: EContentType.VOD,
        ...(playlistId && {
          playlistId,
          relatedVideoPayload: { id: playlistId, type: 'PLAYLIST' },
        }),
      });
    },
  },
};
