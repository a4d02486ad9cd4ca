import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  isShown: boolean;
  isInert: boolean;
  children: ReactNode;
}

export const Pane = ({ isShown, isInert, children }: Props) => (
  <View
    style={[StyleSheet.absoluteFill, !isShown && styles.hidden]}
    pointerEvents={isInert ? 'none' : 'auto'}
    accessibilityElementsHidden={isInert}
    importantForAccessibility={isInert ? 'no-hide-descendants' : 'auto'}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ hidden: { display: 'none' } });
