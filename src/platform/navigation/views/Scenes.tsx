/*
 * Holds the tabs' scenes in native screen containers, so that the platform can detach those not
 * shown.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Screen, ScreenContainer } from 'react-native-screens';

/** Inactive tabs are detached natively and keep their state. */
export const Scenes = ({ children }: { children: ReactNode }) => (
  <ScreenContainer hasTwoStates style={styles.scenes}>
    {children}
  </ScreenContainer>
);

/**
 * State 2 is active and 0 inactive; the transitional state 1 is not used, as `hasTwoStates`
 * declares.
 */
export const Scene = ({ isShown, children }: { isShown: boolean; children: ReactNode }) => (
  <Screen enabled activityState={isShown ? 2 : 0} style={StyleSheet.absoluteFill}>
    {children}
  </Screen>
);

const styles = StyleSheet.create({ scenes: { flex: 1 } });
