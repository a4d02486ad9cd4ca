import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  isShown: boolean;
  isInert: boolean;
  children: ReactNode;
}

export const Pane = ({ isShown, isInert, children }: Props) => (
  <View
    style={[StyleSheet.absoluteFill, isInert && styles.inert, !isShown && styles.hidden]}
    accessibilityElementsHidden={isInert}
    importantForAccessibility={isInert ? 'no-hide-descendants' : 'auto'}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ inert: { pointerEvents: 'none' }, hidden: { display: 'none' } });
