import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

interface Props {
  blocksTouches: boolean;
  children: ReactNode;
}

/**
 * iOS presents modals above the app's root view, so each overlay needs its own window-level
 * container to appear above the modals that are already open.
 */
export const OverlayWindow = ({ blocksTouches, children }: Props) =>
  Platform.OS === 'ios' ? (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={blocksTouches}>
      {children}
    </FullWindowOverlay>
  ) : (
    children
  );
