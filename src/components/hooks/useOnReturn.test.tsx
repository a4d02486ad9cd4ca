import { act } from '@testing-library/react-native';
import { VisibilityProvider } from '@/components/contexts/VisibilityContext';
import { Concealable } from '@/components/ui/Concealable';
import { appState } from '@/platform/appState/index.scripted';
import { appeared, disappeared } from '@/platform/navigation/appearances';
import { renderInApp } from '@/testing/renderInApp';
import { useOnReturn } from './useOnReturn';
import { usePolling } from './usePolling';

const onReturn = jest.fn();
const poll = jest.fn();

function List() {
  useOnReturn(onReturn);
  usePolling(poll, 30_000);
  return null;
}

afterEach(() => jest.useRealTimers());

test('a list is refreshed at intervals in view, and after a long time out of view', async () => {
  jest.useFakeTimers();
  await renderInApp(
    <VisibilityProvider componentId="list">
      {/* A full-screen video covers the list, which must be up to date when the user leaves it. */}
      <Concealable isConcealed>
        <List />
      </Concealable>
    </VisibilityProvider>,
  );
  const screen = { componentId: 'list', componentName: 'list' };
  const wait = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));
  const leaveApp = () => act(async () => appState.change('background'));
  const enterApp = () => act(async () => appState.change('active'));
  const cover = () => act(async () => disappeared.send(screen));
  const uncover = () => act(async () => appeared.send(screen));

  await wait(60);
  expect(poll).toHaveBeenCalledTimes(2);

  await leaveApp();
  await wait(10);
  await enterApp();
  expect(onReturn).not.toHaveBeenCalled();

  await leaveApp();
  await wait(40);
  await enterApp();
  expect(onReturn).toHaveBeenCalledTimes(1);

  // Two reasons that overlap are one absence.
  await cover();
  await wait(20);
  await leaveApp();
  await wait(20);
  await enterApp();
  expect(onReturn).toHaveBeenCalledTimes(1);
  await uncover();
  expect(onReturn).toHaveBeenCalledTimes(2);
  expect(poll).toHaveBeenCalledTimes(2);
});
