export * from './dates';
export { getBasketballMatchTime, getClockSeconds, getDuration } from './durations';
