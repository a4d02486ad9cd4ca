/** Date and time patterns by region, and schedule title patterns by language key. */
export const DATE_FORMATS = {
  scheduleTitleFormat: {
    default: 'dddd Do MMMM',
    en_US: 'dddd MMMM Do',
    tr_TR: 'DD MMMM dddd',
  },
  US_DATE: 'MM/DD/YYYY',
  EU_DATE: 'DD/MM/YYYY',
  RU_DATE: 'DD.MM.YYYY',
  JP_DATE: 'LL',
  US_TIME: 'h:mm A',
  EU_TIME: 'HH:mm',
  RU_TIME: 'HH:mm',
  JP_TIME: 'LT',
  US_TIME_DATE: 'h:mm A, MM/DD/YY',
  EU_TIME_DATE: 'HH:mm, DD/MM/YY',
  RU_TIME_DATE: 'HH:mm, DD.MM.YY',
  JP_TIME_DATE: 'llll',
  TIME_DATE_LONG: 'LLLL',
} as const;

/**
 * Square brackets mark literal text, so the second pattern prints 3723 seconds as "01h 02m 03s".
 */
export const TIME_FORMATS = { default: 'HH:mm:ss', withCharacters: 'HH[h] mm[m] ss[s]' } as const;

/**
 * Each name needs _DATE, _TIME and _TIME_DATE entries in DATE_FORMATS, because the keys are built
 * from it.
 */
const REGIONS = ['US', 'RU', 'JP'] as const;

/**
 * The search is case-sensitive: "es_US" gives US, while "de_DE" and "en-us" fall back to EU.
 */
export function getDateFormat(localeKey: string) {
  const region = REGIONS.find(name => localeKey.includes(name)) ?? 'EU';
  return {
    formatDateTime: DATE_FORMATS[`${region}_TIME_DATE`],
    formatDate: DATE_FORMATS[`${region}_DATE`],
    formatTime: DATE_FORMATS[`${region}_TIME`],
  };
}
