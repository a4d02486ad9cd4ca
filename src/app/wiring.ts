import { NavigationState, showPromoPopUp, track } from '../navigation';
import * as signIn from '../navigation/signIn';
import { Analytics, getAnalyticsUser } from '../services/analytics';
import { DependencyManager, reportEnvironment } from '../services/dependencyManager';
import {
  getCurrentScreen,
  handleExpiredRefreshToken,
  isVpnAllowed,
  logOut,
  tokensRenewed,
} from '../services/http';
import { AuthenticationManager, updateSession } from '../services/session';
import { selectedLanguage } from '../services/translations';
import { getStore } from '../store';
import { AuthenticationActions } from '../store/authentication/actions';
import { envUpdate, envUpdated, envUpdating } from '../store/environment/actions';
import { showPromo } from '../store/promo/watchers';

/** Gives the earlier rooms what they ask the later ones for. */
export function wire() {
  const { dispatch, getState } = getStore();
  const environmentSteps = { updating: envUpdating, update: envUpdate, updated: envUpdated };

  selectedLanguage.fill(() => getState().services.language);
  reportEnvironment.fill((step, environment) => dispatch(environmentSteps[step](environment)));
  isVpnAllowed.fill(
    () => DependencyManager.getInstance()?.realmService.dataRaw?.vpnAllowed === true,
  );
  getCurrentScreen.fill(() => NavigationState.componentName ?? '');
  handleExpiredRefreshToken.fill(AuthenticationManager.handleExpiredRefreshToken);
  logOut.fill(signIn.logOut);
  tokensRenewed.fill(signIn.followTokens);
  track.fill(Analytics.track);
  getAnalyticsUser.fill(signIn.getSessionUser);
  showPromo.fill(showPromoPopUp);
  updateSession.fill(session => dispatch(AuthenticationActions.updateSession(session)));
}
