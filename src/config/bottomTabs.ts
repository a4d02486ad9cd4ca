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

/** Keeps the literal types, because `getTabs` checks the icons and the props. */
const tab = <Name extends Screens, Icon extends string, ActiveIcon extends string>(
  label: TabLabelKey,
  name: Name,
  icon: Icon,
  iconActive: ActiveIcon,
) => ({ label, name, icon, iconActive });

const home = tab('tabHome', Screens.HOME, 'home', 'homeFilled');
const browse = tab('tabBrowse', Screens.BROWSE, 'browse', 'browseFilled');
const schedule = tab('tabSchedule', Screens.SCHEDULE, 'schedule', 'scheduleFilled');
const news = tab('tabNews', Screens.NEWS, 'news', 'newsFilled');
const search = tab('tabSearch', Screens.SEARCH, 'search', 'searchFilled');

const fightPromotion = [
  tab('tabUpcoming', Screens.EVENTS, 'schedule', 'scheduleFilled'),
  tab('tabResults', Screens.LIVE_STAT_EVENTS, 'liveStat', 'liveStatFilled'),
  tab('tabTollen', Screens.HOME, 'watch', 'watchFilled'),
  news,
  tab('tabAthletes', Screens.ATHLETES, 'glove', 'gloveFilled'),
];

export const bottomTabs = {
  [ITabItemStateKey.DEFAULT]: [
    home,
    browse,
    schedule,
    tab('tabEPG', Screens.EPG, 'epg', 'epgFilled'),
    search,
  ],
  [ITabItemStateKey.TARN]: [
    home,
    tab('tabMatches', Screens.FOOTBALL_MATCHES, 'schedule', 'scheduleFilled'),
    news,
    tab('tabTable', Screens.LEAGUE_TABLE, 'standings', 'standingsFilled'),
    search,
  ],
  [ITabItemStateKey.BRAE]: [
    home,
    browse,
    tab('tabSchedule', Screens.SCHEDULE, 'ppv', 'ppvFilled'),
    {
      ...tab('tabEPG', Screens.CUSTOM_SECTION, 'epg', 'epgFilled'),
      passProps: { section: 'TV Guide' },
    },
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
    tab('tabTable', Screens.GOLF_LEADERBOARD, 'standings', 'standingsFilled'),
    search,
  ],
} satisfies Record<ITabItemStateKey, BottomTabItem[]>;
