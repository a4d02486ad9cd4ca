import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import type { LaunchScreenPort } from './types';

// Otherwise the OS hides the launch screen before the first screen has rendered.
preventAutoHideAsync().catch(() => undefined);

export const launchScreen: LaunchScreenPort = { hide };
