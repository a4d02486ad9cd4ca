/** Dims while it is pressed. Its `hitSlop` takes touches around it. */
export { TouchableOpacity as Touchable } from 'react-native';
