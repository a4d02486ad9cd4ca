export { DaySheet } from './DaySheet';
