import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackHandler } from '@/components/hooks/useBackHandler';
import { useFocusOnMount } from '@/components/hooks/useFocusOnMount';

interface Props {
  componentId: string;
  /** The pop-up's accessible name. */
  label: string;
  /** Handles the back button and the screen reader's escape gesture. */
  onRequestClose: () => void;
  children: ReactNode;
}

/** Dims the app and centres a pop-up. */
export function Backdrop({ componentId, label, onRequestClose, children }: Props) {
  useBackHandler(componentId, onRequestClose);
  const dialog = useFocusOnMount();
  return (
    <View
      ref={dialog}
      tabIndex={-1}
      style={styles.backdrop}
      role="dialog"
      aria-modal
      aria-label={label}
      onAccessibilityEscape={onRequestClose}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
});
