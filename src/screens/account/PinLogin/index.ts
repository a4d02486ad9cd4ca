export { PinLogin } from './PinLogin';
