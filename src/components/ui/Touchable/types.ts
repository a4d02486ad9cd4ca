import type { TouchableOpacityProps } from 'react-native';

/** `TouchableOpacity` drops `role` on devices, so callers must use `accessibilityRole`. */
export type TouchableProps = Omit<TouchableOpacityProps, 'role'>;
