import { Screens } from '@/config/screens';
import { BOTTOM_TABS_HIDDEN, STATUS_BAR_HIDDEN, TOP_BAR_HIDDEN } from '@/navigation';
import type { ScreenComponent } from '@/platform/navigation/types';
import { lazyFile, lazyScreen } from './lazyScreen';
import { Splash } from './shell/Splash';
import { Toast } from './shell/Toast';

export const mainScreens = lazyFile(() => import('./mainScreens'));

const placeholder = (name: Screens) => lazyScreen(mainScreens, file => file.placeholder(name));

/**
 * The screens that are built. Those that the splash does without are fetched: those of the main
 * layout while it plays, the others when they are opened.
 */
const built: Partial<Record<Screens, ScreenComponent>> = {
  [Screens.ACTION_SHEET]: lazyScreen(
    lazyFile(() => import('./shell/ActionSheet')),
    ({ ActionSheet }) => ActionSheet,
    { bottomTabs: BOTTOM_TABS_HIDDEN },
  ),
  [Screens.BROWSE]: lazyScreen(mainScreens, ({ Browse }) => Browse),
  [Screens.CUSTOM_SECTION]: lazyScreen(mainScreens, ({ CustomSection }) => CustomSection),
  [Screens.FAVOURITES]: lazyScreen(mainScreens, ({ Favourites }) => Favourites),
  [Screens.HISTORY]: lazyScreen(mainScreens, ({ History }) => History),
  [Screens.HOME]: lazyScreen(mainScreens, ({ Home }) => Home),
  [Screens.LIVE]: lazyScreen(mainScreens, ({ Live }) => Live, {
    bottomTabs: BOTTOM_TABS_HIDDEN,
  }),
  [Screens.MENU]: lazyScreen(mainScreens, ({ SideMenu }) => SideMenu),
  [Screens.NAVBAR_CENTER_LOGO]: lazyScreen(mainScreens, ({ NavBarCenterLogo }) => NavBarCenterLogo),
  [Screens.NAVBAR_ICON_BUTTON]: lazyScreen(mainScreens, ({ NavbarIconButton }) => NavbarIconButton),
  [Screens.NAVBAR_LIVE_BUTTON]: lazyScreen(mainScreens, ({ LiveButton }) => LiveButton),
  [Screens.SCHEDULE]: lazyScreen(mainScreens, ({ Schedule }) => Schedule),
  [Screens.SPLASH]: Splash,
  [Screens.TOAST]: Toast,
  [Screens.TOOLTIP]: lazyScreen(
    lazyFile(() => import('./shell/Tooltip')),
    ({ Tooltip }) => Tooltip,
    {
      layout: { orientation: 'landscape' },
      statusBar: STATUS_BAR_HIDDEN,
      topBar: TOP_BAR_HIDDEN,
      bottomTabs: BOTTOM_TABS_HIDDEN,
    },
  ),
  [Screens.UPGRADE]: lazyScreen(
    lazyFile(() => import('./shell/Upgrade')),
    ({ Upgrade }) => Upgrade,
  ),
  [Screens.VIDEO_OVERLAY]: lazyScreen(mainScreens, ({ VideoOverlay }) => VideoOverlay),
};

// The day sheet is a part of the video's screen, not one of its own.
const { DAYSHEET: _, ...registered } = Screens;

/** What each name shows: a page that says so where the screen is still to be built. */
export const screenComponents: Record<string, ScreenComponent> = Object.fromEntries(
  Object.values(registered).map(name => [name, built[name] ?? placeholder(name)]),
);
