import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { wire } from '@/app/wiring';
import { withProviders } from '@/screens/withProviders';
import { DependencyManager } from '@/services/dependencyManager';
import { createAppStore } from '@/store';
import { overrideRealm } from './overrideRealm';

interface Surroundings {
  state?: Parameters<typeof createAppStore>[0];
  /** What is different from the built-in realm. */
  realm?: Parameters<typeof overrideRealm>[0];
}

/** Draws a part of a screen inside all that screens provide. */
export async function renderInApp(element: ReactElement, { state, realm }: Surroundings = {}) {
  wire();
  await DependencyManager.setup();
  if (realm) await overrideRealm(realm);
  const store = createAppStore(state);
  const Screen = withProviders(({ children }) => children, Provider, store);
  return render(element, { wrapper: Screen });
}
