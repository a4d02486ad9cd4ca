export { ButtonRow } from './ButtonRow';
