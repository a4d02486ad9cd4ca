import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Concealable } from '@/components/ui/Concealable';
import { TestIDs } from '@/config/testIDs';
import { getTexts } from '@/testing/getTexts';
import { renderInApp } from '@/testing/renderInApp';
import { ContentLoader } from './ContentLoader';

test('a failed request is repeated while its message stays, unless the user asks for it', async () => {
  jest.useFakeTimers();
  const action = jest.fn();
  const show = (isLoading: boolean, data?: string) => (
    // While it loads, the store has no error.
    <ContentLoader isLoading={isLoading} data={data} noResults={{ action, hasFailed: !isLoading }}>
      <Text>{data}</Text>
    </ContentLoader>
  );
  const isLoaderShown = () => screen.queryByTestId(TestIDs.LOADER) !== null;
  const { rerender } = await renderInApp(<Concealable isConcealed>{show(false)}</Concealable>);
  act(() => jest.advanceTimersByTime(30_000));
  rerender(show(false));
  const failure = getTexts();

  act(() => jest.advanceTimersByTime(30_000));
  expect(action).toHaveBeenCalledTimes(1);
  rerender(show(true));
  expect([getTexts(), isLoaderShown()]).toEqual([failure, false]);

  fireEvent.press(screen.getByRole('button'));
  expect([action.mock.calls.length, isLoaderShown()]).toEqual([2, true]);

  rerender(show(false, 'Film'));
  act(() => jest.advanceTimersByTime(60_000));
  expect([action.mock.calls.length, getTexts()]).toEqual([2, ['Film']]);
  jest.useRealTimers();
});
