/*
 * Maps each screen name to the component that shows it, together with the options it is opened
 * with. registerScreens walks through this map to register the entries with the navigation layer,
 * and prefetchTabs looks up the tabs in it. Splash, Toast and VideoOverlayScreen are imported
 * directly; each other entry gives a helper an area and a function that picks the component out of
 * that area, so several screens can share one area. The options come from the shared constants,
 * from an object written in place or, for the web browser, from a function.
 */
import { Screens } from '@/config/screens';
import {
  BOTTOM_TABS_HIDDEN,
  type ScreenComponentProps,
  STATUS_BAR_BEHIND,
  STATUS_BAR_HIDDEN,
  TOP_BAR_HIDDEN,
} from '@/navigation';
import type { ScreenComponent } from '@/platform/navigation/types';
import { areas } from './areas';
import { getWebBrowserOptions } from './discover/WebBrowser/options';
import { lazyBarComponent, lazyPopUp, lazyScreen } from './lazyScreen';
import { Splash } from './shell/Splash';
import { Toast } from './shell/Toast';
import { VideoOverlayScreen } from './VideoOverlayScreen';

/** The day sheet is part of the video screen, and has no screen of its own. */
type RegisteredScreen = Exclude<Screens, typeof Screens.DAYSHEET>;

/** Every screen needs a component, which must accept the props of that screen. */
type Registry = {
  /**
   * Each name becomes a required key, so a new member of Screens without an entry below fails to
   * compile. The intersection asks for two things at once: a component that the navigation layer
   * accepts, and one that can be called with the props of exactly this screen. The return type is
   * unknown because only the props are being checked. The check is applied by the satisfies clause
   * at the end of the map, while the map's own annotation decides what importing modules see;
   * dropping the clause would lose the check without any error.
   */
  [Name in RegisteredScreen]: ScreenComponent & ((props: ScreenComponentProps<Name>) => unknown);
};

/**
 * The prefetch function is optional because the directly imported screens need not have one, so
 * callers have to use an optional call, as prefetchTabs does. The map is typed with plain string
 * keys, which lets a tab's name be looked up without a cast. The price is that the compiler may
 * not notice a name that has no entry: the lookup then gives undefined at run time, so the entry
 * itself needs an optional access too.
 */
type AreaScreen = ScreenComponent & { prefetchWhenIdle?: () => void };

/**
 * The same object is handed to many entries, so it must not be changed in place. Entries that need
 * more spread it into their own object. Such a spread is shallow: a later key replaces an earlier
 * one as a whole. ACCOUNT_LINK can combine two constants in either order because one sets
 * bottomTabs and the other topBar and popGesture, but two sources that both set topBar would not
 * be merged.
 */
const WITHOUT_TABS = { bottomTabs: BOTTOM_TABS_HIDDEN };
/**
 * Hides the bar and nothing else. Search uses it as it is, and popGesture stays unset there, so
 * the navigation layer's own default applies to the swipe back. The login and registration forms
 * take the stricter constant below, which is built from this one and also turns that gesture off.
 * A key added here therefore reaches those forms as well.
 */
const WITHOUT_TOP_BAR = { topBar: TOP_BAR_HIDDEN };
/** For the legacy forms, which the user leaves through their own buttons only. */
const WITHOUT_BACK = { ...WITHOUT_TOP_BAR, popGesture: false };

/** Sorted by name, so that screens added at the same time do not conflict. */
export const screenComponents: Record<string, AreaScreen> = {
  [Screens.ACCOUNT]: lazyScreen(areas.account, m => m.Account, WITHOUT_TABS),
  [Screens.ACCOUNT_LINK]: lazyScreen(areas.auth, m => m.legacy.AccountLinkContainer, {
    ...WITHOUT_BACK,
    ...WITHOUT_TABS,
  }),
  [Screens.ACTION_SHEET]: lazyScreen(areas.shell, m => m.ActionSheet, WITHOUT_TABS),
  [Screens.ATHLETE_PROFILE]: lazyScreen(
    areas.fight,
    m => m.AthleteScreens.AthleteProfile,
    WITHOUT_TABS,
  ),
  [Screens.ATHLETE_VIDEOS]: lazyScreen(
    areas.fight,
    m => m.AthleteScreens.AthleteVideos,
    WITHOUT_TABS,
  ),
  [Screens.ATHLETES]: lazyScreen(areas.fight, m => m.AthleteScreens.Athletes),
  [Screens.AUTH_OPTIONS]: lazyScreen(areas.auth, m => m.flow.AuthOptions),
  [Screens.BROWSE]: lazyScreen(areas.browse, m => m.Browse),
  [Screens.CONSENT_POPUP]: lazyScreen(areas.auth, m => m.legacy.ConsentPopUp, WITHOUT_TOP_BAR),
  [Screens.CUSTOM_SECTION]: lazyScreen(areas.browse, m => m.CustomSection),
  [Screens.DELETE_ACCOUNT]: lazyScreen(areas.account, m => m.DeleteAccount, {
    ...WITHOUT_TABS,
    topBar: TOP_BAR_HIDDEN,
    statusBar: STATUS_BAR_BEHIND,
    layout: { backgroundColor: 'transparent' },
    modal: { presentation: 'overCurrentContext', transition: 'crossDissolve' },
  }),
  [Screens.DOWNLOADS]: lazyScreen(areas.downloads, m => m.Downloads, WITHOUT_TABS),
  [Screens.EMBEDDED_WEB_PAGE]: lazyScreen(areas.discover, m => m.EmbeddedWebPage),
  [Screens.EPG]: lazyScreen(areas.epg, m => m.EPGScreen),
  [Screens.EVENTS]: lazyScreen(areas.discover, m => m.Events),
  [Screens.FAVOURITES]: lazyScreen(areas.browse, m => m.Favourites),
  [Screens.FIGHTER_STATS]: lazyScreen(areas.fight, m => m.FighterStats, WITHOUT_TABS),
  [Screens.FOOTBALL_MATCHES]: lazyScreen(areas.football, m => m.FootballMatches),
  [Screens.GOLF_LEADERBOARD]: lazyScreen(areas.golf, m => m.GolfLeaderboardScreen),
  [Screens.HISTORY]: lazyScreen(areas.browse, m => m.History),
  [Screens.HOME]: lazyScreen(areas.browse, m => m.Home),
  [Screens.LAB]: lazyScreen(areas.account, m => m.Lab, WITHOUT_TABS),
  [Screens.LANGUAGES_PAGE]: lazyScreen(areas.account, m => m.LanguagesPage, WITHOUT_TABS),
  [Screens.LEAGUE_TABLE]: lazyScreen(areas.football, m => m.LeagueTableScreen),
  [Screens.LIVE]: lazyScreen(areas.browse, m => m.Live, WITHOUT_TABS),
  [Screens.LIVE_STAT_EVENT]: lazyScreen(
    areas.fight,
    m => m.LiveStatScreens.LiveStatEvent,
    WITHOUT_TABS,
  ),
  [Screens.LIVE_STAT_EVENTS]: lazyScreen(areas.fight, m => m.LiveStatScreens.LiveStatEvents),
  [Screens.LIVE_STAT_FIGHT_STAT]: lazyScreen(
    areas.fight,
    m => m.LiveStatScreens.LiveStatFightStat,
    WITHOUT_TABS,
  ),
  [Screens.LOGIN]: lazyScreen(areas.auth, m => m.legacy.LoginScreen, WITHOUT_BACK),
  [Screens.LOGIN_OPEN_ID]: lazyScreen(areas.auth, m => m.legacy.OpenIdBrowserLogin),
  [Screens.LOGIN_OPTIONS]: lazyScreen(areas.auth, m => m.legacy.LoginOptions, WITHOUT_TOP_BAR),
  [Screens.MATCH_TRACK_SELECTION]: lazyScreen(
    areas.football,
    m => m.MatchTrackSelection,
    WITHOUT_TABS,
  ),
  [Screens.MENU]: lazyScreen(areas.shell, m => m.SideMenu),
  [Screens.NAVBAR_CENTER_LOGO]: lazyBarComponent(areas.shell, m => m.NavBarCenterLogo),
  [Screens.NAVBAR_ICON_BUTTON]: lazyBarComponent(areas.shell, m => m.NavbarIconButton),
  [Screens.NAVBAR_LIVE_BUTTON]: lazyBarComponent(areas.shell, m => m.LiveButton),
  [Screens.NEW_ACCOUNT_LINKING]: lazyScreen(areas.auth, m => m.flow.AccountLinking),
  [Screens.NEW_CONSENT_POPUP]: lazyScreen(areas.auth, m => m.flow.ConsentPopUp),
  [Screens.NEW_LOGIN]: lazyScreen(areas.auth, m => m.flow.Login),
  [Screens.NEW_LOGIN_OPEN_ID]: lazyScreen(areas.auth, m => m.flow.OpenIdBrowserLogin),
  [Screens.NEW_PASSWORD_RESET]: lazyScreen(areas.auth, m => m.flow.PasswordReset),
  [Screens.NEW_PASSWORD_RESET_CONFIRM]: lazyScreen(areas.auth, m => m.flow.PasswordResetConfirm, {
    topBar: { backButton: { visible: false } },
  }),
  [Screens.NEW_REGISTER]: lazyScreen(areas.auth, m => m.flow.Register),
  [Screens.NEW_REGISTER_CONFIRM]: lazyScreen(areas.auth, m => m.flow.RegisterConfirm),
  [Screens.NEW_WELCOME]: lazyScreen(areas.auth, m => m.flow.Welcome),
  [Screens.NEWS]: lazyScreen(areas.discover, m => m.News),
  [Screens.NEWS_ITEM]: lazyScreen(areas.discover, m => m.NewsItem, WITHOUT_TABS),
  [Screens.PARTITIONS]: lazyPopUp(areas.account, m => m.Partitions, WITHOUT_TABS),
  [Screens.PASSWORD_RESET]: lazyScreen(areas.auth, m => m.legacy.PasswordResetScreen, WITHOUT_BACK),
  [Screens.PASSWORD_RESET_CONFIRM]: lazyScreen(
    areas.auth,
    m => m.legacy.PasswordResetConfirmScreen,
  ),
  [Screens.PERFORMANCE_MONITOR_TOOLBAR]: lazyBarComponent(
    areas.popUps,
    m => m.PerformanceMonitorToolbar,
  ),
  [Screens.PIN_LOGIN]: lazyScreen(areas.account, m => m.PinLogin, WITHOUT_TABS),
  [Screens.PLAYLIST]: lazyScreen(areas.collections, m => m.Playlist, WITHOUT_TABS),
  [Screens.PREFERENCES]: lazyScreen(areas.account, m => m.PreferencesContainer, WITHOUT_TABS),
  [Screens.PREFERENCES_SELECTION]: lazyScreen(
    areas.account,
    m => m.PreferencesSelection,
    WITHOUT_TABS,
  ),
  [Screens.PROFILE]: lazyScreen(areas.account, m => m.Profile, WITHOUT_TABS),
  [Screens.PROMO_POPUP]: lazyPopUp(areas.popUps, m => m.PromoPopUp),
  [Screens.REGISTER]: lazyScreen(areas.auth, m => m.legacy.RegisterContainer, WITHOUT_BACK),
  [Screens.REGISTER_CONFIRM]: lazyScreen(areas.auth, m => m.legacy.RegisterConfirmScreen),
  [Screens.REVIEW_POPUP]: lazyPopUp(areas.popUps, m => m.ReviewPopUp),
  [Screens.SCHEDULE]: lazyScreen(areas.browse, m => m.Schedule),
  [Screens.SEARCH]: lazyScreen(areas.discover, m => m.Search, WITHOUT_TOP_BAR),
  [Screens.SEASON]: lazyScreen(areas.collections, m => m.Season, WITHOUT_TABS),
  [Screens.SPLASH]: Splash,
  [Screens.TOAST]: Toast,
  [Screens.TOOLTIP]: lazyScreen(areas.shell, m => m.Tooltip, {
    layout: { orientation: 'landscape' },
    statusBar: STATUS_BAR_HIDDEN,
    topBar: TOP_BAR_HIDDEN,
    bottomTabs: BOTTOM_TABS_HIDDEN,
  }),
  [Screens.UPGRADE]: lazyScreen(areas.shell, m => m.Upgrade),
  [Screens.VIDEO]: lazyScreen(areas.video, m => m.VideoPlayerScreen),
  [Screens.VIDEO_OVERLAY]: VideoOverlayScreen,
  [Screens.WATCHLIST]: lazyScreen(areas.collections, m => m.Watchlist, WITHOUT_TABS),
  [Screens.WATCHLIST_COLLECTION]: lazyScreen(areas.collections, m => m.WatchlistCollection),
  [Screens.WEB_BROWSER]: lazyScreen(areas.discover, m => m.WebBrowser, getWebBrowserOptions),
  [Screens.WELCOME]: lazyScreen(areas.auth, m => m.legacy.WelcomeContainer, WITHOUT_TOP_BAR),
} satisfies Registry;
