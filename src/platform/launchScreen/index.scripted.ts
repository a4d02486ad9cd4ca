/*
 * Records in a flag whether the launch screen was hidden.
 */
import type { LaunchScreenPort } from './types';

export const launchScreen = {
  isVisible: true,
  hide() {
    launchScreen.isVisible = false;
  },
} satisfies LaunchScreenPort & Record<string, unknown>;
