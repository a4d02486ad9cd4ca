const RUNS = 200;
const now = () => Number(process.hrtime.bigint()) / 1e6;

export const report = (name: string, milliseconds: number) =>
  process.stdout.write(`${name}: ${milliseconds.toFixed(3)} ms\n`);

/** Prints the median time of many runs; `prepare` is not timed. */
export function measure(name: string, run: () => unknown, prepare?: () => unknown) {
  const times = Array.from({ length: RUNS }, () => {
    prepare?.();
    const start = now();
    run();
    return now() - start;
  }).sort((one, other) => one - other);
  report(name, times[RUNS / 2] ?? 0);
}
