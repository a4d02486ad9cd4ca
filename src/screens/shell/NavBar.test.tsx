import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { withProviders } from '@/screens/withProviders';
import { initialState } from '@/store/slices';
import { createTestStore } from '@/testing/createTestStore';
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
  expect(screen.queryAllByText(/LIVE/).map(shown => shown.children.join(''))).toEqual(texts);
});
