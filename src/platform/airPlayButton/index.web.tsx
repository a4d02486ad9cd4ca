/*
 * Renders the app's own button as it is; size and colours are ignored.
 */
import type { AirPlayButtonProps } from './types';

export const AirPlayButton = ({ children }: AirPlayButtonProps) => children;
