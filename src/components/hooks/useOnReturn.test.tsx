import { act } from '@testing-library/react-native';
import { appState } from '@/platform/appState/index.scripted';
import { renderInApp } from '@/testing/renderInApp';
import { useOnReturn } from './useOnReturn';

const onReturn = jest.fn();

function Screen({ isVisible = true }) {
  useOnReturn(onReturn, { isVisible });
  return null;
}

test('a return counts after a long time in the background or behind another screen', async () => {
  let now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  const { rerender } = await renderInApp(<Screen />);
  const leaveApp = () => act(async () => appState.change('background'));
  const enterApp = () => act(async () => appState.change('active'));

  await leaveApp();
  now += 10_000;
  await enterApp();
  expect(onReturn).not.toHaveBeenCalled();

  await leaveApp();
  now += 40_000;
  await enterApp();
  expect(onReturn).toHaveBeenCalledTimes(1);

  // Two reasons that overlap are one absence.
  await rerender(<Screen isVisible={false} />);
  now += 20_000;
  await leaveApp();
  now += 20_000;
  await enterApp();
  expect(onReturn).toHaveBeenCalledTimes(1);
  await rerender(<Screen />);
  expect(onReturn).toHaveBeenCalledTimes(2);
});
