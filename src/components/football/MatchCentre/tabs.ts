/*
 * Defines the tabs of the match centre and decides which of them a match shows. Each entry joins a
 * label and component to a test for data and the texts for when there is none. The match status
 * picks the visible entries, and the tab content then uses the same data test to choose between
 * component and empty state.
 */
import type { ComponentType } from 'react';
import type { ContentId } from '@/api/contentModel';
import { FootballMatchStatus } from '@/api/football';
import type { NoResultsProps } from '@/components/shell/NoResults';
import { TestIDs } from '@/config/testIDs';
import type { LabelKey } from '@/services/translations';
import type { RootState } from '@/store';
import { FootballLiveStatSelectors } from '@/store/footballLiveStat/selectors';
import type { FootballLiveStatMatch } from '@/store/footballLiveStat/types';
import { NO_TABLE } from '../LeagueTable';
import { LineUp } from '../LineUp';
import { LiveScore, NO_SCORES } from '../LiveScore';
import { LiveStat } from '../LiveStat';
import { NO_LINE_UP, NO_STATS } from '../noResults';
import { InfoTab } from './InfoTab';
import { LeagueTableTab } from './LeagueTableTab';
import { MatchReport } from './MatchReport';
import type { MatchTabProps } from './types';

/**
 * The label doubles as the identity of a tab: the selection and the filters below compare it, so
 * it has to be unique.
 */
export interface MatchCentreTab {
  label: LabelKey;
  component: ComponentType<MatchTabProps>;
  /**
   * False shows the empty state, and before kick-off or after a cancellation it hides the tab
   * altogether.
   */
  hasData: (match: FootballLiveStatMatch | undefined, state: RootState) => boolean;
  testID: string;
  withVerticalPadding: boolean;
  noResults: NoResultsProps;
}

/**
 * The order here is the order on screen, and the first visible tab is the one opened by default.
 */
export const MATCH_TABS: MatchCentreTab[] = [
  {
    label: 'matchReport',
    component: MatchReport,
    hasData: match => Boolean(match?.matchData.matchReports?.length),
    testID: TestIDs.MATCH_REPORT_TAB,
    withVerticalPadding: true,
    noResults: {
      title: 'noResultsTitleMatchReport',
      description: 'noResultsDescriptionReport',
      icon: 'NoNews',
    },
  },
  {
    label: 'liveStat',
    component: LiveStat,
    hasData: match => match !== undefined,
    testID: TestIDs.FOOTBALL_MATCH_CENTRE_LIVE_STAT_TAB,
    withVerticalPadding: false,
    noResults: NO_STATS,
  },
  {
    label: 'lineup',
    component: LineUp,
    // Only the home team is examined, and one player whose status is not "SUB" is enough. A squad
    // made up of substitutes alone does not count as a line-up.
    hasData: match =>
      Object.values(match?.homeTeamStats.players ?? {}).some(({ status }) => status !== 'SUB'),
    testID: TestIDs.FOOTBALL_MATCH_CENTRE_LINE_UP_TAB,
    withVerticalPadding: true,
    noResults: NO_LINE_UP,
  },
  {
    label: 'liveScore',
    component: LiveScore,
    // Looks at the scores of the day, whichever match is open.
    hasData: (_, { footballLiveScore }) => footballLiveScore.ids.length > 0,
    testID: TestIDs.FOOTBALL_MATCH_CENTRE_LIVE_SCORE_TAB,
    withVerticalPadding: false,
    noResults: NO_SCORES,
  },
  {
    label: 'leagueTable',
    component: LeagueTableTab,
    hasData: (_, { footballStanding }) => Object.keys(footballStanding.standings).length > 0,
    testID: TestIDs.FOOTBALL_MATCH_CENTRE_LEAGUE_TABLE_TAB,
    withVerticalPadding: false,
    noResults: NO_TABLE,
  },
  {
    label: 'infoTab',
    component: InfoTab,
    hasData: () => true,
    testID: TestIDs.INFO_TAB,
    withVerticalPadding: true,
    noResults: {
      title: 'noResultsTitleInfoTab',
      description: 'noResultsDescriptionInfoTab',
      icon: 'Error',
    },
  },
];

/**
 * Tabs that make no sense for a match that is not played, even if the store has data for them.
 */
const NEED_PLAY: LabelKey[] = ['liveStat', 'liveScore', 'leagueTable'];

/**
 * Returns the entries of the list above, not copies. The match centre relies on this when it
 * compares results shallowly and looks for a selected tab that has gone.
 */
export function getVisibleTabs(state: RootState, matchId: ContentId) {
  const match = FootballLiveStatSelectors.getStoredMatch(state, matchId);
  switch (match?.matchData.matchStatus) {
    case FootballMatchStatus.PRE_MATCH:
    case FootballMatchStatus.POSTPONED:
    case FootballMatchStatus.CANCELLED:
    case FootballMatchStatus.ABANDONED:
      // The info tab always passes, so this list is not empty.
      return MATCH_TABS.filter(tab => !NEED_PLAY.includes(tab.label) && tab.hasData(match, state));
    case FootballMatchStatus.LIVE:
      // A report that exists is hidden during play, and the other tabs stay even without data.
      return MATCH_TABS.filter(tab => tab.label !== 'matchReport');
    // Also reached while no match is stored, so a failed request still has tabs in which to show
    // its retry.
    default:
      return MATCH_TABS;
  }
}
