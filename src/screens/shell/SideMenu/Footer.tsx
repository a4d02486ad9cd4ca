/*
 * Renders the foot of the side menu: a button that signs in or out depending on isGuest, and the
 * app's version. The version is also a hidden switch, since enough taps on it turn on ENABLE_LABS
 * in the store. The handlers read the store and the navigation state when pressed, so the footer
 * does not subscribe to either.
 */
import { useRef } from 'react';
import { Pressable, View } from 'react-native';
import { auth } from '@/auth';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { getEnvVar } from '@/config/environment';
import { TestIDs } from '@/config/testIDs';
import { NavigationState, toggleSideMenu } from '@/navigation';
import { DeviceInfo } from '@/services/dependencyManager';
import { getLabel } from '@/services/translations';
import { getStore } from '@/store';
import { getEnvironment } from '@/store/environment/selectors';
import { LabActions, LabOptionKey } from '@/store/lab/slice';
import { buildStyles, MUTED_COLOR } from './styles';

const TAPS_TO_UNLOCK = 11;

/** The menu remounts the footer each time it opens, which resets the count of version taps. */
export function Footer({ isGuest }: { isGuest: boolean }) {
  const styles = buildStyles(useRealm().theme);
  // A ref is enough, because the count is never displayed and need not cause a render.
  const enableDeveloperModeCount = useRef(0);

  const handleVersionPress = () => {
    const { dispatch, getState } = getStore();
    // Once the option is on, further taps neither count nor dispatch. Until then the first ten
    // taps end at the check below, and the eleventh dispatches.
    if (getState().lab.enableLabs) return;
    enableDeveloperModeCount.current += 1;
    if (enableDeveloperModeCount.current < TAPS_TO_UNLOCK) return;
    dispatch(LabActions.update({ key: LabOptionKey.ENABLE_LABS, value: true }));
  };

  return (
    <View style={styles.footer}>
      <Touchable
        onPress={loginOrLogoutAction(isGuest)}
        hitSlop={StyleMetrics.HIT_SLOP_BIG}
        accessibilityRole="button"
        style={styles.session}
        testID={isGuest ? TestIDs.LOGIN_BUTTON : TestIDs.LOGOUT_BUTTON}
      >
        {!isGuest && (
          <Icon icon="Logout" fill={MUTED_COLOR} width={20} height={20} style={styles.logoutIcon} />
        )}
        <VLKText style={[styles.sessionText, isGuest && styles.signIn]}>
          {getLabel(isGuest ? 'login' : 'logOut').toUpperCase()}
        </VLKText>
      </Touchable>
      <Pressable onPress={handleVersionPress} style={styles.version}>
        <VLKText style={styles.versionText}>{getVersion()}</VLKText>
      </Pressable>
    </View>
  );
}

const loginOrLogoutAction = (isGuest: boolean) => (isGuest ? signIn : signOut);

function signIn() {
  // An action whose sign-in the user has closed must not run after this one.
  NavigationState.resetAppStartCb();
  auth().openSignIn(NavigationState.menuComponentId);
}

/**
 * The menu is told to close before the log-out starts, and neither call is awaited.
 */
function signOut() {
  toggleSideMenu(false);
  auth().logOut();
}

/**
 * Keeps the last three characters: "40123" gives "123", and a shorter number such as "7" stays
 * whole.
 */
const getBuildVersion = (buildNumber: string) => buildNumber.slice(-3);

/**
 * Version 4.2.0 with build 40123 reads "4.2.0 (123)". When the environment variable is set, the
 * environment's name follows in a second pair of brackets.
 */
function getVersion() {
  const { appVersion, buildNumber } = DeviceInfo;
  const version = `${appVersion} (${getBuildVersion(buildNumber)})`;
  return getEnvVar('ALLOW_ENVIRONMENT_SHAKE') ? `${version} (${getEnvironment()})` : version;
}
