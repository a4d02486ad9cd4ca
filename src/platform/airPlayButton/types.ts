import type { ReactNode } from 'react';

/** iOS has an AirPlay button of its own, which takes the place of the app's. */
export interface AirPlayButtonProps {
  /** Both sides, in points. */
  size: number;
  color: string;
  /** While a receiver plays. */
  activeColor: string;
  /** The app's button, for the other platforms. */
  children: ReactNode;
}
