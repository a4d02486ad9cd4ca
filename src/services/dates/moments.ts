import { dates } from '@/platform/dates';

/** Milliseconds, as all moments are in the app. */
export const ONE_MINUTE = 60_000;
export const ONE_HOUR = 60 * ONE_MINUTE;
export const ONE_DAY = 24 * ONE_HOUR;

export const convertISOToUnix = (text: string) => Date.parse(text);
export const convertUnixToISO = (time: number) => new Date(time).toISOString();

/** Midnight of the day, where the device is. */
export const convertToDay = (time: number) => dates.startOfDay(time);
export const isToday = (time: number) => convertToDay(time) === convertToDay(Date.now());
