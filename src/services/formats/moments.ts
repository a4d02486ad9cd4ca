import { dates } from '../../platform/dates';
import { getTimezoneOffsetInMs } from './timezones';

export const time1day = 86_400_000;

/** Of the device, in milliseconds behind UTC. */
export const TIME_ZONE_OFFSET = getTimezoneOffsetInMs();

export const convertISOToUnix = (text: string) => Date.parse(text);
export const convertUnixToISO = (time: number) => new Date(time).toISOString();

/** Midnight of the day, where the device is. */
export const convertToDay = (time: number) => dates.startOfDay(time);
