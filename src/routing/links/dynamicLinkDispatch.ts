import { AuthenticationManager, auth } from '@/auth';
import { AppScreenState, Screens } from '@/config/screens';
import { NavigationState } from '@/navigation';
import { crashReporter } from '@/platform/crashReporter';
import { Analytics } from '@/services/analytics';
import type { AuthState } from '@/services/session';
import { getLanguage } from '@/services/translations';
import { getRouteInfo, type ParsedLink } from './getRouteInfo';
import { DeepLinkAction, getRoutes } from './routeNames';

const SIGN_IN_SCREENS = new Set<string | undefined>([
  Screens.AUTH_OPTIONS,
  Screens.LOGIN,
  Screens.LOGIN_OPEN_ID,
  Screens.LOGIN_OPTIONS,
  Screens.NEW_LOGIN,
  Screens.NEW_LOGIN_OPEN_ID,
]);

/** Reports a link, then opens its route now or defers it until the user has signed in. */
export async function dynamicLinkDispatch(path: string, isLaunchLink = false) {
  const user = await AuthenticationManager.getState();
  const link = getRouteInfo(path, getRoutes(getLanguage()));
  Analytics.track(`deeplink.${link.name}.opened`, { path, ...link.props });
  if (link.name === Screens.LIVE && path.includes('?fromWidget=1')) {
    Analytics.track('widget.open.live', link.props);
  }
  await openOrDefer(link, user, isLaunchLink);
}

async function openOrDefer(link: ParsedLink, user: AuthState, isLaunchLink = false) {
  if (isIgnored(link, user)) return;
  const { isInMainLayout, stackState } = NavigationState;
  const isPublic = link.routeInfo?.isPublic === true;
  // Nothing may open over the loader or the upgrade screen. At launch, the sign-in is shown already.
  const mustWait =
    stackState === AppScreenState.LOGIN ? isLaunchLink && !isPublic : !isInMainLayout;

  if (mustWait) {
    defer(laterUser => openOrDefer(link, laterUser));
  } else if (!isPublic && (!isInMainLayout || needsSignIn(link, user))) {
    openSignIn();
    defer(async laterUser => {
      // The layout also comes up without a sign-in, for example after a language change.
      if (!isIgnored(link, laterUser) && !needsSignIn(link, laterUser)) await openRoute(link);
    });
  } else {
    // Cleared first, because a video that needs a sign-in sets a callback of its own.
    NavigationState.resetAppStartCb();
    await openRoute(link);
  }
}

const isIgnored = ({ name, routeInfo }: ParsedLink, { isLoggedIn, isGuest }: AuthState) =>
  name === DeepLinkAction.LOGOUT ? !isLoggedIn : routeInfo?.isAuthRoute && isLoggedIn && !isGuest;

const needsSignIn = ({ routeInfo }: ParsedLink, { isLoggedIn, isGuest }: AuthState) =>
  !isLoggedIn || (isGuest && routeInfo?.requiresFullAccess);

/** Runs when the main layout next comes up. Only the latest callback is kept. */
function defer(callback: (user: AuthState) => Promise<void>) {
  NavigationState.setAppStartCb(() => {
    AuthenticationManager.getState().then(callback).catch(crashReporter.captureException);
  });
}

function openSignIn() {
  const { isModal, componentName, componentId = '' } = NavigationState;
  if (!(isModal && SIGN_IN_SCREENS.has(componentName))) auth().openSignIn(componentId);
}

async function openRoute({ routeInfo, props }: ParsedLink) {
  const hasProps = Object.keys(props).length > 0;
  await routeInfo?.handler(hasProps ? props : undefined, NavigationState.componentId ?? '');
}
