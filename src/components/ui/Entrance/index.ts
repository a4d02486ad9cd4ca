export { Entrance } from './Entrance';
