export interface Random {
  /** A number between two others. */
  between(from: number, to: number): number;
  pick<T>(choices: readonly [T, ...T[]]): T;
  /** Returns a new smooth curve between -1 and 1. */
  curve(): (at: number) => number;
}

/** A seeded generator, so that images and sample data are the same in every run. */
export function createRandom(seed: string): Random {
  let state = 2166136261;
  for (const letter of seed) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);

  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  const between = (from: number, to: number) => from + next() * (to - from);

  return {
    between,
    pick: choices => choices[Math.floor(next() * choices.length)] ?? choices[0],
    curve() {
      const waves = [1, 2.3, 5.1, 11.7].map(pace => ({ pace, shift: between(0, 6.28) }));
      return at =>
        waves.reduce((sum, { pace, shift }) => sum + Math.sin(at * pace + shift) / pace, 0) / 1.75;
    },
  };
}
