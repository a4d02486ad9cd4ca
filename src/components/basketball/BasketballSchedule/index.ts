export { BasketballSchedule } from './BasketballSchedule';
