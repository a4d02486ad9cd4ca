import { getInitialAuthScreen } from '@/auth';
import { AppScreenState, Screens } from '@/config/screens';
import { buildRootLayout } from '@/navigation';
import type { ComponentLayout, Props, RootLayout } from '@/platform/navigation/types';

const screen = (name: Screens, props?: Props): ComponentLayout => ({
  component: { name, passProps: { ...props, navigationType: 'root' } },
});

/** What lies beneath all screens in each state of the app. */
export function buildRoot(state: AppScreenState): RootLayout {
  switch (state) {
    case AppScreenState.LOADER:
      return screen(Screens.SPLASH);
    case AppScreenState.THEME_SETUP_LOADER:
      return screen(Screens.SPLASH, { showThemeSetup: true });
    case AppScreenState.UPGRADE:
      return screen(Screens.UPGRADE);
    case AppScreenState.LOGIN: {
      const first = getInitialAuthScreen();
      return { stack: { children: [screen(first.screen, first.props)] } };
    }
    case AppScreenState.GUEST:
    case AppScreenState.APP:
      return buildRootLayout(state);
  }
}
