import { useEffect } from 'react';
import { LegacyAuthService } from '@/auth/legacy';
import { updateTokens } from '@/auth/storedTokens';
import { useIsScreenVisible } from '@/components/hooks/useIsScreenVisible';
import type { ApiEnvironment } from '@/config/api';
import { getEnvVar } from '@/config/environment';
import { alert } from '@/platform/alert';
import type { AlertButton } from '@/platform/alert/types';
import { shake } from '@/platform/shake';
import { DependencyManager } from '@/services/dependencyManager';
import { NO_TOKENS } from '@/services/session';
import { isIos } from '@/services/utilities';
import { getStore } from '@/store';
import { type LanguageAction, LanguageActionTypes } from '@/store/language/actions';
import { SessionActions } from '@/store/session/slice';

const ENVIRONMENTS: ApiEnvironment[] = ['development', 'production', 'staging'];

/** The new backend's sign-in screen follows, because the app builds its root again. */
async function switchEnvironment(environment: ApiEnvironment) {
  const { dispatch } = getStore();
  LegacyAuthService.revoke();
  // An unfinished log-out would keep the app on its loader, and the tokens are the old backend's.
  dispatch(SessionActions.logoutSucceed());
  await updateTokens({ tokens: NO_TOKENS, updateAsyncStorage: true });

  const services = DependencyManager.getInstance();
  await services?.updateEnvironment(environment);
  await services?.realmService.fetch();
  dispatch<LanguageAction>({ type: LanguageActionTypes.GET_TRANSLATIONS });
}

function showEnvironments() {
  const buttons = ENVIRONMENTS.map(
    (text): AlertButton => ({ text, onPress: () => switchEnvironment(text) }),
  );
  // Android alerts have at most three buttons.
  if (isIos()) buttons.push({ text: 'Cancel', style: 'cancel' });
  alert('DEVELOPERS MODE', 'Change environment', buttons, { cancelable: true });
}

/** In a development build, a shake offers to change the backend while the screen is visible. */
export function useEnvironmentSwitch(componentId: string) {
  const isVisible = useIsScreenVisible(componentId);
  useEffect(() => {
    if (!isVisible || !getEnvVar('ALLOW_ENVIRONMENT_SHAKE')) return;
    return shake.onShake(showEnvironments);
  }, [isVisible]);
}
