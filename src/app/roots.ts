import { auth } from '@/auth';
import { AppScreenState, Screens } from '@/config/screens';
import { buildRootLayout, type ScreenTarget } from '@/navigation';
import type { ComponentLayout, RootLayout } from '@/platform/navigation/types';

const rootScreen = ({ screen, passProps }: ScreenTarget): ComponentLayout => ({
  component: { name: screen, passProps: { ...passProps, navigationType: 'root' } },
});

/** Returns the navigation root for a screen state. */
export function buildRoot(state: AppScreenState): RootLayout {
  switch (state) {
    case AppScreenState.LOADER:
      return rootScreen({ screen: Screens.SPLASH });
    case AppScreenState.THEME_SETUP_LOADER:
      return rootScreen({ screen: Screens.SPLASH, passProps: { showThemeSetup: true } });
    case AppScreenState.UPGRADE:
      return rootScreen({ screen: Screens.UPGRADE });
    case AppScreenState.LOGIN:
      return { stack: { children: [rootScreen(auth().getInitialScreen())] } };
    case AppScreenState.GUEST:
    case AppScreenState.APP:
      return buildRootLayout(state);
  }
}
