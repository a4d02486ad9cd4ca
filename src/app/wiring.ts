import {
  AuthenticationManager,
  getSessionUser,
  showVPNBlockingMessage,
  syncStoredTokens,
} from '@/auth';
import { checkPushPermission } from '@/auth/pushPermission';
import { getAnalyticsUser } from '@/services/analytics';
import { reportEnvironment } from '@/services/dependencyManager';
import { onSessionExpired, onTokensRefreshed, onVpnDetected } from '@/services/http';
import { selectedLanguage } from '@/services/translations';
import { getStore } from '@/store';
import { envUpdate, envUpdated, envUpdating } from '@/store/environment/slice';
import { withPush } from './push';

/** Binds the `lateBound` functions, through which lower layers call higher ones. */
export function wire() {
  const environmentSteps = { updating: envUpdating, update: envUpdate, updated: envUpdated };

  selectedLanguage.bindTo(() => getStore().getState().services.language);
  reportEnvironment.bindTo((step, environment) =>
    getStore().dispatch(environmentSteps[step](environment)),
  );
  onTokensRefreshed.bindTo(syncStoredTokens);
  onSessionExpired.bindTo(AuthenticationManager.handleExpiredRefreshToken);
  onVpnDetected.bindTo(showVPNBlockingMessage);
  getAnalyticsUser.bindTo(getSessionUser);
  checkPushPermission.bindTo(() => withPush(push => push.checkPermission()));
}
