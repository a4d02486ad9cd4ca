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
  [undefined, 25],
  [500, 20],
])(
  'options that leave nothing to scroll request the next page once (%s)',
  async (status, count) => {
    const app = await setupApp();
    const path = '/partition/TEAM/options';
    if (status) await app.backend.override('GET', path, { status });
    app.dispatch(PartitionsActions.fetchPartitionsRequest());
    await app.waitForRequests();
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
