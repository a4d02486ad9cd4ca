/*
 * Shows the watchlists as a single-choice list and adds one video to the chosen one. A fetch goes
 * out on mount and the rows stay hidden until it finishes; reaching the end of the list then asks
 * for further pages. Watchlists, paging and errors live in the store, while the selection is local
 * state. The done button dispatches the add request, and the success that follows from the store
 * also drives the button's tick.
 */
import { useState } from 'react';
import { FlatList, View } from 'react-native';
import type { ContentId } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { useOnFinished } from '@/components/hooks/useOnFinished';
import { useOnMount } from '@/components/hooks/useOnMount';
import { ActionSheetHeader, useSaveSuccess } from '@/components/shell/ActionSheet';
import { Button } from '@/components/ui/Button';
import { ButtonRow } from '@/components/ui/ButtonRow';
import { CheckboxIcon } from '@/components/ui/Checkbox';
import { RetryButton } from '@/components/ui/Lazy';
import { Loader } from '@/components/ui/Loader';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { WatchlistActions } from '@/store/watchlist/actions';
import { WatchlistSelectors } from '@/store/watchlist/selectors';
import { COLLECTION } from '@/store/watchlist/types';
import { buildStyles } from './styles';

interface Props {
  /**
   * Without an id, add() returns early and dispatches nothing.
   */
  contentId?: ContentId;
  dismiss: () => void;
  navigate: (route: 'create') => void;
}

/** Lets the user choose one of their watchlists for a video. */
export function ActionSheetAddToWatchlist({ contentId, dismiss, navigate }: Props) {
  const styles = buildStyles(useRealm().theme);
  const dispatch = useAppDispatch();
  const { watchlists, pagingInfo, isAdding, isFetching, error } = useAppSelector(
    WatchlistSelectors.getState,
  );
  const status = useAppSelector(state => WatchlistSelectors.getListStatus(state, COLLECTION));
  // False until a fetch has finished. Until then the list gets an empty array, so watchlists
  // already in the store are not shown, and reaching the end loads nothing.
  const [hasFetched, setHasFetched] = useState(false);
  // The id of the checked row; undefined disables the done button. With 7 selected, a press on 7
  // clears the selection and a press on 9 moves it to 9.
  const [selectedId, setSelectedId] = useState<number>();
  const success = useSaveSuccess({ isLoading: isAdding, error }, dismiss);

  useOnMount(() => dispatch(WatchlistActions.fetchRequest()));
  useOnFinished(isFetching, () => setHasFetched(true));

  const hasNextPageFailed = status?.hasNextPageFailed === true;
  // A failed page counts as no more data, so the retry button replaces the loader and scrolling
  // does not repeat the failed request.
  const hasMore = pagingInfo.moreDataAvailable && !hasNextPageFailed;
  // Continues from the last item seen. The retry button calls this directly, because hasMore is
  // false after a failure.
  const fetchNext = () =>
    dispatch(WatchlistActions.fetchNextRequest({ lastSeen: pagingInfo.lastSeen }));

  // The success check stops a second add once the first is saved. The callback handed over with
  // the request fetches that same watchlist again by its id.
  function add() {
    if (selectedId === undefined || contentId === undefined || success) return;
    const watchlist = { watchlistExternalId: selectedId };
    const callback = () => dispatch(WatchlistActions.fetchByIdRequest(watchlist));
    dispatch(WatchlistActions.addVodRequest({ ...watchlist, contentId, callback }));
  }

  return (
    <View style={styles.add}>
      <ActionSheetHeader title={getLabel('addToWatchlist')} />
      <FlatList
        role="radiogroup"
        data={hasFetched ? watchlists : []}
        keyExtractor={({ watchlistExternalId }) => String(watchlistExternalId)}
        renderItem={({ item: { watchlistExternalId: id, name } }) => (
          <Touchable
            onPress={() => setSelectedId(id === selectedId ? undefined : id)}
            accessibilityRole="radio"
            aria-checked={id === selectedId}
            style={styles.row}
          >
            <CheckboxIcon isChecked={id === selectedId} />
            <VLKText style={styles.name}>{name}</VLKText>
          </Touchable>
        )}
        onEndReached={() => hasFetched && hasMore && fetchNext()}
        ListFooterComponent={
          <View style={styles.footer}>
            {hasNextPageFailed && <RetryButton onPress={fetchNext} />}
            {(!hasFetched || hasMore) && <Loader />}
          </View>
        }
        showsVerticalScrollIndicator={false}
      />
      <ButtonRow>
        <Button primary fullWidth text={getLabel('create')} onPress={() => navigate('create')} />
        <Button
          primary
          fullWidth
          text={getLabel('done')}
          disabled={selectedId === undefined}
          loading={isAdding}
          submitState={{ submitted: success, icon: 'Tick' }}
          onPress={add}
        />
      </ButtonRow>
    </View>
  );
}
