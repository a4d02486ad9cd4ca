export const VTT_HEADER = 'WEBVTT';
export const VTT_TIMING_SEPARATOR = '-->';
export const HOURS = 3_600_000;
export const MINUTES = 60_000;
export const SECONDS = 1000;

export interface VttCue {
  /** `start` and `end` are whole seconds, in milliseconds. */
  start: number;
  end: number;
  /** The cue's lines. */
  part: string[];
}

export interface ChapterCue extends VttCue {
  thumbnailUrl: string | null;
}

const UNITS = [HOURS, MINUTES, SECONDS];

/** Ignores the fraction, so that chapters and thumbnails that start in the same second match. */
function parseTime(time = '') {
  const fields = time.split(':');
  if (fields.length === 2) fields.unshift('00');
  return fields.reduce(
    (sum, field, index) => sum + Number.parseInt(field, 10) * (UNITS[index] ?? Number.NaN),
    0,
  );
}

function parseTiming(line: string) {
  const [left, right] = line.split(VTT_TIMING_SEPARATOR).map(side => side.trim().split(' '));
  return { start: parseTime(left?.at(-1)), end: parseTime(right?.[0]) };
}

/** Reads a chapter or thumbnail file. It is too coarse for subtitles. */
export async function vttToJson(text: string): Promise<VttCue[]> {
  if (!text.startsWith(VTT_HEADER)) return Promise.reject({ error: 'invalid vtt string' });
  const cues: VttCue[] = [];
  let openCue: VttCue | undefined;
  for (const line of text.split('\n')) {
    if (line === '') {
      openCue = undefined;
    } else if (line.includes(VTT_TIMING_SEPARATOR)) {
      openCue = { ...parseTiming(line), part: [] };
      cues.push(openCue);
    } else {
      openCue?.part.push(line);
    }
  }
  return cues;
}

interface AnnotationsRequest {
  chaptersUrl: string;
  thumbnailsUrl: string;
  errorHandler?: (error: unknown) => ChapterCue[];
}

type Fetch = (url: string, options: Record<string, never>) => Promise<{ text(): Promise<string> }>;

/** Fetches the chapters and gives each the thumbnail that starts at the same time. */
export async function getAnnotations(
  { chaptersUrl, thumbnailsUrl, errorHandler }: AnnotationsRequest,
  fetch: Fetch,
): Promise<ChapterCue[]> {
  const getCues = async (url: string) => vttToJson(await (await fetch(url, {})).text());
  try {
    const [chapters, thumbnails] = await Promise.all([
      getCues(chaptersUrl),
      getCues(thumbnailsUrl),
    ]);
    return chapters.map(chapter => ({
      ...chapter,
      thumbnailUrl: thumbnails.find(({ start }) => start === chapter.start)?.part[0] ?? null,
    }));
  } catch (error) {
    if (errorHandler) return errorHandler(error);
    throw error;
  }
}
