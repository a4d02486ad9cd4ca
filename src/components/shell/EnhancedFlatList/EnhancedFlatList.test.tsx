import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { RefreshControl, Text } from 'react-native';
import { TestIDs } from '@/config/testIDs';
import { renderInApp } from '@/testing/renderInApp';
import { EnhancedFlatList } from '.';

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
const texts = () => screen.getAllByText(/./).map(text => text.children.join(''));
const onRefresh = () => {};
const nothing = 'NO CONTENT AVAILABLE';

test.each<[string, Props, string[]]>([
  ['offers to try again', { onRefresh }, ['Header', nothing, 'RETRY']],
  ['offers nothing without a refresh', {}, ['Header', nothing]],
  [
    'offers nothing when told so',
    { onRefresh, noResults: { action: undefined } },
    ['Header', nothing],
  ],
  ['may have nothing in its place', { EmptyListComponent: null }, ['Header']],
  ['waits while it is fetched', { isFetching: true }, ['Header']],
])('an empty list %s', async (_, props, shown) => {
  await renderInApp(list(props));
  expect(texts()).toEqual(shown);
  expect(screen.queryAllByTestId(TestIDs.LOADER)).toHaveLength(props.isFetching ? 1 : 0);
});

describe('the spinner of a refresh', () => {
  const isRefreshing = () => screen.UNSAFE_getByType(RefreshControl).props.refreshing;
  const pull = () => fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('goes when the fetch begins', async () => {
    const { rerender } = await renderInApp(list({ onRefresh }));
    pull();
    expect(isRefreshing()).toBe(true);
    rerender(list({ onRefresh, isFetching: true }));
    expect(isRefreshing()).toBe(false);
  });

  test('goes when the call has settled, and never comes without one', async () => {
    const { rerender } = await renderInApp(list({ onRefresh }));
    pull();
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(isRefreshing()).toBe(false);

    rerender(list({}));
    pull();
    expect(isRefreshing()).toBe(false);
  });
});
