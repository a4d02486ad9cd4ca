export { PRESSED_OPACITY } from './pressedOpacity';
export { Touchable } from './Touchable';
