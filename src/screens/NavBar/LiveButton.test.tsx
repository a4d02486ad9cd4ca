/*
 * Renders the button over a store with a given count of live events and compares its text: nothing
 * at zero, the bare label below zero, and the label with the count above it.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { DependencyManager } from '../../services/dependencyManager';
import { selectedLanguage } from '../../services/translations';
import { createAppStore } from '../../store';
import { initialState } from '../../store/slices';
import { withProviders } from '../withProviders';
import { LiveButton } from './LiveButton';

// Notices of events that ended can take the count below nothing.
test.each([
  [0, []],
  [-1, ['LIVE NOW']],
  [12, ['LIVE NOW (12)']],
])('with %d live events the button reads %p', async (totalResults, texts) => {
  await DependencyManager.setup();
  // Only the count differs from the initial state of the slice.
  const store = createAppStore({ liveEvent: { ...initialState.liveEvent, totalResults } });
  // Labels follow the language of this row's store, so the hook is filled before rendering.
  selectedLanguage.fill(() => store.getState().services.language);
  const Button = withProviders(LiveButton, Provider, store);
  render(<Button parentComponentId="home" />);
  expect(screen.queryAllByText(/LIVE/).map(shown => shown.children.join(''))).toEqual(texts);
});
