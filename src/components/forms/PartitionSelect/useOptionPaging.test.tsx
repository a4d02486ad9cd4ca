/*
 * Checks when paging through the options of the TEAM partition sends a request and when it must
 * hold back. Both tests load a first page through the store, override the options endpoint where a
 * case needs it, and then fire layout or scroll events by hand, because the test renderer does no
 * layout. Once a component is mounted, `waitForRequests` runs inside `act`, so that store updates
 * are rendered before the assertions.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { withProviders } from '@/screens/withProviders';
import { getStore } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { PartitionsActions } from '@/store/partitions/actions';
import { PartitionsSelectors } from '@/store/partitions/selectors';
import { setupApp } from '@/testing/setupApp';
import { PartitionOptions, PartitionScrollView } from './PartitionSelect';
import { useOptionPaging } from './useOptionPaging';

function Teams() {
  const partition = useAppSelector(state => PartitionsSelectors.getPartition(state, 'TEAM'));
  return <ScrollView {...useOptionPaging(partition)} testID="teams" />;
}

// The first page holds 20 options. A good second page makes 25, while a failed or an empty one
// leaves 20.
test.each([
  ['success', undefined, 25],
  ['failure', () => ({ status: 500 }), 20],
  ['repeated cursor', (pagingResponse?: object) => ({ body: { items: [], pagingResponse } }), 20],
])(
  'options that leave nothing to scroll request the next page once (%s)',
  async (_, getResponse, count) => {
    const app = await setupApp();
    const path = '/partition/TEAM/options';
    app.dispatch(PartitionsActions.fetchPartitionsRequest());
    await app.waitForRequests();
    const paging = PartitionsSelectors.getPartition(app.state, 'TEAM')?.options.pagingResponse;
    // This runs after the first page has loaded, so that the last case can send back the very
    // cursor that the store already holds.
    if (getResponse) await app.backend.override('GET', path, getResponse(paging));
    render(
      <Provider store={getStore()}>
        <Teams />
      </Provider>,
    );
    async function resizeContent(height: number) {
      fireEvent(screen.getByTestId('teams'), 'contentSizeChange', 600, height);
      await act(() => app.waitForRequests());
      return (await app.backend.requests()).filter(request => request.path === path);
    }

    fireEvent(screen.getByTestId('teams'), 'layout', { nativeEvent: { layout: { height: 1200 } } });
    // At 1201 the content is one point taller than the 1200-point viewport, so nothing is fetched.
    // At 1100 it fits, and one page is requested.
    expect(await resizeContent(1201)).toHaveLength(0);
    expect(await resizeContent(1100)).toHaveLength(1);
    // The content still fits, but a failed or repeated page has the same key as the last request,
    // so the count stays at one.
    expect(await resizeContent(1000)).toHaveLength(1);
    expect(PartitionsSelectors.getPartition(app.state, 'TEAM')?.options.items).toHaveLength(count);
  },
);

test('a failed page of options is requested again on Retry only', async () => {
  const app = await setupApp();
  app.dispatch(PartitionsActions.fetchPartitionsRequest());
  await app.waitForRequests();
  await app.backend.override('GET', '/partition/TEAM/options', { status: 500, times: 1 });
  render(
    <PartitionScrollView name="TEAM">
      <PartitionOptions name="TEAM" onChange={jest.fn()} />
    </PartitionScrollView>,
    { wrapper: withProviders(({ children }) => children, Provider, getStore()) },
  );
  // One size serves as content and viewport, so the distance to the end is 1000 - 1000 - 0 = 0 and
  // both scrolls try to fetch.
  const size = { height: 1000 };
  const nativeEvent = { contentOffset: { y: 0 }, contentSize: size, layoutMeasurement: size };
  for (const _scroll of ['to the end', 'to the button']) {
    fireEvent.scroll(screen.getByLabelText('Team'), { nativeEvent });
    await act(() => app.waitForRequests());
  }

  // The 500 covers one request. Had the second scroll sent another, it would have succeeded and
  // this button would be gone.
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await act(() => app.waitForRequests());
  expect(screen.getAllByRole('checkbox')).toHaveLength(25);
  expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
});
