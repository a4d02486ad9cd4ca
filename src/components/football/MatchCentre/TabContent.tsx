/*
 * Fills one tab of the match centre: the score bar on top, then the tab's component, or its empty
 * state with a retry. The tab definition supplies the component, the data test and the texts,
 * while the match, failure and spoiler setting are read here.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useHideSpoilers } from '@/components/hooks/useHideSpoilers';
import { NoResults } from '@/components/shell/NoResults';
import { FootballLiveStatActions } from '@/store/footballLiveStat/actions';
import { FootballLiveStatSelectors } from '@/store/footballLiveStat/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getFailure } from '@/store/recordStatus';
import { ScoreBar } from '../ScoreBar';
import { styles } from './styles';
import type { MatchCentreTab } from './tabs';
import type { MatchTabProps } from './types';

type Props = Pick<MatchTabProps, 'componentId' | 'matchId'> & { tab: MatchCentreTab };

/** Each tab scrolls by itself, because a host's tab may hold a virtualised list. */
export function TabContent({ tab, ...host }: Props) {
  // Each mounted tab keeps its own selector instance.
  const [getMatchById] = useState(FootballLiveStatSelectors.makeGetMatchById);
  const data = useAppSelector(state => getMatchById(state, host.matchId));
  // The test receives the match as stored, not the populated one above, and the whole state,
  // because some tabs depend on other data.
  const hasData = useAppSelector(state =>
    tab.hasData(FootballLiveStatSelectors.getStoredMatch(state, host.matchId), state),
  );
  // A failure is looked up only while there is no match, so a failed refresh does not replace what
  // is already shown.
  const failure = useAppSelector(state =>
    data ? undefined : getFailure(host.matchId, FootballLiveStatSelectors.getState(state)),
  );
  const hideSpoilers = useHideSpoilers();
  const dispatch = useAppDispatch();
  const retry = () => dispatch(FootballLiveStatActions.fetchRequest({ matchId: host.matchId }));

  // Only a failure other than "not found" reads as an error. After a 404, or with no failure at
  // all, the tab's own texts appear.
  return (
    <ScrollView
      tabIndex={0}
      showsVerticalScrollIndicator={false}
      style={styles.scroll}
      contentContainerStyle={styles.tab}
    >
      <ScoreBar data={data} shouldHideScore={hideSpoilers} />
      {hasData ? (
        <View style={[styles.frame, tab.withVerticalPadding && styles.verticalPadding]}>
          <tab.component {...host} data={data} hideSpoilers={hideSpoilers} />
        </View>
      ) : (
        // Line-ups and reports appear in a later response, and no message brings them.
        <NoResults {...tab.noResults} hasFailed={failure?.isNotFound === false} action={retry} />
      )}
    </ScrollView>
  );
}
