import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

interface Props {
  takesAllTouches: boolean;
  children: ReactNode;
}

/**
 * On iOS modals are presented over the app's own view, and an overlay has to be above those. Each
 * has a window of its own: a shared one would stay beneath modals that came after it.
 */
export const OverlayWindow = ({ takesAllTouches, children }: Props) =>
  Platform.OS === 'ios' ? (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={takesAllTouches}>
      {children}
    </FullWindowOverlay>
  ) : (
    children
  );
