export interface DateFormat {
  /** A language key ("es_ES"); the language alone, then English stand in for an unknown one. */
  locale?: string;
  utc?: boolean;
}

/**
 * Moments are milliseconds since the epoch. Patterns take YYYY YY MM MMMM DD Do dddd HH h A mm ss,
 * [literal text], and the locale's own LT LL llll LLLL.
 */
export interface DatesPort {
  /** Fetches the names of other languages than English. Until they are there all is in English. */
  loadLanguages(): Promise<void>;
  format(time: number, pattern: string, options?: DateFormat): string;
  startOfDay(time: number): number;
  /** Monday 00:00 of the week. */
  startOfWeek(time: number): number;
  addDays(time: number, days: number): number;
  timezone(): string;
}
