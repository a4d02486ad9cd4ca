import { memo, useCallback, useState } from 'react';
import { StyleSheet, TouchableHighlight, View } from 'react-native';
import type { WatchlistSummary } from '@/api/watchlist';
import { tint } from '@/assets/colours';
import { GRID_COLUMNS } from '@/components/catalogue/Card';
import { getTopInset } from '@/components/catalogue/SectionList/topInset';
import { showWatchlistSheet } from '@/components/collections/WatchlistSheet';
import { useRealm } from '@/components/contexts/RealmContext';
import { useStyleMetrics } from '@/components/hooks/useStyleMetrics';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { EnhancedFlatList } from '@/components/shell/EnhancedFlatList';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { ButtonIcon } from '@/components/ui/ButtonIcon';
import { ContentAnimation } from '@/components/ui/ContentAnimation';
import { FadeAnimation } from '@/components/ui/FadeAnimation';
import { Loader } from '@/components/ui/Loader';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { Screens } from '@/config/screens';
import { navigate, type ScreenComponentProps } from '@/navigation';
import { callConfirmPrompt } from '@/services/alerts';
import { getLabel } from '@/services/translations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { WatchlistActions } from '@/store/watchlist/actions';
import { WatchlistSelectors } from '@/store/watchlist/selectors';
import { COLLECTION } from '@/store/watchlist/types';
import { QuadImage } from './QuadImage';
import { useTopBarButton } from './useTopBarButton';
import { useWatchlistFetch } from './useWatchlistFetch';

const create = () => showWatchlistSheet();

const NO_WATCHLISTS = {
  title: 'noWatchlists',
  description: 'noWatchlistsAvailable',
  icon: 'Watchlist',
  actionText: 'create',
  action: create,
} as const;

function WatchlistsScreen({
  componentId,
}: ScreenComponentProps<typeof Screens.WATCHLIST_COLLECTION>) {
  const dispatch = useAppDispatch();
  const { watchlists, pagingInfo } = useAppSelector(WatchlistSelectors.getState);
  const fetch = useCallback(() => dispatch(WatchlistActions.fetchRequest()), [dispatch]);
  const { failure, ...status } = useWatchlistFetch(fetch, COLLECTION);
  useTopBarButton(componentId, {
    icon: 'Plus',
    label: getLabel('createWatchlist'),
    onPress: create,
  });

  const [topInset] = useState(getTopInset);
  return (
    <ContentLoader
      data={watchlists}
      isLoading={status.isFetching && watchlists.length === 0}
      noResults={failure ?? NO_WATCHLISTS}
    >
      <FadeAnimation style={styles.fill}>
        <EnhancedFlatList
          {...topInset.list}
          data={watchlists}
          keyExtractor={({ watchlistExternalId }) => String(watchlistExternalId)}
          renderItem={({ item }) => <WatchlistCard watchlist={item} componentId={componentId} />}
          numColumns={GRID_COLUMNS}
          {...status}
          onRefresh={fetch}
          canFetchMore={pagingInfo.moreDataAvailable}
          onEndReached={() =>
            dispatch(WatchlistActions.fetchNextRequest({ lastSeen: pagingInfo.lastSeen }))
          }
          // The footer has the spinner, which shows only while a page is loading.
          InfiniteLoader={<View />}
          ListFooterComponent={
            <View style={styles.footer}>{status.isFetchingNext && <Loader />}</View>
          }
          contentContainerStyle={{
            paddingTop:
              StyleMetrics.TOP_BAR_DRAW_BEHIND_OFFSET + topInset.padding - StyleMetrics.GUTTER,
            paddingHorizontal: StyleMetrics.PADDING,
            paddingBottom: StyleMetrics.PADDING + StyleMetrics.BOTTOM_SPACE_HEIGHT,
          }}
        />
      </FadeAnimation>
    </ContentLoader>
  );
}

export const WatchlistCollection = withScreenWrapper(WatchlistsScreen);

interface WatchlistCardProps {
  componentId: string;
  watchlist: WatchlistSummary;
}

const WatchlistCard = memo(function WatchlistCard({ componentId, watchlist }: WatchlistCardProps) {
  const {
    watchlistExternalId,
    name,
    thumbnails,
    ownership,
    ownerExternalId: ownerExid,
  } = watchlist;
  const { colors, fonts } = useRealm().theme;
  const { CARD_WIDTH: width, CARD_HEIGHT: height } = useStyleMetrics();
  const dispatch = useAppDispatch();

  const open = () =>
    navigate({ componentId, screen: Screens.WATCHLIST, passProps: { watchlistExternalId } });

  function confirmDelete() {
    const onPress = () =>
      dispatch(WatchlistActions.deleteRequest({ ownerExid, watchlistExternalId, ownership }));
    callConfirmPrompt(
      { text: getLabel('delete'), style: 'destructive', onPress },
      'deleteConfirmation',
      'deleteConfirmationDescription',
    );
  }

  // The outline keeps the shape of a card whose mosaic is blank.
  const surface = tint(colors.background);
  return (
    <ContentAnimation style={[styles.card, { width, height }]}>
      <TouchableHighlight
        activeOpacity={0.9}
        underlayColor={StyleMetrics.WHITE_COLOR}
        onPress={open}
        accessibilityRole="button"
        accessibilityLabel={name}
        style={[styles.clip, { borderColor: surface }]}
      >
        <View style={{ backgroundColor: surface }}>
          <QuadImage images={thumbnails} />
          <View style={styles.cardFooter}>
            <VLKText
              numberOfLines={2}
              style={[styles.name, { fontFamily: fonts.secondaryBoldName }]}
            >
              {name}
            </VLKText>
          </View>
        </View>
      </TouchableHighlight>
      <ButtonIcon
        icon="Delete"
        label={`${getLabel('delete')} ${name}`}
        onPress={confirmDelete}
        style={styles.delete}
      />
    </ContentAnimation>
  );
});

const { GUTTER_SMALL, ICON_SIZE } = StyleMetrics;
const DELETE_SIZE = ICON_SIZE + 2 * GUTTER_SMALL;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  footer: { minHeight: 40 },
  card: {
    alignSelf: 'center',
    marginTop: StyleMetrics.GUTTER,
  },
  // The delete button is outside the clip: in a browser, focusing it would scroll the mosaic.
  clip: {
    flex: 1,
    borderWidth: 1,
    borderRadius: 2 * StyleMetrics.BORDER_RADIUS,
    overflow: 'hidden',
  },
  cardFooter: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    minHeight: DELETE_SIZE,
    justifyContent: 'center',
    paddingVertical: GUTTER_SMALL,
    paddingStart: GUTTER_SMALL,
    paddingEnd: DELETE_SIZE,
  },
  name: { color: StyleMetrics.WHITE_COLOR, fontSize: StyleMetrics.FONT_SIZE },
  delete: { position: 'absolute', bottom: 0, end: 0, padding: GUTTER_SMALL },
});
