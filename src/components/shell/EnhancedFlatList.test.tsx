import '@/testing/measuredLists';
import { FlashList } from '@shopify/flash-list';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { RefreshControl, StyleSheet, Text, View } from 'react-native';
import { LayoutContext } from '@/components/contexts/LayoutContext';
import { TestIDs } from '@/config/testIDs';
import { LanguageAlignments } from '@/services/translations';
import { getTexts } from '@/testing/getTexts';
import { renderInApp } from '@/testing/renderInApp';
import { EnhancedFlatList } from './EnhancedFlatList';

type Props = Partial<ComponentProps<typeof EnhancedFlatList<string>>>;

const list = (props: Props) => (
  <EnhancedFlatList
    data={[]}
    keyExtractor={item => item}
    renderItem={({ item }) => <Text>{item}</Text>}
    ListHeaderComponent={<Text>Header</Text>}
    alwaysRenderListHeaderComponent
    {...props}
  />
);
const onRefresh = () => {};
const nothing = 'NO CONTENT AVAILABLE';

test.each<[string, Props, string[]]>([
  ['offers Retry', { onRefresh }, ['Header', nothing, 'RETRY']],
  ['has no button without onRefresh', {}, ['Header', nothing]],
  [
    'has no button when the action is unset',
    { onRefresh, noResults: { action: undefined } },
    ['Header', nothing],
  ],
  ['can render no empty state', { EmptyListComponent: null }, ['Header']],
  ['shows the loader while fetching', { isFetching: true }, ['Header']],
])('an empty list %s', async (_, props, shown) => {
  await renderInApp(list(props));
  expect(getTexts()).toEqual(shown);
  expect(screen.queryAllByTestId(TestIDs.LOADER)).toHaveLength(props.isFetching ? 1 : 0);
});

test('a list at its end pages on after a page that brings nothing new', async () => {
  // Frozen timers keep the list from updating after the test.
  jest.useFakeTimers();
  const onEndReached = jest.fn();
  const props = { data: ['only'], canFetchMore: true, onEndReached };
  const { rerender, unmount } = await renderInApp(list(props));
  for (const isFetchingNext of [true, false]) rerender(list({ ...props, isFetchingNext }));
  expect(onEndReached).toHaveBeenCalledTimes(2);
  unmount();
  jest.useRealTimers();
});

test('new rows push the others down only at the top of the list', async () => {
  await renderInApp(list({ data: ['only'] }));
  const getFlashList = () => screen.UNSAFE_getByType(FlashList);
  const scrollTo = (y: number) =>
    fireEvent(getFlashList(), 'scroll', { nativeEvent: { contentOffset: { x: 0, y } } });
  const followsTop = () => getFlashList().props.maintainVisibleContentPosition.disabled;
  expect(followsTop()).toBe(true);
  scrollTo(500);
  expect(followsTop()).toBe(false);
  scrollTo(0);
  expect(followsTop()).toBe(true);
  screen.unmount();
});

test('a right-to-left grid fills its rows from the right', async () => {
  // Frozen timers keep the list from updating after the test.
  jest.useFakeTimers();
  await renderInApp(
    <LayoutContext.Context value={{ languageAlignment: LanguageAlignments.RTL, isRTL: true }}>
      {list({ data: ['first', 'second'], numColumns: 3 })}
    </LayoutContext.Context>,
  );
  const offsets = screen
    .UNSAFE_getAllByType(View)
    .flatMap(({ props }) => StyleSheet.flatten(props.style)?.right ?? []);
  expect(offsets).toHaveLength(2);
  expect(offsets[0]).toBe(0);
  expect(offsets[1]).toBeGreaterThan(0);
  screen.unmount();
  jest.useRealTimers();
});

describe('the spinner of a refresh', () => {
  const isRefreshing = () => screen.UNSAFE_getByType(RefreshControl).props.refreshing;
  const pull = () => fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('hides when the fetch begins', async () => {
    const { rerender } = await renderInApp(list({ onRefresh }));
    pull();
    expect(isRefreshing()).toBe(true);
    rerender(list({ onRefresh, isFetching: true }));
    expect(isRefreshing()).toBe(false);
  });

  test('hides when onRefresh has settled, and never shows without it', async () => {
    const { rerender } = await renderInApp(list({ onRefresh }));
    pull();
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(isRefreshing()).toBe(false);

    rerender(list({}));
    pull();
    expect(isRefreshing()).toBe(false);
  });
});
