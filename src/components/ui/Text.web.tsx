/** Browsers zoom the whole page instead of the text. */
export { Text } from 'react-native';
