import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { View } from 'react-native';
import type { Fighter } from '@/api/athlete';
import { useRealm } from '@/components/contexts/RealmContext';
import { useKeyExtractor } from '@/components/hooks/useKeyExtractor';
import { useNextPage } from '@/components/hooks/useNextPage';
import { useScrollToTop } from '@/components/hooks/useScrollToTop';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { NextPageFooter } from '@/components/ui/NextPageFooter';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { AthleteSelectors } from '@/store/athlete/selectors';
import { useAppSelector } from '@/store/hooks';
import { FilterHeader } from './FilterHeader';
import { ItemAthleteCard } from './ItemAthleteCard';
import { buildStyles } from './styles';
import { Tabs, useDirectory } from './useDirectory';

const FOOTER_HEIGHT = 130;
const KEEP_OFFSET = { disabled: true };
const getKey = ({ fighterID }: Fighter) => String(fighterID);

/** The fighters, by the ranking of a weight class or by the initial of their last name. */
export const Athletes = withScreenWrapper(
  ({ componentId, tabIconName, tabIndex }: ScreenComponentProps<typeof Screens.ATHLETES>) => {
    const styles = buildStyles(useRealm().theme);
    const athletes = useAppSelector(AthleteSelectors.getData);
    const athleteState = useAppSelector(AthleteSelectors.getState);
    const { filters, retry, fetchNextPage, ...handlers } = useDirectory();
    const listRef = useScrollToTop<FlashListRef<Fighter>>({
      tabIndex,
      componentName: Screens.ATHLETES,
    });

    const nextPageProps = useNextPage(athletes, { ...athleteState, onEndReached: fetchNextPage });

    const renderItem = ({ item }: { item: Fighter }) => (
      <ItemAthleteCard
        {...item}
        componentId={componentId}
        id={item.fighterID}
        externalId={item.externalSource?.id}
        rank={filters.activeTab === Tabs.RANKINGS ? item.rank : ''}
      />
    );
    const empty = (
      <View style={styles.empty}>
        <ContentLoader
          key={Object.values(filters).join()}
          isLoading={athleteState.isFetching}
          noResults={{
            title: 'noResultsAthletesDescription',
            description: 'noResultsAthletes',
            icon: tabIconName ?? 'glove',
            hasFailed: athleteState.error,
            action: retry,
          }}
        />
      </View>
    );
    const footer = (
      <NextPageFooter
        loaderHeight={FOOTER_HEIGHT}
        hasFailed={athleteState.hasNextPageFailed}
        onRetry={fetchNextPage}
      />
    );

    return (
      <View
        style={[styles.screen, { paddingTop: getStatusBarHeight() + StyleMetrics.TOP_BAR_HEIGHT }]}
      >
        <FlashList
          ref={listRef}
          {...nextPageProps}
          keyExtractor={useKeyExtractor(athletes, getKey)}
          renderItem={renderItem}
          onEndReachedThreshold={0.2}
          ListHeaderComponent={<FilterHeader {...filters} {...handlers} />}
          ListEmptyComponent={empty}
          ListFooterComponent={athleteState.canFetchMore && athletes.length > 0 ? footer : null}
          maintainVisibleContentPosition={KEEP_OFFSET}
          contentInsetAdjustmentBehavior="never"
          showsVerticalScrollIndicator={false}
        />
      </View>
    );
  },
);
