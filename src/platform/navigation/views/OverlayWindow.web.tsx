import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export const OverlayWindow = ({ children }: { children: ReactNode }) => (
  <View style={[StyleSheet.absoluteFill, styles.open]}>{children}</View>
);

const styles = StyleSheet.create({ open: { pointerEvents: 'box-none' } });
