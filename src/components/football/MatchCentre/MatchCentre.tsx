import { type ReactNode, useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { ContentId } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { buildTabStyle, TabItem, Tabs } from '@/components/ui/Tabs';
import { FootballLiveStatSelectors } from '@/store/footballLiveStat/selectors';
import { useAppSelector } from '@/store/hooks';
import { HEADER_GAP } from './styles';
import { TabContent } from './TabContent';
import { getVisibleTabs, type MatchCentreTab } from './tabs';
import { useMatchUpdates } from './useMatchUpdates';

interface Props {
  /** The host screen, which also requests the match. */
  componentId: string;
  matchId: ContentId;
  /** `TabItem` elements that follow the match's own tabs. */
  additionalTabs?: ReactNode;
}

/** The report, statistics, line-ups, other scores, table and facts of one match, kept up to date. */
export function MatchCentre(props: Props) {
  useMatchUpdates(props.matchId, props.componentId);
  const isFetching = useAppSelector(state => FootballLiveStatSelectors.getState(state).isFetching);
  const [selectedTab, selectTab] = useState<MatchCentreTab>();
  return isFetching ? null : (
    <MatchTabs {...props} initialTab={selectedTab} onTabChange={selectTab} />
  );
}

interface MatchTabsProps extends Props {
  /** Without it, the first tab. */
  initialTab?: MatchCentreTab;
  onTabChange: (tab: MatchCentreTab | undefined) => void;
}

function MatchTabs({ componentId, matchId, additionalTabs, ...props }: MatchTabsProps) {
  const { theme } = useRealm();
  const tabs = useAppSelector(state => getVisibleTabs(state, matchId), shallowEqual);
  // Kick-off and full time put other tabs in front of the one that is being read.
  const [initialTab] = useState(props.initialTab ?? tabs[0]);
  const initialIndex = tabs.findIndex(({ label }) => label === initialTab?.label);

  return (
    <Tabs
      styles={buildTabStyle(theme, HEADER_GAP)}
      defaultTabIndex={Math.max(0, initialIndex)}
      onTabChange={index => props.onTabChange(tabs[index])}
    >
      {tabs.map(tab => (
        <TabItem key={tab.label} label={tab.label} testID={tab.testID}>
          <TabContent tab={tab} componentId={componentId} matchId={matchId} />
        </TabItem>
      ))}
      {additionalTabs}
    </Tabs>
  );
}
