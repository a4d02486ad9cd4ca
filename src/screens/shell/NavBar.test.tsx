/*
 * Renders LiveButton against a store and checks its text for zero, negative and positive counts. A
 * second test checks that the button fetches again when its tab appears after a failed request.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { appeared } from '@/platform/navigation/appearances';
import { withProviders } from '@/screens/withProviders';
import { dispatchFetchLiveEvents, getStore } from '@/store';
import { initialState } from '@/store/slices';
import { createTestStore } from '@/testing/createTestStore';
import { setupApp } from '@/testing/setupApp';
import { setupServices } from '@/testing/setupServices';
import { LiveButton } from './NavBar';

// Messages about ended events can make the count negative.
test.each([
  [0, []],
  [-1, ['LIVE NOW']],
  [12, ['LIVE NOW (12)']],
])('with %d live events the button reads %p', async (totalResults, texts) => {
  await setupServices();
  const store = createTestStore({ liveEvent: { ...initialState.liveEvent, totalResults } });
  const Button = withProviders(LiveButton, Provider, store);
  render(<Button parentComponentId="home" />);
  // The children are joined because a text element may hold its content in several pieces. An
  // empty list means that the button is hidden.
  expect(screen.queryAllByText(/LIVE/).map(shown => shown.children.join(''))).toEqual(texts);
});

test('the button comes back with its tab after a failed request', async () => {
  const app = await setupApp();
  const Button = withProviders(LiveButton, Provider, getStore());
  render(<Button parentComponentId="home" />);
  // Only one request fails, so the retry can succeed.
  await app.backend.override('GET', '/event/live', { status: 500, times: 1 });
  const show = () =>
    act(async () => {
      // The id equals the button's parentComponentId, which ties the event to this button.
      appeared.send({ componentId: 'home', componentName: 'home' });
      await app.waitForRequests();
    });
  act(() => dispatchFetchLiveEvents());
  await act(app.waitForRequests);
  expect(screen.queryByText(/LIVE/)).toBeNull();
  await show();
  expect(screen.queryByText(/LIVE/)).not.toBeNull();
  await show();
  // The two requests are the failed one and the retry. The second appearance adds none, since the
  // error is gone by then.
  expect(await app.backend.requestsTo('/event/live')).toHaveLength(2);
});
