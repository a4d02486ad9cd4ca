import { View } from 'react-native';
import type { AirPlayButtonProps } from './types';

/** Stands for the system's button on either system. */
export const AirPlayButton = (_: AirPlayButtonProps) => <View testID="airPlayButton" />;
