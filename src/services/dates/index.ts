export { getDuration } from '../formats';
export * from './dates';
export { getBasketballMatchTime } from './getBasketballMatchTime';
