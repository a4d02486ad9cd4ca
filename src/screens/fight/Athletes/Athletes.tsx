import { FlashList } from '@shopify/flash-list';
import { View } from 'react-native';
import type { Fighter } from '@/api/athlete';
import { useRealm } from '@/components/contexts/RealmContext';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Loader } from '@/components/ui/Loader';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { AthleteSelectors } from '@/store/athlete/selectors';
import { useAppSelector } from '@/store/hooks';
import { FilterHeader } from './FilterHeader';
import { ItemAthleteCard } from './ItemAthleteCard';
import { buildStyles } from './styles';
import { Tabs, useDirectory } from './useDirectory';

const KEEP_OFFSET = { disabled: true };
const getKey = ({ fighterID }: Fighter) => String(fighterID);

/** The fighters, by the ranking of a weight class or by the initial of their last name. */
export const Athletes = withScreenWrapper(
  ({ componentId, tabIconName }: ScreenComponentProps<typeof Screens.ATHLETES>) => {
    const styles = buildStyles(useRealm().theme);
    const athletes = useAppSelector(AthleteSelectors.getData);
    const isFetching = useAppSelector(state => AthleteSelectors.getState(state).isFetching);
    const canFetchMore = useAppSelector(state => AthleteSelectors.getState(state).canFetchMore);
    const { filters, retry, fetchNextPage, ...handlers } = useDirectory();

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
          isLoading={isFetching}
          noResults={{
            title: 'noResultsAthletesDescription',
            description: 'noResultsAthletes',
            icon: tabIconName ?? 'glove',
            action: retry,
          }}
        />
      </View>
    );
    const footer = (
      <View style={styles.footer}>
        <Loader />
      </View>
    );

    return (
      <View
        style={[styles.screen, { paddingTop: getStatusBarHeight() + StyleMetrics.TOP_BAR_HEIGHT }]}
      >
        <FlashList
          data={athletes}
          keyExtractor={getKey}
          renderItem={renderItem}
          onEndReached={fetchNextPage}
          onEndReachedThreshold={0.2}
          ListHeaderComponent={<FilterHeader {...filters} {...handlers} />}
          ListEmptyComponent={empty}
          ListFooterComponent={canFetchMore ? footer : null}
          maintainVisibleContentPosition={KEEP_OFFSET}
          contentInsetAdjustmentBehavior="never"
          showsVerticalScrollIndicator={false}
        />
      </View>
    );
  },
);
