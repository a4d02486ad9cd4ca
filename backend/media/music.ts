/*
 * Composes a stereo piece from a seed and encodes it as 16-bit PCM. `play` adds notes into two
 * sample buffers, first the chords and then the plucked notes above them, and the sums are written
 * behind a WAV header at the end. The random numbers are drawn in a fixed order, so another
 * `random` call in between changes the rest of the piece.
 */
import { createRandom } from '../random';

const RATE = 48_000;
const PACE = 0.5;
/** Chords of four notes, in half tones above the lowest A. */
const CHORDS = [
  [12, 19, 24, 28],
  [8, 20, 24, 27],
  [15, 22, 27, 31],
  [10, 22, 26, 29],
] as const;

/**
 * Slow chords with a few plucked notes, as a WAV file. The tail wraps around to the start, so that
 * the piece loops seamlessly.
 */
export function composeMusic(seed: string, seconds: number) {
  const random = createRandom(seed);
  const length = seconds * RATE;
  const [left, right] = [new Float32Array(length), new Float32Array(length)];

  const play = (start: number, note: number, loudness: number, attack: number, decay: number) => {
    // Twelve half tones double the pitch: note 0 is 55 Hz, note 12 is 110 Hz.
    const pitch = 55 * 2 ** (note / 12);
    const side = random.between(0.3, 0.7);
    const from = Math.round(start * RATE);
    // After five times `decay` the note is down to e^-5, under 1% of its loudness, and can stop
    // without a click.
    for (let index = 0; index < (attack + decay * 5) * RATE; index++) {
      const time = index / RATE;
      const swell = time < attack ? time / attack : Math.exp((attack - time) / decay);
      const turn = 2 * Math.PI * pitch * time;
      const sound =
        (Math.sin(turn) + 0.4 * Math.sin(2.002 * turn) + 0.12 * Math.sin(3 * turn)) * swell;
      // Notes that run past the end continue at the start, which makes the loop seamless.
      const at = (from + index) % length;
      left[at] = (left[at] ?? 0) + sound * loudness * (1 - side);
      right[at] = (right[at] ?? 0) + sound * loudness * side;
    }
  };

  const chordSeconds = 8;
  for (let start = 0; start < seconds; start += chordSeconds) {
    const chord = CHORDS[(start / chordSeconds) % CHORDS.length] ?? CHORDS[0];
    for (const note of chord) play(start, note, 0.13, 2.5, 2.4);
    for (let beat = 0; beat < chordSeconds; beat += PACE) {
      if (random.between(0, 1) < 0.55)
        play(start + beat, random.pick(chord) + 24, 0.13, 0.01, 0.45);
    }
  }

  // A header of 44 bytes, then four bytes per sample pair: two channels of two bytes.
  const file = Buffer.alloc(44 + length * 4);
  file.write('RIFF');
  file.writeUInt32LE(36 + length * 4, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(2, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * 4, 28);
  file.writeUInt16LE(4, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(length * 4, 40);
  for (let index = 0; index < length; index++) {
    // Overlapping notes can add up to more than 1. `tanh` bends the sum back below 1, so the
    // result stays within ±32,000 and fits 16 bits.
    file.writeInt16LE(Math.round(Math.tanh(left[index] ?? 0) * 32_000), 44 + index * 4);
    file.writeInt16LE(Math.round(Math.tanh(right[index] ?? 0) * 32_000), 46 + index * 4);
  }
  return file;
}
