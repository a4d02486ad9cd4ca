/*
 * Defines the bottom tabs once in a table with short names, then builds the default list and the
 * list of each realm by looking names up in it. The order of the names is the order of the items.
 * A realm that has no `tabs` ends up with an undefined entry, so code that looks up a realm must
 * be ready to use `default`.
 */
import { realms } from './realm/realms';
import { Screens } from './screens';

/** Listed here because config cannot import `LabelKey`; `getLabel` checks these where it is called. */
type TabLabelKey =
  | 'tabAthletes'
  | 'tabBrowse'
  | 'tabEPG'
  | 'tabHome'
  | 'tabMatches'
  | 'tabNews'
  | 'tabResults'
  | 'tabSchedule'
  | 'tabSearch'
  | 'tabTable'
  | 'tabTollen'
  | 'tabUpcoming';

export interface BottomTabItem {
  label: TabLabelKey;
  /**
   * Not unique among the tabs: `home`, `videoHome` and `tollen` share `Screens.HOME`, so a screen
   * alone does not identify a tab.
   */
  name: Screens;
  icon: string;
  iconActive: string;
  /**
   * Only `guideSection` sets this, as its screen is given the section by name.
   */
  passProps?: Record<string, unknown>;
}

/** Keeps the literal types, because `getTabs` checks the icons and the props. */
const tab = <Name extends Screens, Icon extends string, ActiveIcon extends string>(
  label: TabLabelKey,
  name: Name,
  icon: Icon,
  iconActive: ActiveIcon,
) => ({ label, name, icon, iconActive });

/** Every tab that a realm can list. */
const tabs = {
  home: tab('tabHome', Screens.HOME, 'home', 'homeFilled'),
  browse: tab('tabBrowse', Screens.BROWSE, 'browse', 'browseFilled'),
  schedule: tab('tabSchedule', Screens.SCHEDULE, 'schedule', 'scheduleFilled'),
  guide: tab('tabEPG', Screens.EPG, 'epg', 'epgFilled'),
  search: tab('tabSearch', Screens.SEARCH, 'search', 'searchFilled'),
  news: tab('tabNews', Screens.NEWS, 'news', 'newsFilled'),

  footballMatches: tab('tabMatches', Screens.FOOTBALL_MATCHES, 'schedule', 'scheduleFilled'),
  leagueTable: tab('tabTable', Screens.LEAGUE_TABLE, 'standings', 'standingsFilled'),
  golfLeaderboard: tab('tabTable', Screens.GOLF_LEADERBOARD, 'standings', 'standingsFilled'),

  upcoming: tab('tabUpcoming', Screens.EVENTS, 'schedule', 'scheduleFilled'),
  results: tab('tabResults', Screens.LIVE_STAT_EVENTS, 'liveStat', 'liveStatFilled'),
  tollen: tab('tabTollen', Screens.HOME, 'watch', 'watchFilled'),
  athletes: tab('tabAthletes', Screens.ATHLETES, 'glove', 'gloveFilled'),

  // Variants of the tabs above.
  videoHome: tab('tabHome', Screens.HOME, 'epgVideo', 'epgVideo'),
  catalogue: tab('tabBrowse', Screens.BROWSE, 'catalog', 'catalog'),
  payPerView: tab('tabSchedule', Screens.SCHEDULE, 'ppv', 'ppvFilled'),
  guideSection: {
    ...tab('tabEPG', Screens.CUSTOM_SECTION, 'epg', 'epgFilled'),
    passProps: { section: 'TV Guide' },
  },
} satisfies Record<string, BottomTabItem>;
/**
 * `satisfies` checks the table without widening its keys, so a new entry extends this type by
 * itself and a misspelt name fails to compile.
 */
export type TabName = keyof typeof tabs;

/**
 * Keeps the order and any duplicates of the names, and returns the table's own objects: `['news',
 * 'home']` gives the news tab and then the home tab. Changing an item would therefore change it in
 * each list that holds it.
 */
const getItems = (names: TabName[]) => names.map(name => tabs[name]);
/**
 * Taken from the function so that the items keep their literal screens and icons, which
 * `BottomTabItem[]` would widen.
 */
type Items = ReturnType<typeof getItems>;

/** The default tabs, and those of each realm that lists its own. */
export const bottomTabs: { default: Items; [realm: string]: Items | undefined } = {
  default: getItems(['home', 'browse', 'schedule', 'guide', 'search']),
  ...Object.fromEntries(
    Object.entries(realms).map(([realm, config]) => [realm, config.tabs && getItems(config.tabs)]),
  ),
};
