import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/** Above modals too: on iOS those are presented over the app's own view. */
export const OverlayWindow = ({ children }: { children: ReactNode }) =>
  Platform.OS === 'ios' ? (
    <FullWindowOverlay>{children}</FullWindowOverlay>
  ) : (
    <View style={[StyleSheet.absoluteFill, styles.open]}>{children}</View>
  );

const styles = StyleSheet.create({ open: { pointerEvents: 'box-none' } });
