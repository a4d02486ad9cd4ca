import { dates } from '../../platform/dates';

/** Minutes behind UTC, as the device counts: positive west of Greenwich. */
const deviceOffset = () => new Date().getTimezoneOffset();

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "-05:00" for 300. */
function signedOffset(minutesBehind: number) {
  const minutes = Math.abs(minutesBehind);
  const sign = minutesBehind > 0 ? '-' : '+';
  return `${sign}${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}`;
}

/** The time zone as the backend takes it: an offset when one is given, else the device's zone. */
export function getTimezoneOffset(offsetMinutes = 0) {
  if (offsetMinutes !== 0) return signedOffset(offsetMinutes);
  try {
    return dates.timezone() || signedOffset(deviceOffset());
  } catch {
    return signedOffset(deviceOffset());
  }
}
