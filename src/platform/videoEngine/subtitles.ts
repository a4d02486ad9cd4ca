/*
 * Fetches a subtitle file, parses it into cues and finds the text for a position. Parsing is
 * lenient: a block without a timing line is dropped, so a file that holds no subtitles gives an
 * empty list and not an error.
 */
import { sendRequest } from '@/platform/http';

export interface Cue {
  start: number;
  end: number;
  text: string;
}

const TIMING = /^\s*([\d:.,]+)\s*-->\s*([\d:.,]+)/;
const ENTITIES: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  lrm: '\u200e',
  rlm: '\u200f',
};

/** Reads "hh:mm:ss.mmm" as seconds; the hours are optional, and SubRip has a comma. */
export const parseClockTime = (time: string) =>
  time
    .replace(',', '.')
    .split(':')
    .reduce((seconds, part) => seconds * 60 + Number(part), 0);

/**
 * A tag must begin with a letter or digit, so "1 < 2" survives. Entities come after tags, so an
 * escaped tag is shown as text.
 */
const stripMarkup = (text: string) =>
  text
    .replace(/<\/?[a-z\d][^>]*>|\{\\[^}]*\}/gi, '')
    .replace(/&(\w+);/g, (entity, name: string) => ENTITIES[name] ?? entity)
    .trim();

/** Parses WebVTT and SubRip, without their styles and positions. */
export function parseSubtitles(file: string): Cue[] {
  return file
    .replace(/\r\n?/g, '\n')
    .split(/\n\s*\n/)
    .flatMap(block => {
      const lines = block.split('\n');
      // Skips a cue's number or name above its timing.
      const timingIndex = lines.findIndex(line => TIMING.test(line));
      const [, start, end] = lines[timingIndex]?.match(TIMING) ?? [];
      if (!start || !end) return [];
      const text = stripMarkup(lines.slice(timingIndex + 1).join('\n'));
      // "01:00:05.500" becomes (1 × 60 + 0) × 60 + 5.5 = 3605.5.
      return { start: parseClockTime(start), end: parseClockTime(end), text };
    });
}

export async function fetchSubtitles(uri: string) {
  const response = await sendRequest(uri, { method: 'GET', headers: {}, timeout: 15_000 });
  if (!response.ok) throw new Error(`The subtitles failed with status ${response.status}`);
  return parseSubtitles(await response.text());
}

/** A cue that spans two segments arrives twice, so equal texts count once. */
export function getCueText(cues: readonly Cue[], position: number) {
  // The end is exclusive, so a cue gives way exactly when the next one starts.
  const active = cues.filter(({ start, end, text }) => text && start <= position && position < end);
  return [...new Set(active.map(({ text }) => text))].join('\n');
}
