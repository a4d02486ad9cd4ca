import { readFileSync } from 'node:fs';
import { join } from 'node:path';

export const SEGMENT_SECONDS = 4;
/** Segments are numbered from this date, so that a number always maps to the same time. */
const EPOCH = Date.UTC(2024, 0, 1);
/** Ticks per second, for both video and audio. */
const TIMESCALE = 48_000;

/** The recorded segments that show one sport, without the fades between the recording's shots. */
export const SPORT_SEGMENTS = {
  football: { first: 0, count: 3 },
  basketball: { first: 8, count: 3 },
  golf: { first: 12, count: 3 },
  fight: { recording: 'fight-night', first: 0, count: 3 },
  rodeo: { recording: 'rodeo', first: 0, count: 3 },
};
export type Sport = keyof typeof SPORT_SEGMENTS;

/** Splits the MP4 into its init segment and one moof/mdat pair per media segment. */
function readChannel(recording = 'channel') {
  const file = readFileSync(join(__dirname, `files/${recording}.mp4`));
  const segments: Buffer[] = [];
  let headerEnd = 0;
  for (let at = 0; at < file.length; at += file.readUInt32BE(at)) {
    if (file.toString('latin1', at + 4, at + 8) !== 'moof') continue;
    headerEnd ||= at;
    const data = at + file.readUInt32BE(at);
    segments.push(file.subarray(at, data + file.readUInt32BE(data)));
  }
  return { header: file.subarray(0, headerEnd), segments };
}

/**
 * An endless live stream: recorded segments in a loop, with their timestamps shifted to the time
 * on air. The loop is the whole recording, or a part of it.
 */
export function openChannel(part?: { recording?: string; first: number; count: number }) {
  const { header, segments } = readChannel(part?.recording);
  const loop = part ?? { first: 0, count: segments.length };

  return {
    header,

    playlist(now = Date.now(), windowMinutes = 5) {
      const length = (windowMinutes * 60) / SEGMENT_SECONDS;
      const next = Math.floor((now - EPOCH) / 1000 / SEGMENT_SECONDS);
      const first = next - length;
      const lines = Array.from({ length }, (_, index) => {
        const start = new Date(EPOCH + (first + index) * SEGMENT_SECONDS * 1000);
        return `#EXT-X-PROGRAM-DATE-TIME:${start.toISOString()}\n#EXTINF:${SEGMENT_SECONDS}.000,\n${first + index}.m4s`;
      });
      return [
        '#EXTM3U',
        '#EXT-X-VERSION:7',
        `#EXT-X-TARGETDURATION:${SEGMENT_SECONDS}`,
        `#EXT-X-MEDIA-SEQUENCE:${first}`,
        '#EXT-X-INDEPENDENT-SEGMENTS',
        '#EXT-X-MAP:URI="init.mp4"',
        ...lines,
        '',
      ].join('\n');
    },

    segment(number: number) {
      const index = loop.first + (number % loop.count);
      const recorded = segments[index];
      if (!recorded) return null;
      const segment = Buffer.from(recorded);
      const shift = BigInt((number - index) * SEGMENT_SECONDS) * BigInt(TIMESCALE);
      segment.writeUInt32BE(number, segment.indexOf('mfhd') + 8);
      for (const at of decodeTimes(segment)) {
        segment.writeBigUInt64BE(segment.readBigUInt64BE(at) + shift, at);
      }
      return segment;
    },
  };
}

/** The offsets of the video and audio decode times (tfdt) in a segment. */
export function decodeTimes(segment: Buffer) {
  const description = segment.subarray(0, segment.readUInt32BE(0));
  const video = description.indexOf('tfdt');
  const audio = description.indexOf('tfdt', video + 4);
  return [video + 8, audio + 8];
}
