import type { ReactNode } from 'react';
import { I18nManager, KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';

// The layout direction follows the app's language, not the device's.
I18nManager.allowRTL(false);
I18nManager.swapLeftAndRightInRTL(false);

interface Props {
  direction?: 'ltr' | 'rtl';
  language?: string;
  backgroundColor?: string;
  children: ReactNode;
}

/** The app's outermost view. */
export const AppFrame = ({ direction, backgroundColor, children }: Props) => (
  <KeyboardAvoidingView
    // In edge-to-edge mode, Android no longer resizes the window for the keyboard.
    enabled={Platform.OS === 'android'}
    behavior="padding"
    style={[styles.fill, { direction, backgroundColor }]}
  >
    <View style={styles.fill}>{children}</View>
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
