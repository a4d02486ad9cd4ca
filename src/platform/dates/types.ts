interface DateFormat {
  /** A language key ("es_ES"). An unknown one falls back to its language, then to English. */
  locale?: string;
  utc?: boolean;
}

/**
 * Times are milliseconds since the epoch. Patterns take YYYY YY MM MMMM DD Do dddd HH h A mm ss,
 * [literal text], and the locale's own LT LL llll LLLL.
 */
export interface DatesPort {
  /** Loads the locales other than English. Until then, dates are formatted in English. */
  loadLanguages(): Promise<void>;
  format(time: number, pattern: string, options?: DateFormat): string;
  startOfDay(time: number): number;
  /** Monday 00:00 of the week. */
  startOfWeek(time: number): number;
  addDays(time: number, days: number): number;
  /** A day that the target month lacks becomes its last day. */
  addMonths(time: number, months: number): number;
  timezone(): string;
}
