import type { ReactNode } from 'react';
import { I18nManager, KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';

// The app's language decides which way all turns, not the device's.
I18nManager.allowRTL(false);
I18nManager.swapLeftAndRightInRTL(false);

interface Props {
  direction?: 'ltr' | 'rtl';
  language?: string;
  backgroundColor?: string;
  children: ReactNode;
}

/** All that the app draws is in here. */
export const AppFrame = ({ direction, backgroundColor, children }: Props) => (
  <KeyboardAvoidingView
    // Android lets the app reach beneath its bars, and no longer makes it smaller for the keyboard.
    enabled={Platform.OS === 'android'}
    behavior="padding"
    style={[styles.whole, { direction, backgroundColor }]}
  >
    <View style={styles.whole}>{children}</View>
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ whole: { flex: 1 } });
