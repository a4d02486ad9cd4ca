/*
 * Shows a match's statistics, line-up or live scores in a panel with three tabs. The outer
 * component holds the selected tab and draws the tab bar; `TabContent` reads the store and settles
 * what the tab shows. It passes its view to `ContentLoader` together with the loading state and
 * the tab's empty state. The panel requests nothing on mounting, so a request is sent from here
 * only when the user presses retry.
 */
import { memo, type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { ContentId } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { useHideSpoilers } from '@/components/hooks/useHideSpoilers';
import { useLeftToRightRow } from '@/components/hooks/useLeftToRightRow';
import { ContentLoader } from '@/components/shell/ContentLoader';
import type { NoResultsProps } from '@/components/shell/NoResults';
import { Icon, type IconName } from '@/components/ui/Icon';
import { getStatusBarHeight } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { hasNotch } from '@/platform/window/insets';
import { getLabel, type LabelKey } from '@/services/translations';
import { isAndroid } from '@/services/utilities';
import { FootballLiveScoreSelectors } from '@/store/footballLiveScore/selectors';
import { FootballLiveStatActions } from '@/store/footballLiveStat/actions';
import { FootballLiveStatSelectors } from '@/store/footballLiveStat/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LineUpSmall } from '../LineUp';
import { LiveScore, NO_SCORES } from '../LiveScore';
import { NO_LINE_UP, NO_STATS } from '../noResults';
import { LiveStatSmall } from './LiveStatSmall';
import { buildStyles } from './styles';

interface Props {
  matchId: ContentId;
  /** The width of the strip beside the player. */
  width: number;
}

interface PanelTab {
  label: LabelKey;
  icon: IconName;
  noResults: NoResultsProps;
}

/**
 * `as const` keeps the labels as literal types, from which the type of `views` below is derived,
 * so a new tab does not compile until it has a view. `satisfies` checks the entries without
 * widening them.
 */
const TABS = [
  { label: 'liveStat', icon: 'PlayerStat', noResults: NO_STATS },
  { label: 'lineup', icon: 'PlayerLineUp', noResults: NO_LINE_UP },
  { label: 'liveScore', icon: 'PlayerScores', noResults: NO_SCORES },
] as const satisfies PanelTab[];

type Tab = (typeof TABS)[number];

/**
 * On Android the layer gets no size limits. Elsewhere it is held to the given width, and on a
 * device with a notch the margin keeps it clear by the height of the status bar.
 */
const getLayerSize = (width: number) =>
  isAndroid() ? undefined : { maxWidth: width, marginRight: hasNotch() ? getStatusBarHeight() : 0 };

/** The statistics panel beside the full-screen player. The video screen requests the match. */
export const FootballPlayerLiveStat = memo(function FootballPlayerLiveStat(props: Props) {
  const styles = buildStyles(useRealm().theme);
  const leftToRight = useLeftToRightRow();
  // Holds an entry of `TABS` itself. The list is a module constant, so comparing by identity is
  // enough to find the selected tab.
  const [selectedTab, setSelectedTab] = useState<Tab>(TABS[0]);

  return (
    <View style={[styles.panel, leftToRight]} testID="footballPanel">
      <View style={[styles.layer, getLayerSize(props.width)]}>
        <Icon icon="Tarn" width={260} height={270} style={styles.emblem} />
        <View style={styles.tabs} role="tablist">
          {TABS.map(tab => {
            const isSelected = tab === selectedTab;
            return (
              <Touchable
                key={tab.label}
                onPress={() => setSelectedTab(tab)}
                accessibilityRole="tab"
                aria-selected={isSelected}
                style={[styles.tab, isSelected && styles.selectedTab]}
              >
                <View style={[styles.tabContent, isSelected && styles.selectedTabContent]}>
                  <Icon icon={tab.icon} width={20} height={20} style={styles.tabIcon} />
                  <VLKText style={styles.tabLabel} numberOfLines={1}>
                    {getLabel(tab.label).toUpperCase()}
                  </VLKText>
                </View>
                {isSelected && <View style={styles.tabBar} />}
              </Touchable>
            );
          })}
        </View>
        {/* The key makes each tab start at its top. */}
        <ScrollView tabIndex={0} key={selectedTab.label} showsVerticalScrollIndicator={false}>
          <View style={styles.content}>
            <TabContent tab={selectedTab} matchId={props.matchId} />
          </View>
        </ScrollView>
      </View>
    </View>
  );
});

/**
 * Sits inside the ScrollView that is keyed by tab, so it mounts afresh on each change of tab, and
 * its selectors are created anew.
 */
function TabContent({ tab, matchId }: { tab: Tab; matchId: ContentId }) {
  // The factory is passed without being called. React calls it once as the initial state, so this
  // component keeps its own selector across renders rather than making one each time.
  const [getMatch] = useState(FootballLiveStatSelectors.makeGetMatchById);
  const [getLiveScores] = useState(FootballLiveScoreSelectors.makeGetData);
  const match = useAppSelector(state => getMatch(state, matchId));
  // Reduced to a boolean, so that new scores do not rerender this component as long as there are
  // some.
  const hasLiveScores = useAppSelector(state => getLiveScores(state).length > 0);
  const isLoading = useAppSelector(state =>
    FootballLiveStatSelectors.isMatchLoading(state, matchId),
  );
  const hideSpoilers = useHideSpoilers();
  const dispatch = useAppDispatch();
  // Requests the match, whichever tab is open.
  const retry = () => dispatch(FootballLiveStatActions.fetchRequest({ matchId }));

  // A view is falsy when its tab has nothing to show, which is what `ContentLoader` receives as
  // its data. The `!!` turns a length of 0 or a missing match into false, since a bare 0 would be
  // rendered as text or passed on as data. The home team's line-up alone decides whether the
  // line-up is shown. Only the selected element is rendered; the other two are merely created.
  const views: Record<Tab['label'], ReactNode> = {
    liveStat: match && <LiveStatSmall data={match} hideSpoilers={hideSpoilers} />,
    lineup: !!match?.homeTeamStats.lineup.length && (
      <LineUpSmall data={match} hideSpoilers={hideSpoilers} />
    ),
    liveScore: hasLiveScores && <LiveScore hideSpoilers={hideSpoilers} />,
  };
  const view = views[tab.label];

  // Loading refers to the match request on all three tabs, including the live scores, which come
  // from another part of the store. If the match is there but a tab is empty, no retry is offered.
  return (
    <ContentLoader
      data={view}
      isLoading={isLoading}
      // Without a match, its request has failed.
      noResults={{ ...tab.noResults, isSmall: true, action: match ? undefined : retry }}
    >
      {view}
    </ContentLoader>
  );
}
