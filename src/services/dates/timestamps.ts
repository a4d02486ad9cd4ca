import { dates } from '@/platform/dates';

/** Timestamps and durations are in milliseconds. */
export const ONE_MINUTE = 60_000;
export const ONE_HOUR = 60 * ONE_MINUTE;
export const ONE_DAY = 24 * ONE_HOUR;

export const convertISOToUnix = (text: string) => Date.parse(text);
export const convertUnixToISO = (time: number) => new Date(time).toISOString();

/** Midnight in the device's time zone. */
export const convertToDay = (time: number) => dates.startOfDay(time);
export const isToday = (time: number) => convertToDay(time) === convertToDay(Date.now());
