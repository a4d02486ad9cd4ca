export { EventCountdown } from './EventCountdown';
