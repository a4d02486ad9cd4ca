import type { View } from 'react-native';

/** Devices with a hardware keyboard report no focus that could be read back. */
export const hasKeyboardFocus = (_controls: View | null) => false;
