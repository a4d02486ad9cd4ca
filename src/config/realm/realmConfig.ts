import type { TabName } from '@/config/bottomTabs';
import type { RealmDocument } from './document';
import type { Fonts } from './fonts';
import { realms } from './realms';

/** The identity of a realm's app, and what differs from the defaults. */
export interface RealmConfig {
  /** The app's name on the device. */
  name: string;
  /** The app's id in the stores. */
  id: string;
  /** The scheme of the links that only this app opens. */
  scheme: string;
  /** The host of the realm's web app. */
  domain: string;
  /** The host of App Links and Universal Links. */
  linkDomain: string;
  iconColor: string;
  /** Language keys; the first is the realm's default. */
  languages: string[];
  fonts?: Fonts;
  /** Shows the guide's tab and the watchlists; a fetched realm document does not change them. */
  document?: Pick<RealmDocument, 'epgMatrix' | 'watchlistsEnabled'>;

  tabs?: TabName[];
  startsGuestsOnEvents?: boolean;
  navigationBar?: NavigationBarCustomisation;
  /** The views of side menu entries that guests do not see. */
  menuHiddenFromGuests?: string[];
  /** The flags of `SupportedFeatures.config` that are on in this realm. */
  features?: RealmFeature[];

  /** Places a hero's text below its image instead of over it. */
  showsHeroTextBelowImage?: boolean;
  /** Replaces what the realm document says about the guide. */
  guide?: Partial<GuideCustomisation>;
  showsStatIconInPlayer?: boolean;
  /** The columns of a day sheet that names none. */
  daySheetHeadings?: string[];

  /** The provider that the legacy sign-in names when it resets a password. */
  passwordResetProvider?: string;
  /** The realm's backend takes a new user's profile at the top level of the request's body. */
  sendsFlatProfile?: boolean;
}

export type RealmFeature =
  | 'enableCookiePolicy'
  | 'enableDownloadToGo'
  /** Choosing a favourite team or region. */
  | 'enablePartitions'
  /** A theme that is downloaded at run time. */
  | 'enableThemeSetup'
  /** The football timeline and statistics beside the video. */
  | 'enableVideoStatsView'
  /** The companion chat. */
  | 'enableXeo'
  | 'showBasketballTabsAsVideoDetails'
  | 'showGolfTabsAsVideoDetails'
  | 'showMeasurementUnitPreferences'
  /** The fight card beside the video. */
  | 'showSubEvents';

export type NavigationBarSlot = 'SIDE_MENU_BUTTON' | 'LIVE_BUTTON';

export interface NavigationBarCustomisation {
  left?: NavigationBarSlot;
  center?: 'LOGO';
  right?: NavigationBarSlot;
  /** The side menu button shows the account icon. */
  useAccountAsSideMenu: boolean;
}

/** The guide's switches, and what a realm's `guide` entry leaves out. Without an entry, the realm
 * document decides the first and `renderHoursBehind`. */
export const GUIDE_DEFAULTS = {
  /** Catch-up: a programme that started inside the window can be played from its start. */
  enableEPGPlayback: false,
  renderHoursAhead: 72,
  renderHoursBehind: 0,
  highlightLiveCards: true,
  longLiveIndicator: false,
  usePrimaryColorAsLiveIndicator: false,
  showBackToNow: true,
  showPlayIcon: false,
  showTimeSelector: true,
  smallTimebar: false,
  withLogoBackground: false,
  withRowSpacing: true,
};
export type GuideCustomisation = typeof GUIDE_DEFAULTS;

const DEFAULT_REALM = 'vlk.ostrel';

/** Returns a realm's entry. Only a browser can run an unlisted realm, and it uses the default one's. */
export function findRealmConfig(requested: string): RealmConfig & { realm: string } {
  const config = Object.hasOwn(realms, requested) ? realms[requested] : undefined;
  return config
    ? { realm: requested, ...config }
    : { realm: DEFAULT_REALM, ...realms[DEFAULT_REALM] };
}
