import type { ValueOf } from '@/utils/valueOf';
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
  name: Screens;
  icon: string;
  iconActive: string;
  passProps?: Record<string, unknown>;
}

/** The realms with tabs of their own; every other realm has the default ones. */
export const ITabItemStateKey = {
  DEFAULT: 'default',
  TARN: 'vlk.tarn',
  BRAE: 'vlk.brae',
  KEST: 'vlk.kest',
  KEST_SUL: 'vlk.kestsul',
  CORVEL: 'vlk.corvel',
  LINTOR: 'vlk.lintor',
} as const;
export type ITabItemStateKey = ValueOf<typeof ITabItemStateKey>;

const tab = <Name extends Screens>(
  label: TabLabelKey,
  name: Name,
  icon: string,
  iconActive = `${icon}Filled`,
) => ({ label, name, icon, iconActive });

const home = tab('tabHome', Screens.HOME, 'home');
const browse = tab('tabBrowse', Screens.BROWSE, 'browse');
const schedule = tab('tabSchedule', Screens.SCHEDULE, 'schedule');
const news = tab('tabNews', Screens.NEWS, 'news');
const search = tab('tabSearch', Screens.SEARCH, 'search');

const fightPromotion = [
  tab('tabUpcoming', Screens.EVENTS, 'schedule'),
  tab('tabResults', Screens.LIVE_STAT_EVENTS, 'liveStat'),
  tab('tabTollen', Screens.HOME, 'watch'),
  news,
  tab('tabAthletes', Screens.ATHLETES, 'glove'),
];

export const bottomTabs = {
  [ITabItemStateKey.DEFAULT]: [home, browse, schedule, tab('tabEPG', Screens.EPG, 'epg'), search],
  [ITabItemStateKey.TARN]: [
    home,
    tab('tabMatches', Screens.FOOTBALL_MATCHES, 'schedule'),
    news,
    tab('tabTable', Screens.LEAGUE_TABLE, 'standings'),
    search,
  ],
  [ITabItemStateKey.BRAE]: [
    home,
    browse,
    tab('tabSchedule', Screens.SCHEDULE, 'ppv'),
    { ...tab('tabEPG', Screens.CUSTOM_SECTION, 'epg'), passProps: { section: 'TV Guide' } },
    search,
  ],
  [ITabItemStateKey.KEST]: fightPromotion,
  [ITabItemStateKey.KEST_SUL]: fightPromotion,
  [ITabItemStateKey.CORVEL]: [
    tab('tabHome', Screens.HOME, 'epgVideo', 'epgVideo'),
    tab('tabBrowse', Screens.BROWSE, 'catalog', 'catalog'),
  ],
  [ITabItemStateKey.LINTOR]: [
    home,
    browse,
    schedule,
    tab('tabTable', Screens.GOLF_LEADERBOARD, 'standings'),
    search,
  ],
} satisfies Record<ITabItemStateKey, BottomTabItem[]>;
