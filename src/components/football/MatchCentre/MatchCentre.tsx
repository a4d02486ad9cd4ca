import { type ReactNode, useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { ContentId } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { buildTabStyle, TabItem, Tabs } from '@/components/ui/Tabs';
import type { LabelKey } from '@/services/translations';
import { FootballLiveStatSelectors } from '@/store/footballLiveStat/selectors';
import { useAppSelector } from '@/store/hooks';
import { HEADER_GAP } from './styles';
import { TabContent } from './TabContent';
import { getVisibleTabs, MATCH_TABS } from './tabs';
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
  useMatchUpdates(props.matchId);
  const isLoading = useAppSelector(state =>
    FootballLiveStatSelectors.isMatchLoading(state, props.matchId),
  );
  // Kept here, because a retry unmounts the tabs.
  const [selected, select] = useState<LabelKey>();
  return isLoading ? null : <MatchTabs {...props} selected={selected} onSelect={select} />;
}

interface MatchTabsProps extends Props {
  selected?: LabelKey;
  onSelect: (label: LabelKey) => void;
}

function MatchTabs({ componentId, matchId, additionalTabs, selected, onSelect }: MatchTabsProps) {
  const { theme } = useRealm();
  const tabs = useAppSelector(state => getVisibleTabs(state, matchId), shallowEqual);
  // The tab that is shown without a choice is selected too, because kick-off and full time put others
  // in front of it. The host's own tabs are not among the match's, and do not go.
  const first = tabs[0]?.label;
  const hasGone = MATCH_TABS.some(tab => tab.label === selected && !tabs.includes(tab));
  useEffect(() => {
    if (first && (!selected || hasGone)) onSelect(first);
  }, [first, hasGone, onSelect, selected]);

  return (
    <Tabs styles={buildTabStyle(theme, HEADER_GAP)} selected={selected} onSelect={onSelect}>
      {tabs.map(tab => (
        <TabItem key={tab.label} label={tab.label} testID={tab.testID}>
          <TabContent tab={tab} componentId={componentId} matchId={matchId} />
        </TabItem>
      ))}
      {additionalTabs}
    </Tabs>
  );
}
