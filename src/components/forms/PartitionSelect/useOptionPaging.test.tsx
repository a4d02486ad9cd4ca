import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { getStore } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { PartitionsActions } from '@/store/partitions/actions';
import { PartitionsSelectors } from '@/store/partitions/selectors';
import { setupApp } from '@/testing/setupApp';
import { useOptionPaging } from './useOptionPaging';

function Teams() {
  const partition = useAppSelector(state => PartitionsSelectors.getPartition(state, 'TEAM'));
  return <ScrollView {...useOptionPaging(partition)} testID="teams" />;
}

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
    expect(await resizeContent(1201)).toHaveLength(0);
    expect(await resizeContent(1100)).toHaveLength(1);
    expect(await resizeContent(1000)).toHaveLength(1);
    expect(PartitionsSelectors.getPartition(app.state, 'TEAM')?.options.items).toHaveLength(count);
  },
);
