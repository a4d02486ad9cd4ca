import * as signIn from '@/auth';
import { NavigationState, showPromoPopUp } from '@/navigation';
import { getAnalyticsUser } from '@/services/analytics';
import { DependencyManager, reportEnvironment } from '@/services/dependencyManager';
import {
  getCurrentScreen,
  handleExpiredRefreshToken,
  isVpnAllowed,
  logOut,
  tokensRenewed,
} from '@/services/http';
import { AuthenticationManager, updateSession } from '@/services/session';
import { selectedLanguage } from '@/services/translations';
import { getStore } from '@/store';
import { AuthenticationActions } from '@/store/authentication/actions';
import { envUpdate, envUpdated, envUpdating } from '@/store/environment/actions';
import { showPromo } from '@/store/promo/watchers';

/** Binds the `lateBound` functions, through which lower layers call higher ones. */
export function wire() {
  const environmentSteps = { updating: envUpdating, update: envUpdate, updated: envUpdated };

  selectedLanguage.bindTo(() => getStore().getState().services.language);
  reportEnvironment.bindTo((step, environment) =>
    getStore().dispatch(environmentSteps[step](environment)),
  );
  isVpnAllowed.bindTo(
    () => DependencyManager.getInstance()?.realmService.dataRaw?.vpnAllowed === true,
  );
  getCurrentScreen.bindTo(() => NavigationState.componentName ?? '');
  handleExpiredRefreshToken.bindTo(AuthenticationManager.handleExpiredRefreshToken);
  logOut.bindTo(signIn.logOut);
  tokensRenewed.bindTo(signIn.followTokens);
  getAnalyticsUser.bindTo(signIn.getSessionUser);
  showPromo.bindTo(showPromoPopUp);
  updateSession.bindTo(session =>
    getStore().dispatch(AuthenticationActions.updateSession(session)),
  );
}
