/**
 * Encodes the media of backend/media/files from the generated scenes, with ffmpeg.
 * Run it after changing a film: `node --import tsx backend/media/make.ts [name…]`
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { LIGHTS, type Light } from '../images/colours';
import { lettering } from '../images/lettering';
import { HEIGHT, type Scene } from '../images/scene';
import { rider } from '../images/scenes/closeUps';
import { desert, forest, mountains, sea } from '../images/scenes/nature';
import { arena, golf, ring, stadium } from '../images/scenes/sport';
import { city, drama, newsroom } from '../images/scenes/town';
import { createRandom } from '../random';
import { composeMusic } from './music';

const FILES = join(__dirname, 'files');
/**
 * `SEGMENT_SECONDS` has to equal the constant of that name in channel.ts, which works out the time
 * of each segment from it.
 */
const [WIDTH, FRAME_RATE, SEGMENT_SECONDS] = [640, 24, 4];
/**
 * The width in scene units that gives 16:9. The SVG's viewBox scales it down to 640 by 360 pixels.
 */
const CANVAS_WIDTH = (HEIGHT * 16) / 9;
const FADE_SECONDS = 1.5;

interface Shot {
  draw: Scene;
  light: Light;
  seed: string;
}

interface Film {
  name: string;
  /**
   * For a film with previews or a channel, a multiple of `SEGMENT_SECONDS`, so that shots begin on
   * segment borders and the preview count is whole. The ad's six seconds need not be.
   */
  shotSeconds: number;
  shots: Shot[];
  /** Shown during the first seconds. */
  title?: string;
  /** Whether the seek previews are one sprite sheet instead of separate files. */
  hasSprite?: boolean;
  /** Separate audio renditions, each with its own music; without them the audio is muxed in. */
  audioLanguages?: string[];
}

const longLight: Film = {
  name: 'long-light',
  title: 'The Long Light',
  audioLanguages: ['en', 'es'],
  shotSeconds: 16,
  shots: [
    { draw: mountains, light: LIGHTS.aurora, seed: 'ridge' },
    { draw: mountains, light: LIGHTS.dawn, seed: 'first light' },
    { draw: forest, light: LIGHTS.gold, seed: 'pines' },
    { draw: sea, light: LIGHTS.dusk, seed: 'shore' },
  ],
};

const signalFires: Film = {
  name: 'signal-fires',
  title: 'Signal Fires',
  hasSprite: true,
  shotSeconds: 16,
  shots: [
    { draw: city, light: LIGHTS.dusk, seed: 'harbour town' },
    { draw: drama, light: LIGHTS.dusk, seed: 'two by the window' },
    { draw: desert, light: LIGHTS.night, seed: 'the walk back' },
  ],
};

/**
 * SPORT_SEGMENTS in channel.ts depends on the order and length of these shots. A shot of 16
 * seconds fills four segments, so the arena, third in line, begins at segment 8. The fade lies in
 * the last 1.5 seconds of a shot, inside its fourth segment, which is why the sports there use
 * three.
 */
const channel: Film = {
  name: 'channel',
  shotSeconds: 16,
  shots: [
    { draw: stadium, light: LIGHTS.dusk, seed: 'kick' },
    { draw: newsroom, light: LIGHTS.night, seed: 'evening' },
    { draw: arena, light: LIGHTS.dusk, seed: 'tip-off' },
    { draw: golf, light: LIGHTS.gold, seed: 'last hole' },
  ],
};

/**
 * Twelve seconds make the three segments that channel.ts loops for this recording. With a single
 * shot, the fade at the end leads back into the shot's own beginning.
 */
const fightNight: Film = {
  name: 'fight-night',
  shotSeconds: 12,
  shots: [{ draw: ring, light: LIGHTS.dusk, seed: 'title bout' }],
};

const rodeo: Film = {
  name: 'rodeo',
  shotSeconds: 12,
  shots: [{ draw: rider, light: LIGHTS.gold, seed: 'short go' }],
};

/**
 * The VAST document in ads.ts states this length as `00:00:06`, so the two must change together.
 */
const ad: Film = {
  name: 'ad',
  title: 'Visit the Coast',
  shotSeconds: 6,
  shots: [{ draw: sea, light: LIGHTS.gold, seed: 'holiday' }],
};

/** One frame of a film. Each shot fades into the next, and the last into the first. */
function frameAt({ shots, shotSeconds }: Film, time: number, title: string) {
  const index = Math.floor(time / shotSeconds);
  const inShot = time - index * shotSeconds;
  // Stays 0 until the last 1.5 seconds of a shot, then rises towards 1. With shots of 16 seconds,
  // second 15.25 gives (15.25 - 16 + 1.5) / 1.5 = 0.5.
  const fade = Math.max(0, (inShot - shotSeconds + FADE_SECONDS) / FADE_SECONDS);

  const draw = (at: number, shotTime: number, opacity: number) => {
    // The remainder brings the shot after the last one back to the first, which closes the loop.
    const shot = shots[at % shots.length];
    // Outside a fade the next shot has opacity 0, and leaving it out saves drawing a scene that
    // nobody sees.
    if (!shot || opacity === 0) return '';
    const { light, seed } = shot;
    // A new generator for each frame, because frames are rendered side by side and must not depend
    // on how many random numbers another frame has taken.
    const random = createRandom(seed);
    const markup = shot.draw({ width: CANVAS_WIDTH, random, light, time: shotTime });
    // Both shots of a fade share one SVG, so their gradient ids need a prefix.
    const named = markup.replace(/(id="|url\(#)/g, `$1shot${at}-`);
    // The camera moves in slowly.
    const scale = 1 + shotTime * 0.009;
    // Scaling moves everything away from the top left corner. This shift cancels it for one point,
    // the middle of the width at 55% of the height, so the camera closes in on that point.
    const [x, y] = [(CANVAS_WIDTH / 2) * (1 - scale), HEIGHT * 0.55 * (1 - scale)];
    return `<g opacity="${opacity}" transform="translate(${x} ${y}) scale(${scale})">${named}</g>`;
  };
  // A shot's clock runs from 0 to 1.5 while it fades in, and so has to start its own turn at 1.5;
  // without the added `FADE_SECONDS` the picture would jump back. The incoming shot lies over the
  // outgoing one. The title is invisible until second 1, full from 2 to 4 and gone at 5.
  return [
    draw(index, inShot + FADE_SECONDS, 1),
    draw(index + 1, inShot - shotSeconds + FADE_SECONDS, fade),
    `<g opacity="${Math.max(0, Math.min(1, time - 1, 5 - time))}">${title}</g>`,
  ].join('');
}

/** Renders a second of frames at a time and writes them in order. */
async function writeFrames(film: Film, output: NodeJS.WritableStream) {
  const glyphs = film.title ? await lettering(film.title, 'condensed', 150) : undefined;
  const title = glyphs?.at((CANVAS_WIDTH - glyphs.width) / 2, 330) ?? '';
  // A whole number of seconds, so the loop below, which steps by one second of frames, ends
  // exactly at the last frame.
  const count = film.shots.length * film.shotSeconds * FRAME_RATE;
  const render = (index: number) => {
    const markup = frameAt(film, index / FRAME_RATE, title);
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="360" viewBox="0 0 ${CANVAS_WIDTH} ${HEIGHT}">${markup}</svg>`;
    // Without alpha a pixel takes three bytes, as the `rgb24` input of ffmpeg expects. Raw video
    // has no frame headers, so a frame of any other size than 640 × 360 × 3 = 691,200 bytes would
    // shift all that follow.
    return sharp(Buffer.from(svg), { unlimited: true }).removeAlpha().raw().toBuffer();
  };
  for (let index = 0; index < count; index += FRAME_RATE) {
    const second = Array.from({ length: FRAME_RATE }, (_, offset) => render(index + offset));
    // The frames of a second may finish in any order, but `Promise.all` returns them in the order
    // of their index.
    for (const frame of await Promise.all(second)) {
      // `write` returns false when the pipe's buffer is full. Waiting for `drain` keeps frames
      // from piling up in memory while ffmpeg encodes.
      if (!output.write(frame)) await once(output, 'drain');
    }
  }
  // The end of the input tells ffmpeg that the film is complete, so that it finishes its files and
  // exits.
  output.end();
}

/**
 * Runs ffmpeg with the frames on its standard input and the music in a temporary WAV file.
 * `output` receives the path of that file and returns the remaining arguments, beginning with `-i`
 * and the path. The frames are therefore input 0 and the music input 1, which is what `0:v` and
 * `1:a` in the callers refer to.
 */
async function make(film: Film, output: (music: string) => string[]) {
  const music = join(FILES, `${film.name}.wav`);
  writeFileSync(music, composeMusic(film.name, film.shots.length * film.shotSeconds));
  const frames = `-f rawvideo -pix_fmt rgb24 -s ${WIDTH}x360 -r ${FRAME_RATE} -i -`;
  const ffmpeg = spawn('ffmpeg', ['-y', '-v', 'error', ...frames.split(' '), ...output(music)], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  await writeFrames(film, ffmpeg.stdin);
  await once(ffmpeg, 'exit');
  // Not before ffmpeg has exited, as it reads the music while the frames come in.
  rmSync(music);
}

/**
 * A lower `quality` value means a better picture and a larger file. A keyframe comes every 24 × 4
 * = 96 frames, and `-sc_threshold 0` prevents extra ones at scene changes, so segments can be cut
 * at exactly four seconds. Without B-frames, frames are decoded in the order in which they are
 * shown.
 */
const videoArgs = (quality: number) =>
  `-c:v libx264 -profile:v main -preset veryslow -crf ${quality} -bf 0 -pix_fmt yuv420p -g ${FRAME_RATE * SEGMENT_SECONDS} -sc_threshold 0`.split(
    ' ',
  );
/**
 * The rate equals that of `composeMusic` and the `TIMESCALE` of channel.ts, which counts audio
 * time in these ticks.
 */
const AUDIO_ARGS = '-c:a aac -b:a 64k -ar 48000 -ac 2'.split(' ');

const PLAYLIST_ARGS =
  `-f hls -hls_time ${SEGMENT_SECONDS} -hls_playlist_type vod -hls_segment_type fmp4 -hls_flags single_file`.split(
    ' ',
  );

/** Two renditions, each a single file addressed by byte ranges. */
async function makeFilm(film: Film) {
  const folder = join(FILES, film.name);
  mkdirSync(folder, { recursive: true });
  // Empty when the audio has its own renditions. Otherwise the same arguments go to both outputs,
  // because ffmpeg applies options just to the output file that follows them.
  const audio = film.audioLanguages ? [] : ['-map', '1:a', ...AUDIO_ARGS];
  // The frames arrive once, so the filter splits them into a full and a half-size stream, and a
  // single run writes both renditions.
  await make(film, music => [
    ...['-i', music, '-filter_complex', '[0:v]split[a][b];[b]scale=320:-2[small]'],
    ...['-map', '[a]', ...videoArgs(25), ...audio, ...PLAYLIST_ARGS, join(folder, '360p.m3u8')],
    ...['-map', '[small]', ...videoArgs(27), ...audio, ...PLAYLIST_ARGS, join(folder, '180p.m3u8')],
  ]);
  for (const language of film.audioLanguages ?? []) await makeAudio(film, language, folder);
  // Comes after `make`, since the previews are taken from the finished 360p rendition.
  await makePreviews(film, folder);
}

/**
 * The language is part of the music's seed, so that a listener can tell the renditions apart. The
 * WAV goes in through the pipe, without a temporary file.
 */
async function makeAudio({ name, shots, shotSeconds }: Film, language: string, folder: string) {
  const output = [...AUDIO_ARGS, ...PLAYLIST_ARGS, join(folder, `audio-${language}.m3u8`)];
  const ffmpeg = spawn('ffmpeg', ['-y', '-v', 'error', '-i', '-', ...output], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  ffmpeg.stdin.end(composeMusic(`${name} ${language}`, shots.length * shotSeconds));
  await once(ffmpeg, 'exit');
}

/** A seek preview per segment, and the WebVTT file that indexes them. */
async function makePreviews({ shots, shotSeconds, hasSprite }: Film, folder: string) {
  // A film of three shots of 16 seconds has 48 / 4 = 12 previews, in a sprite of 4 by 3. The count
  // must be a multiple of four for the sprite's rows to come out whole.
  const count = (shots.length * shotSeconds) / SEGMENT_SECONDS;
  const [columns, width, height] = [4, 160, 90];
  const filter = `fps=1/${SEGMENT_SECONDS},scale=${width}:${height}`;
  const output = hasSprite
    ? ['-vf', `${filter},tile=${columns}x${count / columns}`, join(folder, 'previews.jpg')]
    : ['-vf', filter, join(folder, 'preview-%02d.jpg')];
  const input = ['-y', '-v', 'error', '-i', join(folder, '360p.m3u8')];
  await once(spawn('ffmpeg', [...input, ...output], { stdio: 'inherit' }), 'exit');

  // Cuts `00:00:04.000` out of `1970-01-01T00:00:04.000Z`, which is the form of a WebVTT time. It
  // holds for films shorter than a day.
  const clock = (seconds: number) => new Date(seconds * 1000).toISOString().slice(11, 23);
  const cues = Array.from({ length: count }, (_, index) => {
    // The tiles run row by row: preview 5 is in column 1 of row 1, at x 160 and y 90.
    const [x, y] = [(index % columns) * width, Math.floor(index / columns) * height];
    // Separate files are numbered from 1, as ffmpeg does for `%02d`, while `index` starts at 0.
    const file = hasSprite
      ? `previews.jpg#xywh=${x},${y},${width},${height}`
      : `preview-${String(index + 1).padStart(2, '0')}.jpg`;
    const start = index * SEGMENT_SECONDS;
    return `${clock(start)} --> ${clock(start + SEGMENT_SECONDS)}\n${file}\n`;
  });
  // The header and the cues end in a line break of their own, and the join adds the blank line
  // that WebVTT needs between blocks.
  writeFileSync(join(folder, 'thumbnails.vtt'), ['WEBVTT\n', ...cues].join('\n'));
}

/** A fragmented MP4, which the backend serves in a loop. */
const makeChannel = (film: Film) =>
  make(film, music => [
    ...['-i', music, '-map', '0:v', '-map', '1:a', ...videoArgs(26), ...AUDIO_ARGS],
    ...['-video_track_timescale', '48000', '-f', 'mp4'],
    ...['-movflags', 'frag_keyframe+empty_moov+default_base_moof+skip_trailer'],
    join(FILES, `${film.name}.mp4`),
  ]);

/** A progressive MP4, as ad servers deliver it. */
const makeAd = (film: Film) =>
  make(film, music => [
    ...['-i', music, '-map', '0:v', '-map', '1:a', ...videoArgs(27), ...AUDIO_ARGS],
    ...['-movflags', 'faststart', join(FILES, 'ad.mp4')],
  ]);

/**
 * Takes the `name` of the films, not their titles. Without names it makes all of them; a name that
 * matches no film is passed over.
 */
async function makeNamed(names: string[]) {
  mkdirSync(FILES, { recursive: true });
  const jobs = [
    [ad, makeAd],
    [longLight, makeFilm],
    [signalFires, makeFilm],
    [channel, makeChannel],
    [fightNight, makeChannel],
    [rodeo, makeChannel],
  ] as const;
  // One film after the other, as a single one already renders 24 frames at a time.
  for (const [film, encode] of jobs) {
    if (names.length === 0 || names.includes(film.name)) await encode(film);
  }
}

makeNamed(process.argv.slice(2));
