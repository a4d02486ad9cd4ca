import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import { Loader } from '@/components/ui/Loader';
import { RefreshControl } from '@/components/ui/RefreshControl';
import {
  DEVICE_HEIGHT,
  getBottomTabsHeight,
  getStatusBarHeight,
  StyleMetrics,
} from '@/components/ui/StyleMetrics';
import { NoResults, type NoResultsProps } from '../NoResults';
import { styles } from './styles';
import { useRefresh } from './useRefresh';

type Scrolls = Pick<FlashListRef<unknown>, 'scrollToIndex' | 'scrollToOffset'>;

export interface ListHandle extends Scrolls {
  /** As when the user pulls the list down. */
  onRefresh: () => void;
}

type Passed<Item> = Omit<
  FlashListProps<Item>,
  | 'data'
  | 'renderItem'
  | 'keyExtractor'
  | 'onRefresh'
  | 'onEndReached'
  | 'refreshControl'
  | 'maintainVisibleContentPosition'
>;

interface Props<Item> extends Passed<Item> {
  ref?: Ref<ListHandle>;
  data: readonly Item[];
  renderItem: NonNullable<FlashListProps<Item>['renderItem']>;
  keyExtractor: (item: Item, index: number) => string;
  /** The first page or a fresh one is on its way. */
  isFetching?: boolean;
  /** There is another page. */
  canFetchMore?: boolean;
  onEndReached?: () => void;
  onRefresh?: () => unknown;
  enableRefresh?: boolean;
  ListHeaderComponent?: ReactElement | null;
  /** Above the empty list too. */
  alwaysRenderListHeaderComponent?: boolean;
  ListFooterComponent?: ReactElement | null;
  /** In place of the spinner at the end of the list. */
  InfiniteLoader?: ReactElement;
  /** In place of `NoResults`, also when it is nothing. */
  EmptyListComponent?: ReactElement | null;
  noResults?: NoResultsProps;
}

const TOP_SPACE = StyleMetrics.TOP_BAR_HEIGHT + StyleMetrics.GUTTER;

/** A list that is pulled down for fresh content and asks for its next page at the end. */
export function EnhancedFlatList<Item>({
  ref,
  data,
  renderItem,
  keyExtractor,
  isFetching,
  canFetchMore = false,
  onEndReached,
  onRefresh,
  enableRefresh = true,
  ListHeaderComponent,
  alwaysRenderListHeaderComponent = false,
  ListFooterComponent = null,
  InfiniteLoader,
  EmptyListComponent,
  noResults,
  onScrollBeginDrag,
  contentInsetAdjustmentBehavior = 'never',
  ...passed
}: Props<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  const { isRefreshing, refresh } = useRefresh(onRefresh, isFetching);

  useImperativeHandle(ref, () => ({
    scrollToIndex: async params => list.current?.scrollToIndex(params),
    scrollToOffset: params => list.current?.scrollToOffset(params),
    onRefresh: refresh,
  }));

  const scroll = {
    ...passed,
    contentInsetAdjustmentBehavior,
    showsVerticalScrollIndicator: false,
    showsHorizontalScrollIndicator: false,
    refreshControl: enableRefresh ? (
      <RefreshControl refreshing={isRefreshing} onRefresh={refresh} />
    ) : undefined,
  };

  if (data.length === 0) {
    const height = DEVICE_HEIGHT - getBottomTabsHeight() - getStatusBarHeight() - TOP_SPACE;
    const empty =
      EmptyListComponent === undefined ? (
        <NoResults action={onRefresh && refresh} {...noResults} />
      ) : (
        EmptyListComponent
      );
    return (
      <ScrollView
        {...scroll}
        onScrollBeginDrag={onScrollBeginDrag}
        contentInset={{ top: TOP_SPACE }}
        contentOffset={{ x: 0, y: -TOP_SPACE }}
        contentContainerStyle={{ height }}
      >
        {alwaysRenderListHeaderComponent && ListHeaderComponent}
        <View style={styles.empty}>{isFetching ? <Loader /> : empty}</View>
      </ScrollView>
    );
  }

  return (
    <FlashList
      {...scroll}
      ref={list}
      data={data}
      renderItem={renderItem}
      keyExtractor={keyExtractor}
      onEndReached={canFetchMore ? onEndReached : undefined}
      onScrollBeginDrag={event => {
        onScrollBeginDrag?.(event);
        if (passed.keyboardDismissMode === 'on-drag') Keyboard.dismiss();
      }}
      ListHeaderComponent={ListHeaderComponent}
      ListFooterComponent={
        canFetchMore ? (
          <>
            {InfiniteLoader ?? (
              <View style={styles.nextPage}>
                <Loader />
              </View>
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
