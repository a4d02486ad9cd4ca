import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import type { LaunchScreenPort } from './types';

// Without this the system takes the picture away before the first screen of ours is drawn.
preventAutoHideAsync().catch(() => undefined);

export const launchScreen: LaunchScreenPort = { hide };
