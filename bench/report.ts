import { appendFileSync } from 'node:fs';

interface Figure {
  value: number;
  unit?: string;
  /** The highest value that meets the target. A figure without one is only for information. */
  atMost?: number;
  /** What the value was derived from. */
  detail?: string;
}

/** Prints a figure, and adds it to the table that `npm run bench` prints at the end. */
export function report(name: string, { value, unit = '', atMost, detail = '' }: Figure) {
  const format = (number: number) =>
    `${Math.abs(number) < 100 ? Number(number.toPrecision(3)) : Math.round(number)} ${unit}`.trim();
  const row = {
    name,
    result: format(value),
    target: atMost === undefined ? '' : format(atMost),
    status: atMost === undefined ? '' : value <= atMost ? 'met' : 'MISSED',
    detail,
  };
  process.stdout.write(`${name}: ${row.result}${detail && ` (${detail})`}\n`);
  const { BENCH_RESULTS } = process.env;
  if (BENCH_RESULTS) appendFileSync(BENCH_RESULTS, `${JSON.stringify(row)}\n`);
}
