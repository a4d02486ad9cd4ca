import { report } from './report';

const RUNS = 200;
const now = () => Number(process.hrtime.bigint()) / 1e6;

/** Reports the median time of many runs; `prepare` is not timed. */
export function measure(name: string, run: () => unknown, prepare?: () => unknown) {
  const times = Array.from({ length: RUNS }, () => {
    prepare?.();
    const start = now();
    run();
    return now() - start;
  }).sort((one, other) => one - other);
  report(`Store: ${name}`, { value: times[RUNS / 2] ?? 0, unit: 'ms' });
}
