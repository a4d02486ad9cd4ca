import type { ReactNode } from 'react';
import { shallowEqual } from 'react-redux';
import type { ContentId } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { buildTabStyle, TabItem, Tabs } from '@/components/ui/Tabs';
import { FootballLiveStatSelectors } from '@/store/footballLiveStat/selectors';
import { useAppSelector } from '@/store/hooks';
import { HEADER_GAP } from './styles';
import { TabContent } from './TabContent';
import { getVisibleTabs, isCalledOff } from './tabs';
import { useMatchUpdates } from './useMatchUpdates';

interface Props {
  /** The host screen, which also requests the match. */
  componentId: string;
  matchId: ContentId;
  /** `TabItem` elements that follow the match's own tabs. */
  additionalTabs?: ReactNode;
}

/** The report, statistics, line-ups, other scores, table and facts of one match, kept up to date. */
export function MatchCentre({ componentId, matchId, additionalTabs }: Props) {
  const { theme } = useRealm();
  useMatchUpdates(matchId, componentId);
  const isFetching = useAppSelector(state => FootballLiveStatSelectors.getState(state).isFetching);
  const tabs = useAppSelector(state => getVisibleTabs(state, matchId), shallowEqual);
  // A match that is called off loses tabs, so the selected position may have none left.
  const tabsKey = useAppSelector(state => String(isCalledOff(state, matchId)));
  if (isFetching) return null;

  return (
    <Tabs key={tabsKey} styles={buildTabStyle(theme, HEADER_GAP)}>
      {tabs.map(tab => (
        <TabItem key={tab.label} label={tab.label} testID={tab.testID}>
          <TabContent tab={tab} componentId={componentId} matchId={matchId} />
        </TabItem>
      ))}
      {additionalTabs}
    </Tabs>
  );
}
