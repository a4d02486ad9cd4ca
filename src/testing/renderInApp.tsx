import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { withProviders } from '@/screens/withProviders';
import { rehydration } from '@/store/persist/persistStore';
import { createTestStore } from './createTestStore';
import { overrideRealm } from './overrideRealm';
import { setupServices } from './setupServices';

interface RenderOptions {
  state?: Parameters<typeof createTestStore>[0];
  /** Overrides fields of the built-in realm document. */
  realm?: Parameters<typeof overrideRealm>[0];
}

/** Renders an element inside the providers that every screen has. */
export async function renderInApp(element: ReactElement, { state, realm }: RenderOptions = {}) {
  await setupServices();
  if (realm) await overrideRealm(realm);
  const store = createTestStore(state);
  // Otherwise, what an earlier test has saved would arrive after the first render.
  await rehydration;
  const Screen = withProviders(({ children }) => children, Provider, store);
  return render(element, { wrapper: Screen });
}
