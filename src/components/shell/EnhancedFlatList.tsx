import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Keyboard,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';
import { useLayout } from '@/components/contexts/LayoutContext';
import { type Paging, useNextPage } from '@/components/hooks/useNextPage';
import { NextPageFooter } from '@/components/ui/NextPageFooter';
import { RefreshControl } from '@/components/ui/RefreshControl';
import {
  DEVICE_HEIGHT,
  getBottomTabsHeight,
  getStatusBarHeight,
  StyleMetrics,
} from '@/components/ui/StyleMetrics';
import { DRAW_DISTANCE } from '@/components/ui/scroll/drawDistance';
import { sleep } from '@/utils/sleep';
import { ContentLoader } from './ContentLoader';
import type { NoResultsProps } from './NoResults';

type ScrollMethods = Pick<FlashListRef<unknown>, 'scrollToIndex' | 'scrollToOffset'>;

export interface ListHandle extends ScrollMethods {
  getScrollOffset: () => number | undefined;
  /** Starts a refresh as the pull gesture does. */
  onRefresh: () => void;
}

type ListProps<Item> = Omit<
  FlashListProps<Item>,
  'data' | 'renderItem' | 'keyExtractor' | 'onRefresh' | 'onEndReached' | 'refreshControl'
>;

interface Props<Item> extends ListProps<Item>, Paging {
  ref?: Ref<ListHandle>;
  data: readonly Item[];
  /** Must not be memoised if it reads the index: the list skips items that have only moved. */
  renderItem: NonNullable<FlashListProps<Item>['renderItem']>;
  keyExtractor: (item: Item, index: number) => string;
  onRefresh?: () => unknown;
  enableRefresh?: boolean;
  ListHeaderComponent?: ReactElement | null;
  /** Renders the header above the empty state too. */
  alwaysRenderListHeaderComponent?: boolean;
  ListFooterComponent?: ReactElement | null;
  /** Replaces the spinner at the end of the list. */
  InfiniteLoader?: ReactElement;
  /** Replaces `NoResults`, even when it is null. */
  EmptyListComponent?: ReactElement | null;
  noResults?: NoResultsProps;
  /** The list is in a pane, so its empty state fills the pane and leaves no room for a top bar. */
  isInPane?: boolean;
}

const TOP_SPACE = StyleMetrics.TOP_BAR_HEIGHT + StyleMetrics.GUTTER;
const BELOW_TOP_BAR = { contentInset: { top: TOP_SPACE }, contentOffset: { x: 0, y: -TOP_SPACE } };

/** Within this offset new rows push the others down; beyond it the rows in view stay in place. */
const TOP_OFFSET = 120;

/** A list with pull-to-refresh, paging and an empty state. */
export function EnhancedFlatList<Item>({
  ref,
  data,
  renderItem,
  keyExtractor,
  isFetching,
  canFetchMore = false,
  isFetchingNext,
  hasNextPageFailed = false,
  onEndReached,
  onRefresh,
  enableRefresh = true,
  ListHeaderComponent,
  alwaysRenderListHeaderComponent = false,
  ListFooterComponent = null,
  InfiniteLoader,
  EmptyListComponent,
  noResults,
  isInPane = false,
  maintainVisibleContentPosition,
  onScroll,
  onScrollBeginDrag,
  contentInsetAdjustmentBehavior = 'never',
  ...listProps
}: Props<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  const isMirrored = useLayout().isRTL && (listProps.numColumns ?? 1) > 1;
  const { isRefreshing, refresh } = useRefresh(onRefresh, isFetching);
  const paging = { isFetching, isFetchingNext, canFetchMore, hasNextPageFailed, onEndReached };
  const nextPageProps = useNextPage(data, paging);
  const [isAtTop, setIsAtTop] = useState(true);

  useImperativeHandle(ref, () => ({
    scrollToIndex: async params => list.current?.scrollToIndex(params),
    scrollToOffset: params => list.current?.scrollToOffset(params),
    getScrollOffset: () => list.current?.getAbsoluteLastScrollOffset(),
    onRefresh: refresh,
  }));

  const scroll = {
    ...listProps,
    contentInsetAdjustmentBehavior,
    onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
      setIsAtTop(event.nativeEvent.contentOffset.y < TOP_OFFSET);
      onScroll?.(event);
    },
    showsVerticalScrollIndicator: false,
    showsHorizontalScrollIndicator: false,
    refreshControl: enableRefresh ? (
      <RefreshControl refreshing={isRefreshing} onRefresh={refresh} />
    ) : undefined,
  };

  if (data.length === 0) {
    const height = DEVICE_HEIGHT - getBottomTabsHeight() - getStatusBarHeight() - TOP_SPACE;
    return (
      <ScrollView
        {...scroll}
        onScrollBeginDrag={onScrollBeginDrag}
        {...(!isInPane && BELOW_TOP_BAR)}
        contentContainerStyle={isInPane ? styles.empty : { height }}
      >
        {alwaysRenderListHeaderComponent && ListHeaderComponent}
        <View style={styles.empty}>
          <ContentLoader
            data={EmptyListComponent !== undefined}
            isLoading={isFetching ?? false}
            noResults={{ action: onRefresh, ...noResults }}
          >
            {EmptyListComponent}
          </ContentLoader>
        </View>
      </ScrollView>
    );
  }

  return (
    <FlashList
      drawDistance={DRAW_DISTANCE}
      {...scroll}
      ref={list}
      {...nextPageProps}
      maintainVisibleContentPosition={maintainVisibleContentPosition ?? { disabled: isAtTop }}
      renderItem={renderItem}
      CellRendererComponent={isMirrored ? MirroredCell : undefined}
      keyExtractor={keyExtractor}
      onScrollBeginDrag={event => {
        onScrollBeginDrag?.(event);
        if (listProps.keyboardDismissMode === 'on-drag') Keyboard.dismiss();
      }}
      ListHeaderComponent={ListHeaderComponent}
      ListFooterComponent={
        canFetchMore ? (
          <>
            {InfiniteLoader && !hasNextPageFailed ? (
              InfiniteLoader
            ) : (
              <NextPageFooter hasFailed={hasNextPageFailed} onRetry={onEndReached} />
            )}
            {ListFooterComponent}
          </>
        ) : (
          ListFooterComponent
        )
      }
    />
  );
}

interface MirroredCellProps extends ViewProps {
  ref?: Ref<View>;
  index: number;
}

/**
 * A grid cell that is placed from the right. The list always sets `left` and relies on the system to
 * swap the sides, but the app's direction follows its own language.
 */
function MirroredCell({ index, style, ...props }: MirroredCellProps) {
  const { left, ...frame } = StyleSheet.flatten(style);
  return <View {...props} style={[frame, { right: left }]} />;
}

/** The spinner stays this long, so that an instant refresh is visible. */
const MIN_DURATION = 600;

/** Refreshing ends when `isFetching` changes or when `onRefresh` has settled. */
function useRefresh(onRefresh: (() => unknown) | undefined, isFetching = false) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [wasFetching, setWasFetching] = useState(isFetching);
  if (wasFetching !== isFetching) {
    setWasFetching(isFetching);
    setIsRefreshing(false);
  }

  async function refresh() {
    if (!onRefresh) return;
    setIsRefreshing(true);
    try {
      await Promise.all([onRefresh(), sleep(MIN_DURATION)]);
    } finally {
      setIsRefreshing(false);
    }
  }
  return { isRefreshing, refresh };
}

const styles = StyleSheet.create({
  empty: { flexGrow: 1 },
});
