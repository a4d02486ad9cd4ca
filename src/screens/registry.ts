import { Screens } from '../config/screens';
import { BOTTOM_TABS_HIDDEN, STATUS_BAR_HIDDEN, TOP_BAR_HIDDEN } from '../navigation';
import type { ScreenComponent } from '../platform/navigation/types';
import { lazyFile, lazyScreen } from './lazyScreen';
import { Splash } from './Splash';
import { Toast } from './Toast';

export const mainScreens = lazyFile(() => import('./mainScreens'));

const placeholder = (name: Screens) => lazyScreen(mainScreens, file => file.placeholder(name));

/**
 * What each name shows. Screens that the splash does without are fetched: those of the main layout
 * while it plays, the others when they are opened.
 */
export const screenComponents: Record<
  Exclude<Screens, typeof Screens.DAYSHEET>,
  ScreenComponent
> = {
  [Screens.AUTH_OPTIONS]: placeholder(Screens.AUTH_OPTIONS),
  [Screens.NEW_LOGIN]: placeholder(Screens.NEW_LOGIN),
  [Screens.NEW_LOGIN_OPEN_ID]: placeholder(Screens.NEW_LOGIN_OPEN_ID),
  [Screens.NEW_REGISTER]: placeholder(Screens.NEW_REGISTER),
  [Screens.NEW_WELCOME]: placeholder(Screens.NEW_WELCOME),
  [Screens.NEW_ACCOUNT_LINKING]: placeholder(Screens.NEW_ACCOUNT_LINKING),
  [Screens.NEW_REGISTER_CONFIRM]: placeholder(Screens.NEW_REGISTER_CONFIRM),
  [Screens.NEW_PASSWORD_RESET]: placeholder(Screens.NEW_PASSWORD_RESET),
  [Screens.NEW_PASSWORD_RESET_CONFIRM]: placeholder(Screens.NEW_PASSWORD_RESET_CONFIRM),
  [Screens.NEW_CONSENT_POPUP]: placeholder(Screens.NEW_CONSENT_POPUP),
  [Screens.ACCOUNT]: placeholder(Screens.ACCOUNT),
  [Screens.ACCOUNT_LINK]: placeholder(Screens.ACCOUNT_LINK),
  [Screens.ACTION_SHEET]: lazyScreen(
    lazyFile(() => import('./ActionSheet')),
    ({ ActionSheet }) => ActionSheet,
    { bottomTabs: BOTTOM_TABS_HIDDEN },
  ),
  [Screens.ATHLETES]: placeholder(Screens.ATHLETES),
  [Screens.ATHLETE_PROFILE]: placeholder(Screens.ATHLETE_PROFILE),
  [Screens.ATHLETE_VIDEOS]: placeholder(Screens.ATHLETE_VIDEOS),
  [Screens.BROWSE]: lazyScreen(mainScreens, ({ Browse }) => Browse),
  [Screens.CONSENT_POPUP]: placeholder(Screens.CONSENT_POPUP),
  [Screens.CUSTOM_SECTION]: lazyScreen(mainScreens, ({ CustomSection }) => CustomSection),
  [Screens.DELETE_ACCOUNT]: placeholder(Screens.DELETE_ACCOUNT),
  [Screens.DOWNLOADS]: placeholder(Screens.DOWNLOADS),
  [Screens.EMBEDDED_WEB_PAGE]: placeholder(Screens.EMBEDDED_WEB_PAGE),
  [Screens.EPG]: placeholder(Screens.EPG),
  [Screens.EVENTS]: placeholder(Screens.EVENTS),
  [Screens.FAVOURITES]: lazyScreen(mainScreens, ({ Favourites }) => Favourites),
  [Screens.FIGHTER_STATS]: placeholder(Screens.FIGHTER_STATS),
  [Screens.FOOTBALL_MATCHES]: placeholder(Screens.FOOTBALL_MATCHES),
  [Screens.GOLF_LEADERBOARD]: placeholder(Screens.GOLF_LEADERBOARD),
  [Screens.HISTORY]: lazyScreen(mainScreens, ({ History }) => History),
  [Screens.HOME]: lazyScreen(mainScreens, ({ Home }) => Home),
  [Screens.LAB]: placeholder(Screens.LAB),
  [Screens.LANGUAGES_PAGE]: placeholder(Screens.LANGUAGES_PAGE),
  [Screens.LEAGUE_TABLE]: placeholder(Screens.LEAGUE_TABLE),
  [Screens.LIVE]: lazyScreen(mainScreens, ({ Live }) => Live, {
    bottomTabs: BOTTOM_TABS_HIDDEN,
  }),
  [Screens.LIVE_STAT_EVENT]: placeholder(Screens.LIVE_STAT_EVENT),
  [Screens.LIVE_STAT_EVENTS]: placeholder(Screens.LIVE_STAT_EVENTS),
  [Screens.LIVE_STAT_FIGHT_STAT]: placeholder(Screens.LIVE_STAT_FIGHT_STAT),
  [Screens.LOGIN]: placeholder(Screens.LOGIN),
  [Screens.LOGIN_OPEN_ID]: placeholder(Screens.LOGIN_OPEN_ID),
  [Screens.LOGIN_OPTIONS]: placeholder(Screens.LOGIN_OPTIONS),
  [Screens.MATCH_TRACK_SELECTION]: placeholder(Screens.MATCH_TRACK_SELECTION),
  [Screens.MENU]: lazyScreen(mainScreens, ({ SideMenu }) => SideMenu),
  [Screens.NAVBAR_CENTER_LOGO]: lazyScreen(mainScreens, ({ NavBarCenterLogo }) => NavBarCenterLogo),
  [Screens.NAVBAR_ICON_BUTTON]: lazyScreen(mainScreens, ({ NavbarIconButton }) => NavbarIconButton),
  [Screens.NAVBAR_LIVE_BUTTON]: lazyScreen(mainScreens, ({ LiveButton }) => LiveButton),
  [Screens.NEWS]: placeholder(Screens.NEWS),
  [Screens.NEWS_ITEM]: placeholder(Screens.NEWS_ITEM),
  [Screens.PARTITIONS]: placeholder(Screens.PARTITIONS),
  [Screens.PASSWORD_RESET]: placeholder(Screens.PASSWORD_RESET),
  [Screens.PASSWORD_RESET_CONFIRM]: placeholder(Screens.PASSWORD_RESET_CONFIRM),
  [Screens.PERFORMANCE_MONITOR_TOOLBAR]: placeholder(Screens.PERFORMANCE_MONITOR_TOOLBAR),
  [Screens.PIN_LOGIN]: placeholder(Screens.PIN_LOGIN),
  [Screens.PLAYLIST]: placeholder(Screens.PLAYLIST),
  [Screens.PREFERENCES]: placeholder(Screens.PREFERENCES),
  [Screens.PREFERENCES_SELECTION]: placeholder(Screens.PREFERENCES_SELECTION),
  [Screens.PROFILE]: placeholder(Screens.PROFILE),
  [Screens.PROMO_POPUP]: placeholder(Screens.PROMO_POPUP),
  [Screens.REGISTER]: placeholder(Screens.REGISTER),
  [Screens.REGISTER_CONFIRM]: placeholder(Screens.REGISTER_CONFIRM),
  [Screens.REVIEW_POPUP]: placeholder(Screens.REVIEW_POPUP),
  [Screens.SCHEDULE]: lazyScreen(mainScreens, ({ Schedule }) => Schedule),
  [Screens.SEARCH]: placeholder(Screens.SEARCH),
  [Screens.SEASON]: placeholder(Screens.SEASON),
  [Screens.SPLASH]: Splash,
  [Screens.TOAST]: Toast,
  [Screens.TOOLTIP]: lazyScreen(
    lazyFile(() => import('./Tooltip')),
    ({ Tooltip }) => Tooltip,
    {
      layout: { orientation: 'landscape' },
      statusBar: STATUS_BAR_HIDDEN,
      topBar: TOP_BAR_HIDDEN,
      bottomTabs: BOTTOM_TABS_HIDDEN,
    },
  ),
  [Screens.UPGRADE]: lazyScreen(
    lazyFile(() => import('./Upgrade')),
    ({ Upgrade }) => Upgrade,
  ),
  [Screens.VIDEO]: placeholder(Screens.VIDEO),
  [Screens.VIDEO_OVERLAY]: placeholder(Screens.VIDEO_OVERLAY),
  [Screens.WATCHLIST]: placeholder(Screens.WATCHLIST),
  [Screens.WATCHLIST_COLLECTION]: placeholder(Screens.WATCHLIST_COLLECTION),
  [Screens.WEB_BROWSER]: placeholder(Screens.WEB_BROWSER),
  [Screens.WELCOME]: placeholder(Screens.WELCOME),
};
