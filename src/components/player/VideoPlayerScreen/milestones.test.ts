import { createMilestoneCounter } from './milestones';

function report(times: number[], duration: number) {
  const count = createMilestoneCounter();
  return times.flatMap(currentTime =>
    count({ currentTime, duration }).map(event => `${currentTime}: ${event}`),
  );
}

test.each([
  ['steps of six seconds count', [6, 12.4, 18, 24], 600, ['18: video.watchtime.15s']],
  ['a resume and a seek do not', [100, 106, 130, 136, 142], 600, ['142: video.watchtime.15s']],
  ['a quartile must be exceeded', [25.9, 26, 10, 27], 100, ['26: video.25percent']],
  [
    'quartiles passed together come highest first',
    [80],
    100,
    ['80: video.75percent', '80: video.50percent', '80: video.25percent'],
  ],
  ['a stream without a duration has no quartiles', [80], 0, []],
])('%s', (_name, times, duration, events) => {
  expect(report(times, duration)).toEqual(events);
});
