/*
 * Checks the live playlist and the shifted decode times against a fixed clock, reading both back
 * from the generated text and bytes.
 */
import { decodeTimes, openChannel, SEGMENT_SECONDS, SPORT_SEGMENTS } from './channel';

const channel = openChannel();
/**
 * Two seconds into a segment, so the newest one listed runs from 11:59:56 to 12:00:00.
 */
const now = Date.UTC(2030, 5, 1, 12, 0, 2);
const numbersIn = (playlist: string) =>
  [...playlist.matchAll(/(\d+)\.m4s/g)].map(([, it]) => Number(it));

test('the playlist and its date-times advance one segment at a time', () => {
  const [before, after] = [channel.playlist(now), channel.playlist(now + SEGMENT_SECONDS * 1000)];
  const first = Number(/MEDIA-SEQUENCE:(\d+)/.exec(before)?.[1]);
  expect(numbersIn(before)[0]).toBe(first);
  expect(numbersIn(after)).toEqual(numbersIn(before).map(number => number + 1));
  // The newest segment has just ended.
  expect(before.match(/DATE-TIME:(.*)/g)?.at(-1)).toBe('DATE-TIME:2030-06-01T11:59:56.000Z');
});

test.each([
  ['the recording', channel],
  ['one sport', openChannel(SPORT_SEGMENTS.golf)],
])(
  'each segment begins where the one before it ended, also where %s starts again',
  (_loop, stream) => {
    // Forty segments pass the end of the 16-segment recording and of golf's three-segment loop.
    for (const number of numbersIn(stream.playlist(now)).slice(0, 40)) {
      const segment = stream.segment(number);
      // A missing segment gives NaN, which fails the comparison below instead of skipping it.
      for (const at of segment ? decodeTimes(segment) : [Number.NaN]) {
        const start = Number(segment?.readBigUInt64BE(at)) / 48_000;
        // Audio frames have their own length, so audio may start one frame early or late.
        expect(Math.abs(start - number * SEGMENT_SECONDS)).toBeLessThan(0.05);
      }
    }
  },
);
