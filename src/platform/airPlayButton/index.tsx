/*
 * Renders the system's route picker on iOS, as a square of the given size, and elsewhere just the
 * children, for which size and colours have no effect.
 */
import { ExpoAvRoutePickerView } from '@douglowder/expo-av-route-picker-view';
import { Platform } from 'react-native';
import type { AirPlayButtonProps } from './types';

export const AirPlayButton = ({ size, color, activeColor, children }: AirPlayButtonProps) =>
  Platform.OS === 'ios' ? (
    <ExpoAvRoutePickerView
      tintColor={color}
      activeTintColor={activeColor}
      prioritizesVideoDevices
      style={{ width: size, height: size }}
    />
  ) : (
    children
  );
