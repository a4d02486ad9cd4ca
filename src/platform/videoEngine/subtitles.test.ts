/*
 * Runs the parser and the cue lookup together, with positions on and around the cues' boundaries.
 */
import { getCueText, parseSubtitles } from './subtitles';

const vtt = `WEBVTT

NOTE not a cue

intro
00:01.000 --> 00:04.000 line:90%
<v Ana>Fish &amp; <i>chips</i></v>
1 < 2

00:03.000 --> 01:00:05.500
Overlap
`;
/**
 * Covers a byte-order mark, Windows line breaks, a position tag and a block without timing, which
 * must yield no cue.
 */
const srt = '\ufeff1\r\n00:00:01,000 --> 00:00:02,500\r\n{\\an8}Hola\r\n\r\n2\r\nbroken\r\n';

test.each([
  ['WebVTT', 0.9, '', vtt],
  ['WebVTT', 1, 'Fish & chips\n1 < 2', vtt],
  ['WebVTT', 3.5, 'Fish & chips\n1 < 2\nOverlap', vtt],
  ['WebVTT', 3605, 'Overlap', vtt],
  ['SubRip', 2.4, 'Hola', srt],
  ['SubRip', 2.5, '', srt],
  ['an error page', 1, '', '<html>Not found</html>'],
])('%s at %d s shows %j', (_format, position, text, file) => {
  expect(getCueText(parseSubtitles(file), position)).toBe(text);
});
