import { dates } from '@/platform/dates';
import { toClock } from '@/services/utilities';

/** Minutes behind UTC, as the device counts: positive west of Greenwich. */
const deviceOffset = () => new Date().getTimezoneOffset();

/** "-05:00" for 300. */
const signedOffset = (minutesBehind: number) =>
  (minutesBehind > 0 ? '-' : '+') + toClock(Math.abs(minutesBehind));

/** The time zone as the backend takes it: an offset when one is given, else the device's zone. */
export function getTimezoneOffset(offsetMinutes = 0) {
  if (offsetMinutes !== 0) return signedOffset(offsetMinutes);
  try {
    return dates.timezone() || signedOffset(deviceOffset());
  } catch {
    return signedOffset(deviceOffset());
  }
}
