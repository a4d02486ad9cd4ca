/*
 * Describes each realm as plain data: its name, colours, fonts, languages and its departures from
 * the usual realm document. The table is keyed by realm id and computes nothing. Its font choice
 * is a key of the font table, which the compiler checks, while the override fields borrow their
 * types from the realm document, so a change of that document's type shows up here as a type
 * error.
 */
import type { AppSettings, RealmDocument } from '../../src/config/realm/document';

/** What tells one client of the platform from another; the rest of its document follows from it. */
export interface Identity {
  /**
   * Shown to people as written, so it may contain spaces, as in "Kest Sul". The id is the key of
   * the table and not part of the entry.
   */
  name: string;
  /** In one line, what one watches there. */
  programme: string;
  /**
   * The colours here are "#" and six hex digits. The contrast tests cut brand colours at fixed
   * offsets, so a short form such as #fff would be read as 255, 15 and NaN. They ask a brand's
   * primary for more than 4.5 against white, which means a luminance below about 0.183, and for
   * more than 3 against its background. For example, #1872D9 gives about 4.7 against white and
   * about 4.1 against #080F16.
   */
  primary: string;
  /**
   * The darkest of the three colours in each entry. A lighter value lowers the contrast with the
   * primary colour, which has little room to rise because of the limit against white.
   */
  background: string;
  /**
   * A slightly lighter tone than the background. The card placeholders of a brand fade from its
   * surface colour towards its background, so two equal values would flatten that gradient.
   */
  surface: string;
  /**
   * A key of FONTS and not a font name, so an unknown set fails to compile.
   */
  fonts: FontSet;
  /**
   * Locale codes of a language and a region, joined by an underscore. The search index translates
   * by the first two letters only, so es_ES and es_MX get the same texts there.
   */
  languages: string[];
  /** What differs from the usual document. */
  switches?: Partial<RealmDocument>;
  /**
   * The values given here are strings even for a yes or no, as in WITH_COOKIE_BANNER: 'true'. The
   * asset test calls startsWith on each settings value of the sandbox document, and a boolean
   * would make it throw.
   */
  settings?: RealmDocument['settings'];
  /**
   * Kept apart from the settings above because it has a type of its own; an entry may set either,
   * both or neither.
   */
  appSettings?: AppSettings;
}

/**
 * Derived from the keys of FONTS, so a set added there becomes a valid choice here without a
 * second edit.
 */
type FontSet = keyof typeof FONTS;

/** Each name is that of a file of backend/assets/fonts. */
export const FONTS = {
  condensed: { title: 'BarlowCondensed-Bold', text: 'Barlow-Regular', bold: 'Barlow-SemiBold' },
  round: { title: 'Manrope-Bold', text: 'Manrope-Regular', bold: 'Manrope-Bold' },
};

/**
 * The key is the realm id that clients send in URLs. Tests name vlk.ostrel and vlk.sandbox
 * directly, so renaming either of these means changing the tests as well.
 */
export const identities: Record<string, Identity> = {
  'vlk.ostrel': {
    name: 'Ostrel',
    programme: 'Sport, films and stories from far places',
    primary: '#D23E11',
    background: '#0B0D12',
    surface: '#1C212B',
    fonts: 'condensed',
    languages: ['en_US', 'es_ES', 'fr_FR', 'ar_AE'],
    switches: {
      fullGuestAccess: 'ALLOWED',
      watchlistsEnabled: true,
      pinLoginEnabled: true,
      hideSpoilers: 'ENABLED',
    },
  },
  'vlk.corvel': {
    name: 'Corvel',
    programme: 'Public television, live and on demand',
    primary: '#1872D9',
    background: '#080F16',
    surface: '#1A2837',
    fonts: 'round',
    languages: ['en_US', 'fr_FR', 'ar_AE'],
    switches: {
      fullGuestAccess: 'ALLOWED',
      epgMatrix: 'ENABLED',
      epgPlaybackContentStatus: 'ENABLED',
      epgDvrHoursLive: 24,
      currentProgramPlaybackStatus: 'RESTART',
    },
    settings: { WITH_COOKIE_BANNER: 'true' },
  },
  'vlk.kest': {
    name: 'Kest',
    programme: 'The fight nights, every bout',
    primary: '#E4132E',
    background: '#0B0A0B',
    surface: '#2A1518',
    fonts: 'condensed',
    languages: ['en_US', 'es_MX'],
    switches: { vcidInjection: 'ENABLED', hideSpoilers: 'ENABLED' },
  },
  'vlk.kestsul': {
    name: 'Kest Sul',
    programme: 'Fight nights of the south',
    primary: '#A36509',
    background: '#120E07',
    surface: '#2F2517',
    fonts: 'condensed',
    languages: ['pt_PT', 'es_MX', 'en_US'],
    switches: { vcidInjection: 'ENABLED' },
  },
  'vlk.admkest': {
    name: 'Kest Academy',
    programme: 'Technique, camps and amateur bouts',
    primary: '#D6267E',
    background: '#190911',
    surface: '#3C1D2C',
    fonts: 'condensed',
    languages: ['en_US'],
  },
  'vlk.pravo': {
    name: 'Pravo',
    programme: 'Basketball, from tip-off to buzzer',
    primary: '#934FE0',
    background: '#130B1C',
    surface: '#2F1F41',
    fonts: 'condensed',
    languages: ['en_US', 'es_ES', 'ru_RU'],
    switches: {
      optionalPartitionsStatus: 'ENABLED',
      partitionSettings: {
        status: 'PARTITIONED',
      },
    },
  },
  'vlk.lintor': {
    name: 'Lintor',
    programme: 'Golf, every round and every hole',
    primary: '#13844C',
    background: '#06100B',
    surface: '#152B20',
    fonts: 'round',
    languages: ['en_US', 'en_GB', 'ja_JP'],
  },
  'vlk.tarn': {
    name: 'Tarn',
    programme: 'The football league, all season',
    primary: '#087E96',
    background: '#071012',
    surface: '#162A2E',
    fonts: 'condensed',
    languages: ['en_GB', 'de_DE'],
    settings: { SEASONAL_CALENDAR: 'AUTUMN_SPRING', LUMO: 'ENABLED' },
  },
  'vlk.brae': {
    name: 'Brae',
    programme: 'Television from the hills to the coast',
    primary: '#5367E6',
    background: '#0B0D1D',
    surface: '#202542',
    fonts: 'round',
    languages: ['en_GB'],
    switches: {
      fullGuestAccess: 'ALLOWED',
      epgMatrix: 'ENABLED',
      epgPlaybackContentStatus: 'ENABLED',
      epgDvrHoursLive: 12,
      currentProgramPlaybackStatus: 'SKIP_TO_LIVE',
    },
  },
  'vlk.rusk': {
    name: 'Rusk',
    programme: 'Rodeo and the open range',
    primary: '#BA5715',
    background: '#140D08',
    surface: '#332319',
    fonts: 'condensed',
    languages: ['en_US'],
    appSettings: { enableNewAuthflow: 'DISABLED' },
  },
  'vlk.dunmorept': {
    name: 'Dunmore Portugal',
    programme: 'Channels and series for Portugal',
    primary: '#0E826B',
    background: '#06100E',
    surface: '#152B26',
    fonts: 'round',
    languages: ['pt_PT', 'en_US'],
    switches: { epgMatrix: 'ENABLED', epgPlaybackContentStatus: 'ENABLED', epgDvrHoursLive: 12 },
  },
  'vlk.dunmorebl': {
    name: 'Dunmore Benelux',
    programme: 'Channels and series for the Low Countries',
    primary: '#C030C0',
    background: '#180918',
    surface: '#391C39',
    fonts: 'round',
    languages: ['fr_FR', 'de_DE', 'en_US'],
    switches: { epgMatrix: 'ENABLED', epgPlaybackContentStatus: 'ENABLED', epgDvrHoursLive: 12 },
  },
  'vlk.fenwick': {
    name: 'Fenwick',
    programme: 'Watch together, talk together',
    primary: '#418221',
    background: '#091006',
    surface: '#1C2B15',
    fonts: 'round',
    languages: ['en_US', 'fr_CA'],
    switches: { vpnAllowed: false },
  },
  'vlk.sandbox': {
    name: 'Sandbox',
    programme: 'Where new things are tried',
    primary: '#477993',
    background: '#090F12',
    surface: '#182931',
    fonts: 'round',
    languages: ['en_US', 'es_ES', 'fr_FR', 'de_DE', 'pt_PT', 'ru_RU', 'ja_JP', 'ar_AE'],
    switches: {
      fullGuestAccess: 'ALLOWED',
      hasPromoNotification: true,
      requiresConfirmation: true,
      watchlistsEnabled: true,
    },
  },
};
