import { dates } from '@/platform/dates';
import { toClock } from '@/services/utilities';

/** Minutes behind UTC, so positive west of Greenwich. */
const getDeviceOffset = () => new Date().getTimezoneOffset();

/** "-05:00" for 300. */
const formatOffset = (minutesBehind: number) =>
  (minutesBehind > 0 ? '-' : '+') + toClock(Math.abs(minutesBehind));

/** The time zone for the backend: the given offset, else the device's zone. */
export function getTimezoneOffset(offsetMinutes = 0) {
  if (offsetMinutes !== 0) return formatOffset(offsetMinutes);
  try {
    return dates.timezone() || formatOffset(getDeviceOffset());
  } catch {
    return formatOffset(getDeviceOffset());
  }
}

/** Milliseconds behind UTC: of the given offset, else of the device's zone. */
export const getTimezoneOffsetInMs = (offsetMinutes = 0) =>
  (offsetMinutes || getDeviceOffset()) * 60_000;
