/*
 * Holds the table of realms from which the backend takes each realm's look and behaviour. An entry
 * combines colours and drawing hints, a function that fills the catalogue, and optional overrides,
 * so it states only where the realm differs from the defaults. realmDocument merges the entry into
 * the settings document, the asset routes hand it whole to the image being drawn, and the
 * partition and promo routes look it up by the realm header. They share one table, so changing an
 * entry at run time would reach every later request that reads it.
 */
import type { AppSettings, AuthenticationProvider, RealmDocument } from '@/config/realm/document';
import type { CatalogueBuilder } from '../catalogue/builder/builder';
import { basketball } from '../catalogue/seeds/basketball';
import { fenwick } from '../catalogue/seeds/fenwick';
import { academy, fights, southernFights } from '../catalogue/seeds/fights';
import { football } from '../catalogue/seeds/football';
import { golf } from '../catalogue/seeds/golf';
import { ostrel } from '../catalogue/seeds/ostrel';
import { rodeo } from '../catalogue/seeds/rodeo';
import { sandbox } from '../catalogue/seeds/sandbox';
import { brae, corvel, dunmoreBenelux, dunmorePortugal } from '../catalogue/seeds/television';
import type { ImageKind } from '../images/kinds';
import type { Typeface } from '../images/lettering';
import type { Sport } from '../media/channel';
import { longSignUpForm } from './longSignUpForm';

/** A realm's branding and options, from which its settings document is built, and its content. */
export interface Brand {
  /**
   * Sent as displayName in the app settings of both platforms. It is not an identifier: code finds
   * a realm by its key in brands, so a name can change without breaking a lookup or an image URL.
   */
  name: string;
  /**
   * Fills the catalogue through the builder it is given, since it returns nothing. Each realm has
   * its own function, even where several come from one module, as those of the three fight realms
   * do.
   */
  seedCatalogue: (builder: CatalogueBuilder) => void;
  /** What its live streams show, and whose league its users follow. */
  sport?: Sport;
  /**
   * realmDocument copies neither this nor mark, scene or typeface into the settings. The asset
   * route passes the whole brand to draw, which is how a drawing can use them. Clients may cache
   * those images for a day, so a change can take that long to show.
   */
  tagline: string;
  /** The logo's symbol, as an SVG path in a 100 by 100 box. */
  mark: string;
  /** The kind of image behind the landing pages. */
  scene: ImageKind;
  /**
   * Becomes PRIMARY_COLOR, unless settings below names that key too. The three colours are passed
   * on as written, in the form #RRGGBB, while SECONDARY_COLOR starts as white for each realm.
   */
  primary: string;
  /**
   * Fills both BG_COLOR and SPLASH_BACKGROUND_COLOR, so the two start out equal. To part them,
   * override one of the keys in settings.
   */
  background: string;
  /**
   * Fills both TERTIARY_COLOR and EPG_COLOR, in the same way.
   */
  surface: string;
  /** The logo's typeface. */
  typeface: Typeface;
  /** Overrides of the default document. */
  switches?: Partial<RealmDocument>;
  /**
   * Spread last into the document's settings, so a key here beats the default: "vlk.corvel" turns
   * WITH_COOKIE_BANNER from 'false' to 'true'. Such keys belong here and not in switches, because
   * realmDocument writes its own settings object after spreading the switches, and would replace
   * one given there.
   */
  settings?: RealmDocument['settings'];
  /**
   * Spread over the shared app settings before they are split by platform, so an override reaches
   * both: "vlk.rusk" sets enableNewAuthflow to 'DISABLED' for IOS and ANDROID alike. appleId and
   * enableAirplay are written afterwards for IOS, so values given here for those two would not
   * last there.
   */
  appSettings?: AppSettings;
  /** Whether the realm has ad tags, and a watermark on its live streams. */
  hasAds?: boolean;
  /** Whether the realm links to the football fixtures as a calendar. */
  hasCalendar?: boolean;
  /** Whether the side menu lists the downloads. */
  hasDownloads?: boolean;
  /** Overrides of the built-in English labels. */
  labels?: Record<string, string>;
  /** Replaces the default fields of the sign-up form. */
  signUpFields?: AuthenticationProvider['fields'];
  /** Sign-in providers besides the platform's own. */
  otherProviders?: AuthenticationProvider[];
}

/** The realm of a request that names none. */
export const DEFAULT_REALM = 'vlk.ostrel';

/**
 * Keyed by realm id, the text that requests send in the realm header and image URLs carry in their
 * path. An unknown id finds nothing, so lookups must allow for that. realmDocument asks
 * findRealmConfig for a configuration by id as well, so both must use the same one. Order matters
 * in two places: "vlk.lintor" takes the first two fields of longSignUpForm and changes if that
 * list is reordered, and otherProviders count from 1 because the platform's own provider goes
 * before them with order 0. DEFAULT_REALM must stay a key here.
 */
export const brands: Record<string, Brand> = {
  'vlk.ostrel': {
    name: 'Ostrel',
    seedCatalogue: ostrel,
    tagline: 'Sport, films and stories from far places',
    mark: 'M4 62C22 30 58 14 96 10C86 30 76 42 62 50C44 46 22 50 4 62ZM22 70C40 58 56 56 70 58C62 76 52 88 36 96C38 84 34 76 22 70Z',
    scene: 'mountains',
    primary: '#D23E11',
    background: '#0B0D12',
    surface: '#1C212B',
    typeface: 'condensed',
    switches: {
      fullGuestAccess: 'ALLOWED',
      geoBlockedContentDisplayMode: 'SHOW',
      pinLoginEnabled: true,
      hideSpoilers: 'ENABLED',
    },
  },
  'vlk.corvel': {
    name: 'Corvel',
    seedCatalogue: corvel,
    tagline: 'Public television, live and on demand',
    mark: 'M50 4A46 46 0 1 0 96 50H70A20 20 0 1 1 50 30ZM60 4A46 46 0 0 1 96 40H68A20 20 0 0 0 60 31Z',
    scene: 'news',
    primary: '#1872D9',
    background: '#080F16',
    surface: '#1A2837',
    typeface: 'round',
    switches: {
      fullGuestAccess: 'ALLOWED',
      epgPlaybackContentStatus: 'ENABLED',
      epgDvrHoursLive: 24,
      currentProgramPlaybackStatus: 'RESTART',
    },
    settings: { WITH_COOKIE_BANNER: 'true' },
  },
  'vlk.kest': {
    name: 'Kest',
    seedCatalogue: fights,
    sport: 'fight',
    tagline: 'The fight nights, every bout',
    mark: 'M30 4H70L96 30V70L70 96H30L4 70V30ZM28 24V76H42V60L60 76H78L52 50L78 24H60L42 40V24Z',
    scene: 'ring',
    primary: '#E4132E',
    background: '#0B0A0B',
    surface: '#2A1518',
    typeface: 'condensed',
    hasDownloads: true,
    switches: { vcidInjection: 'ENABLED', hideSpoilers: 'ENABLED' },
  },
  'vlk.kestsul': {
    name: 'Kest Sul',
    seedCatalogue: southernFights,
    sport: 'fight',
    tagline: 'Fight nights of the south',
    mark: 'M30 4H70L96 30V70L70 96H30L4 70V30ZM50 28A22 22 0 1 0 50.1 28Z',
    scene: 'ring',
    primary: '#A36509',
    background: '#120E07',
    surface: '#2F2517',
    typeface: 'condensed',
    hasDownloads: true,
    switches: { vcidInjection: 'ENABLED', fullGuestAccess: 'ALLOWED' },
  },
  'vlk.admkest': {
    name: 'Kest Academy',
    seedCatalogue: academy,
    sport: 'fight',
    tagline: 'Technique, camps and amateur bouts',
    mark: 'M30 4H70L96 30V70L70 96H30L4 70V30ZM50 26L22 56H38L50 44L62 56H78ZM50 50L22 80H38L50 68L62 80H78Z',
    scene: 'ring',
    primary: '#D6267E',
    background: '#190911',
    surface: '#3C1D2C',
    typeface: 'condensed',
  },
  'vlk.pravo': {
    name: 'Pravo',
    seedCatalogue: basketball,
    sport: 'basketball',
    tagline: 'Basketball, from tip-off to buzzer',
    mark: 'M50 4A46 46 0 1 1 49.9 4ZM46 10V46H10V54H46V90H54V54H90V46H54V10Z',
    scene: 'arena',
    primary: '#934FE0',
    background: '#130B1C',
    surface: '#2F1F41',
    typeface: 'condensed',
    switches: {
      optionalPartitionsStatus: 'ENABLED',
      partitionSettings: {
        status: 'PARTITIONED',
      },
    },
  },
  'vlk.lintor': {
    name: 'Lintor',
    seedCatalogue: golf,
    sport: 'golf',
    tagline: 'Golf, every round and every hole',
    mark: 'M30 4L86 24L38 42V74C62 74 84 80 96 94H4C10 84 18 78 30 75Z',
    scene: 'golf',
    primary: '#13844C',
    background: '#06100B',
    surface: '#152B20',
    typeface: 'round',
    signUpFields: longSignUpForm.slice(0, 2),
    switches: { signupWithConsent: false },
  },
  'vlk.tarn': {
    name: 'Tarn',
    seedCatalogue: football,
    sport: 'football',
    tagline: 'The football league, all season',
    mark: 'M8 8H92V50C92 74 74 88 50 96C26 88 8 74 8 50ZM20 44C32 34 40 34 50 44S70 54 80 44V56C70 66 60 66 50 56S32 46 20 56Z',
    scene: 'stadium',
    primary: '#087E96',
    background: '#071012',
    surface: '#162A2E',
    typeface: 'condensed',
    hasCalendar: true,
    labels: { tabTable: 'Table' },
    switches: { hideSpoilers: 'ENABLED' },
    settings: { LUMO: 'ENABLED' },
  },
  'vlk.brae': {
    name: 'Brae',
    seedCatalogue: brae,
    tagline: 'Television from the hills to the coast',
    mark: 'M4 92C14 56 28 40 42 40C54 40 60 52 66 60C78 56 90 70 96 92ZM72 8A15 15 0 1 1 71.9 8Z',
    scene: 'sea',
    primary: '#5367E6',
    background: '#0B0D1D',
    surface: '#202542',
    typeface: 'round',
    switches: {
      fullGuestAccess: 'ALLOWED',
      epgPlaybackContentStatus: 'ENABLED',
      epgDvrHoursLive: 12,
      currentProgramPlaybackStatus: 'SKIP_TO_LIVE',
    },
  },
  'vlk.rusk': {
    name: 'Rusk',
    seedCatalogue: rodeo,
    sport: 'rodeo',
    tagline: 'Rodeo and the open range',
    mark: 'M14 92V46A36 36 0 0 1 86 46V92H66V46A16 16 0 0 0 34 46V92Z',
    scene: 'desert',
    primary: '#BA5715',
    background: '#140D08',
    surface: '#332319',
    typeface: 'condensed',
    switches: { pinLoginEnabled: true },
    appSettings: { enableNewAuthflow: 'DISABLED' },
    otherProviders: [
      { name: 'RUSK', order: 1, fields: [] },
      { name: 'VARNEL', order: 2, fields: [] },
    ],
  },
  'vlk.dunmorept': {
    name: 'Dunmore Portugal',
    seedCatalogue: dunmorePortugal,
    tagline: 'Channels and series for Portugal',
    mark: 'M8 96V10H24V22H38V10H62V22H76V10H92V96H62V70A12 12 0 0 0 38 70V96Z',
    scene: 'city',
    primary: '#0E826B',
    background: '#06100E',
    surface: '#152B26',
    typeface: 'round',
    switches: { epgPlaybackContentStatus: 'ENABLED', epgDvrHoursLive: 12 },
  },
  'vlk.dunmorebl': {
    name: 'Dunmore Benelux',
    seedCatalogue: dunmoreBenelux,
    tagline: 'Channels and series for the Low Countries',
    mark: 'M8 96V10H24V22H38V10H62V22H76V10H92V96ZM38 44V74H62V44Z',
    scene: 'drama',
    primary: '#C030C0',
    background: '#180918',
    surface: '#391C39',
    typeface: 'round',
    switches: { epgPlaybackContentStatus: 'ENABLED', epgDvrHoursLive: 12 },
  },
  'vlk.fenwick': {
    name: 'Fenwick',
    seedCatalogue: fenwick,
    tagline: 'Watch together, talk together',
    mark: 'M4 8H70V56H34L16 74V56H4ZM78 28H96V76H84V94L66 76H34L44 64H78Z',
    scene: 'stage',
    primary: '#418221',
    background: '#091006',
    surface: '#1C2B15',
    typeface: 'round',
    switches: { vpnAllowed: false },
  },
  'vlk.sandbox': {
    name: 'Sandbox',
    seedCatalogue: sandbox,
    tagline: 'Where new things are tried',
    mark: 'M50 4L92 27L50 50L8 27ZM4 36L46 59V98L4 75ZM96 36L54 59V98L96 75Z',
    scene: 'forest',
    primary: '#477993',
    background: '#090F12',
    surface: '#182931',
    hasAds: true,
    // For the lab's switch.
    hasDownloads: true,
    typeface: 'round',
    switches: {
      fullGuestAccess: 'ALLOWED',
      geoBlockedContentDisplayMode: 'SHOW',
      hasPromoNotification: true,
      hideSpoilers: 'ENABLED',
      pinLoginEnabled: true,
      requiresConfirmation: true,
    },
    signUpFields: longSignUpForm,
    otherProviders: [
      { name: 'QIRO', order: 1, fields: [] },
      { name: 'APPLE_ID', order: 2, fields: [], clientId: 'vlk.sandbox.web' },
      { name: 'FACEBOOK', order: 3, fields: [] },
      { name: 'GOOGLE', order: 4, fields: [], clientId: 'vlk.sandbox' },
      { name: 'OPENID_CONNECT', order: 5, fields: [], openIdClientName: 'Velk Identity' },
    ],
  },
};
